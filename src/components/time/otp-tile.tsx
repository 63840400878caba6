/*
 * Shows a label beside a code that is split into tiles. For assistive technology the tiles form
 * one element with a spoken label, so the code isn't met as a series of loose characters.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { leftToRight } from '@/theme/left-to-right';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  data?: { label: string; otp: string | number } | null;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A label and a code, each character of the code in a tile of its own. */
export function OtpTile({ data, contentStyle }: Props) {
  // Without a code there is nothing to draw, not even the label. The number 0 counts as no code
  // too.
  if (!data?.otp) return null;
  // A numeric code has no leading zeros, so one that needs them must come as text.
  const code = String(data.otp);
  // The style is named again because a style prop after the spread replaces the one inside it. The
  // label spaces the characters, "4821" as "4 8 2 1", so they are read singly.
  return (
    <View style={[styles.row, contentStyle]}>
      <Text style={[typography.captionDefault, styles.label]}>{data.label}</Text>
      <View
        {...leftToRight}
        style={[leftToRight.style, styles.tiles]}
        accessible
        role="img"
        aria-label={code.split('').join(' ')}
      >
        {[...code].map((character, index) => (
          <View key={index} style={styles.tile}>
            <Text style={typography.title1Default}>{character}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  label: { flexShrink: 1 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: theme['color-background-OTP'],
  },
});
