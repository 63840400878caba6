/*
 * Draws progress through four steps as a row of equal bars and tells screen readers the same
 * number.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

interface Props {
  /** The last finished step, of four. */
  activeIndex?: number;
}

/**
 * With `activeIndex` 2 the bars 1 and 2 are coloured; 0 colours none, and leaving it out counts as
 * one finished step.
 */
export const ScreenProgress = ({ activeIndex = 1 }: Props) => (
  <View
    role="progressbar"
    aria-label={translate('own', 'progress')}
    aria-valuemin={0}
    aria-valuemax={4}
    aria-valuenow={activeIndex}
    style={styles.row}
  >
    {[1, 2, 3, 4].map((step) => (
      <View key={step} style={[styles.step, step <= activeIndex && styles.finished]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  step: { flex: 1, height: 4, backgroundColor: theme['color-border'] },
  finished: { backgroundColor: theme['color-background-primary'] },
});
