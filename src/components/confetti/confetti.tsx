import { useEffect, useState } from 'react';
import {
  AccessibilityInfo,
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { layoutDirection } from '@/platform/layout-direction';

import { createConfetti, fallOf } from './confetti-pieces';

/** Long enough for the slowest piece to leave the tallest screen. */
const DURATION = 12_000;

interface Props {
  /** Places the box from whose top the pieces fall. */
  contentStyle?: StyleProp<ViewStyle>;
}

type Pieces = ReturnType<typeof createConfetti>;

/** The piece's place and turn, read off the one clock that moves them all. */
function movement(piece: Pieces[number], width: number, clock: Animated.Value) {
  const steps = fallOf(piece, width, DURATION, layoutDirection.isRightToLeft());
  const inputRange = steps.map(({ at }) => at);
  const along = <Value extends number | string>(outputRange: Value[]) =>
    clock.interpolate({ inputRange, outputRange: outputRange as number[] });
  const angle = along(steps.map((step) => `${step.angle}rad`));
  return [
    { translateX: along(steps.map(({ x }) => x)) },
    { translateY: along(steps.map(({ y }) => y)) },
    { rotate: angle },
    { rotateX: angle },
    { rotateY: angle },
  ];
}

/** Paper pieces that fall over a celebration, unless the host asked for less motion. */
export function Confetti({ contentStyle }: Props) {
  const { width } = useWindowDimensions();
  const [pieces, setPieces] = useState<Pieces>([]);
  const [clock] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fall = Animated.timing(clock, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    let gone = false;
    void AccessibilityInfo.isReduceMotionEnabled().then((still) => {
      if (still || gone) return;
      setPieces(createConfetti(width));
      fall.start();
    });
    return () => {
      gone = true;
      fall.stop();
    };
    // the pieces that fall keep their ways when the phone is turned
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [clock]);

  return (
    <View aria-hidden style={[styles.box, contentStyle]}>
      {pieces.map((piece, index) => (
        <Animated.Image
          key={index}
          source={pictures[piece.picture]}
          style={[styles.piece, { transform: movement(piece, width, clock) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, start: 0, width: 12, height: 12 },
});
