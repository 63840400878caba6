import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { pictures } from '@/assets/pictures';
import { layoutDirection } from '@/platform/layout-direction';

import { createConfetti, fallOf } from './confetti-pieces';

/** Long enough for the slowest piece to leave the tallest screen. */
const DURATION = 12_000;

interface Props {
  /** Places the box from whose top the pieces fall. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** Paper pieces that fall over a celebration. They move without the app's code running. */
export function Confetti({ contentStyle }: Props) {
  const { width } = useWindowDimensions();
  const [pieces] = useState(() => createConfetti(width));
  const still = useReducedMotion();
  if (still) return null;
  return (
    <View aria-hidden style={[styles.box, contentStyle]}>
      {pieces.map((piece, index) => (
        <Animated.Image
          key={index}
          source={pictures[piece.picture]}
          style={[
            styles.piece,
            {
              animationName: fallOf(piece, width, DURATION, layoutDirection.isRightToLeft()),
              animationDuration: DURATION,
              animationTimingFunction: 'linear',
              animationFillMode: 'forwards',
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, start: 0, width: 12, height: 12 },
});
