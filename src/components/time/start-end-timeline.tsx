/*
 * Turns two moments into readable text and stacks them beside a drawn line, the first at the top
 * and the second at the bottom. Both pass through one function, which rewrites an ISO text in the
 * phone's own time zone or hands a ready text on untouched.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  starts?: string | null;
  ends?: string | null;
  /** "string" shows the texts as they are. */
  dateFormat?: 'date' | 'string';
  style?: StyleProp<ViewStyle>;
}

function written(moment: string | null | undefined, dateFormat: Props['dateFormat']) {
  // 'string' has to return before the parsing: a ready text such as "Morgen" is no ISO date and
  // would come out as ''.
  if (!moment || dateFormat === 'string') return moment;
  const date = parseISO(moment);
  // format throws on an invalid date, so an unreadable text becomes '' instead.
  // 2027-01-05T09:05:00 gives "09:05 AM, Tue, 5th Jan".
  return isValid(date) ? format(date, 'hh:mm aa, EEE, do MMM') : '';
}

/** Start and end of a period, one above the other beside a line with two dots. */
export const StartEndTimeline = ({ starts, ends, dateFormat = 'date', style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.track}>
      <View style={styles.dot} />
      <View style={styles.line} />
      <View style={styles.dot} />
    </View>
    <View style={styles.texts}>
      <Text style={typography.body2Default}>{written(starts, dateFormat)}</Text>
      <Text style={typography.body2Default}>{written(ends, dateFormat)}</Text>
    </View>
  </View>
);

const colour = theme['color-background-timeline'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 60 },
  track: { alignItems: 'center', marginTop: 8, marginBottom: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colour },
  line: { flex: 1, width: 2, backgroundColor: colour },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8, marginStart: 16 },
});
