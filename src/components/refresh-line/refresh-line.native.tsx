/*
 * Runs a short line along the track over and over until it is unmounted. The fade in waits 300 ms,
 * so a quick refresh shows no line.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';

import { Reveal } from '@/components/reveal/reveal';
import { translate } from '@/translations/translate';

import { lineStyles, runningTime } from './line-styles';

export function RefreshLine() {
  const { width } = useWindowDimensions();
  // Kept in state so that renders don't start a new value at 0.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver keeps the line moving while JavaScript is busy.
    const run = { toValue: 1, duration: runningTime, easing: Easing.ease, useNativeDriver: true };
    const running = Animated.loop(Animated.timing(progress, run));
    running.start();
    return () => running.stop();
  }, [progress]);

  // The line is 30% of the width: on a window of 360 it goes from -108 to 360, out of sight at
  // both ends, so the jump back isn't seen.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-width * 0.3, width],
  });
  return (
    <Reveal shown entrance="fade" delay={300} style={lineStyles.track}>
      <Animated.View
        role="progressbar"
        accessibilityLabel={translate('own', 'loading')}
        style={[lineStyles.run, { transform: [{ translateX }] }]}
      />
    </Reveal>
  );
}
