import { StyleSheet } from 'react-native';

import { theme } from '@/theme/theme';

/** Once along the edge, in milliseconds. */
export const runningTime = 1200;

/**
 * Newer data is on its way: a line runs along the upper edge of what is shown, as a wheel would cover
 * what can be read already.
 */
export const lineStyles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: 3,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  run: { width: '30%', height: 3, backgroundColor: theme['color-highlight-progressbar'] },
});
