/*
 * Runs the same line in a browser with CSS keyframes, so no effect or state is needed.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Reveal } from '@/components/reveal/reveal';
import { translate } from '@/translations/translate';

import { lineStyles, runningTime } from './line-styles';

export const RefreshLine = () => (
  <Reveal shown entrance="fade" delay={300} style={lineStyles.track}>
    <View
      role="progressbar"
      aria-label={translate('own', 'loading')}
      style={[lineStyles.run, styles.running]}
    />
  </Reveal>
);

/**
 * Percentages in `translateX` are of the line's own width, 30% of the track: -100% hides it before
 * the start, and 333% moves it 99.9% of the track, to the far end.
 */
const styles = StyleSheet.create({
  running: {
    animationKeyframes: {
      from: { transform: 'translateX(-100%)' },
      to: { transform: 'translateX(333%)' },
    },
    animationDuration: `${runningTime}ms`,
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
