/*
 * Draws a pressable row of icon, texts and an optional trailing node on top of the base Button,
 * plus a thin line to set groups of rows apart. The look picks the title's typography from one
 * table, and the accent look also fills the row's background. Press, disabled, loading and testID
 * pass straight through to the Button, so the row keeps no state.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button, type ButtonProps } from '@/components/base/button';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props extends Pick<ButtonProps, 'testID' | 'disabled' | 'loading' | 'onPress'> {
  icon?: ComponentType;
  title: string;
  /** A line over the title. */
  overline?: string;
  /** Drawn at the row's end. */
  end?: ReactNode;
  look?: 'plain' | 'accent' | 'error';
}

const looks = {
  plain: typography.body1Default,
  accent: typography.body1Inverse,
  error: typography.body1TintedError,
};

/** One row of the side drawer. */
export function DrawerEntry({
  icon: Icon,
  title,
  overline,
  end,
  look = 'plain',
  ...button
}: Props) {
  // With an overline the label joins both texts, as "Your car, ABC"; a missing or empty one leaves
  // the title alone. Without an icon a spacer 24 wide keeps the title indented.
  return (
    <Button
      accessibilityLabel={overline ? `${overline}, ${title}` : title}
      style={[styles.row, look === 'accent' && styles.accent]}
      {...button}
    >
      {Icon ? <Icon /> : <View style={styles.noIcon} />}
      <View style={styles.texts}>
        {overline ? <Text style={typography.overlineSecondary}>{overline}</Text> : null}
        <Text style={[looks[look], styles.title]}>{title}</Text>
      </View>
      {end}
    </Button>
  );
}

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: 20, paddingVertical: 8, columnGap: 16 },
  accent: { backgroundColor: palette.base09 },
  noIcon: { width: 24 },
  texts: { flex: 1 },
  title: { marginStart: 0 },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginVertical: 8,
    backgroundColor: theme['color-border'],
  },
});
