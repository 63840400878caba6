/*
 * Moves or fades its content by one animated number, 0 for away and 1 for in place. An effect
 * drives that number whenever `shown` changes, and the style reads it as an offset or an opacity.
 */
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { leavingTime, type RevealProps } from './types';

export function Reveal({ shown, entrance, style, children }: RevealProps) {
  // With "none" it starts at 1 and the effect leaves it there, so the content is fully visible
  // from the first frame.
  const [progress] = useState(() => new Animated.Value(entrance === 'none' ? 1 : 0));
  const window = useWindowDimensions();
  // Until the layout tells the real height, the window's height keeps rising content out of sight.
  const [distance, setDistance] = useState(window.height);

  useEffect(() => {
    if (entrance === 'none') return;
    const motion = shown
      ? Animated.spring(progress, { toValue: 1, bounciness: 0, useNativeDriver: true })
      : Animated.timing(progress, { toValue: 0, duration: leavingTime, useNativeDriver: true });
    motion.start();
    return () => motion.stop();
  }, [shown, entrance, progress]);

  // For content 400 high, a progress of 0.25 puts it 300 below its place.
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] });
  const motion =
    entrance === 'rise' ? { transform: [{ translateY: offset }] } : { opacity: progress };
  return (
    <Animated.View
      style={[style, motion]}
      onLayout={({ nativeEvent }) => setDistance(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
}
