/*
 * Draws a period as a bar between two markers, with the start below its left end and the end below
 * its right. Both moments are turned into dates and checked before anything is drawn, so the
 * period appears whole or not at all.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

type Moment = string | Date | number;

interface Props {
  starts?: Moment | null;
  ends?: Moment | null;
  style?: StyleProp<ViewStyle>;
}

/**
 * parseISO takes a date without a time as local midnight, where new Date would take it as UTC and
 * could show the day before. Numbers are milliseconds since 1970.
 */
const dateOf = (moment: Moment) =>
  typeof moment === 'string' ? parseISO(moment) : new Date(moment);

/** Start and end of a period side by side, under a bar from a green to a red marker. */
export function StartEndTime({ starts, ends, style }: Props) {
  // The timestamp 0 is treated as missing as well.
  if (!starts || !ends) return null;
  const start = dateOf(starts);
  const end = dateOf(ends);
  // format throws a RangeError on an invalid date, so unreadable text has to stop here.
  if (!isValid(start) || !isValid(end)) return null;
  return (
    <View style={[styles.box, style]}>
      <View style={styles.bar}>
        <Image source={pictures.markerStart} style={styles.marker} />
        <View style={styles.line} />
        <Image source={pictures.markerEnd} style={styles.marker} />
      </View>
      <View style={styles.times}>
        <DateOverTime date={start} />
        <DateOverTime date={end} style={styles.atEnd} />
      </View>
    </View>
  );
}

function DateOverTime({ date, style }: { date: Date; style?: ViewStyle }) {
  // Noon belongs to pm and midnight to am, while 'h' writes both as 12: 00:30 becomes "12:30" with
  // the word for am.
  const dayPeriod = date.getHours() < 12 ? 'am' : 'pm';
  return (
    <View style={style}>
      <Text selectable style={typography.captionSecondary}>
        {format(date, 'EEE, do LLL')}
      </Text>
      <Text selectable style={typography.captionInactive}>
        {`${format(date, 'h:mm')} ${translate('common', dayPeriod)}`}
      </Text>
    </View>
  );
}

/**
 * The line takes all the width the two markers leave.
 */
const styles = StyleSheet.create({
  box: { width: '100%' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 3, marginBottom: 5 },
  marker: { width: 6, height: 6 },
  line: { flex: 1, height: 1, backgroundColor: theme['color-border'] },
  times: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  atEnd: { alignItems: 'flex-end' },
});
