import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/theme/theme';

interface Props {
  /** The last finished step, of four. */
  activeIndex?: number;
}

export function ScreenProgress({ activeIndex = 1 }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={4} aria-valuenow={activeIndex}>
      <View style={styles.row}>
        {[1, 2, 3, 4].map((step) => (
          <View
            key={step}
            style={[
              styles.step,
              { width: (width - 24) / 4 },
              step <= activeIndex && styles.finished,
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { height: 4, marginEnd: 8, backgroundColor: theme['color-border'] },
  finished: { backgroundColor: theme['color-background-primary'] },
});
