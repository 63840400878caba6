/*
 * Fades or slides its children in and out, driven by one progress value from 0 (hidden) to 1
 * (shown). The children stay mounted after leaving.
 */
import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

import { leavingTime, type RevealProps } from './types';

export function Reveal({ shown, entrance, delay = 0, style, children }: RevealProps) {
  // "none" starts at 1, since the effect below does nothing for it.
  const [progress] = useState(() => new Animated.Value(entrance === 'none' ? 1 : 0));
  const window = useWindowDimensions();
  // The window's height serves until the layout is measured.
  const [distance, setDistance] = useState(window.height);

  useEffect(() => {
    if (entrance === 'none') return;
    const options = { toValue: shown ? 1 : 0, useNativeDriver: true };
    // Only a rise inwards springs; leaving is timed and skips the delay.
    const motion =
      shown && entrance === 'rise'
        ? Animated.spring(progress, { ...options, delay, bounciness: 0 })
        : Animated.timing(progress, {
            ...options,
            delay: shown ? delay : 0,
            duration: shown ? 200 : leavingTime,
          });
    motion.start();
    // A change midway stops the old motion, and the next goes on from where it was.
    return () => motion.stop();
  }, [shown, entrance, delay, progress]);

  // With a height of 400, a progress of 0.25 puts the content 300 below its place.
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
