/*
 * Sets out a period as two columns with an arrow between them and, if given, its length in words
 * below. The texts come ready-made from the caller: nothing is parsed, formatted or compared here,
 * and any of them may be missing.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { TenantAssets } from '@/components/pictures/tenant-assets';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  startDate?: string;
  startTime?: string;
  endDate?: string;
  endTime?: string;
  /** How long the period is, in words. */
  diffText?: string;
  type?: 'no-border';
  blockStyle?: StyleProp<ViewStyle>;
  /**
   * Digits only, as text: it goes through Number(), so "12px" would become NaN.
   */
  fontSize?: string;
}

/** Two dates over their times, with an arrow from the first to the second. */
export function ListingTimeBlock({
  startDate,
  startTime,
  endDate,
  endTime,
  diffText,
  type,
  blockStyle,
  fontSize = '12',
}: Props) {
  const size = { fontSize: Number(fontSize), lineHeight: Number(fontSize) + 4 };
  // Boolean() turns an empty string into false, which React Native skips; a bare string inside a
  // View is an error there. A column without texts keeps its place beside the arrow.
  const column = (date?: string, time?: string) => (
    <View style={styles.column}>
      {Boolean(date) && <Text style={[typography.captionDefault, styles.date, size]}>{date}</Text>}
      {Boolean(time) && <Text style={[typography.captionDefault, styles.text, size]}>{time}</Text>}
    </View>
  );
  // blockStyle comes last and can override the border.
  return (
    <View style={[styles.frame, type === 'no-border' && styles.noBorder, blockStyle]}>
      <View style={styles.row}>
        {column(startDate, startTime)}
        <View style={styles.arrow}>
          <TenantAssets.ArrowRight width={24} height={24} />
        </View>
        {column(endDate, endTime)}
      </View>
      {Boolean(diffText) && (
        <Text style={[typography.body2Inactive, styles.difference, size]}>{diffText}</Text>
      )}
    </View>
  );
}

/**
 * The negative margin pulls the length up into the row's bottom padding of 12, leaving 2 between
 * them.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 4, borderColor: theme['color-background-inactive'] },
  noBorder: { borderWidth: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: 12,
  },
  column: { flexShrink: 1, alignItems: 'center' },
  date: { color: '#000', letterSpacing: 0.24, textAlign: 'center' },
  text: { textAlign: 'center' },
  arrow: { width: '20%', alignItems: 'center' },
  difference: { marginTop: -10, paddingBottom: 8, textAlign: 'center' },
});
