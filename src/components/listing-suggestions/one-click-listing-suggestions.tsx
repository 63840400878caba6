/*
 * Draws a list of suggested periods, each as a box to tap, with its start first, its length in
 * hours in the middle and its end last. `spanOf` works out the length for the caption and the box,
 * and `Moment` writes each end as a date over a time. No state is kept here: a tap hands the whole
 * suggestion to the caller, who also says through `isBusy` when taps are to be refused.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { TenantAssets } from '@/components/pictures/tenant-assets';
import type { ListingSuggestion } from '@/core/home/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  suggestions: ListingSuggestion[];
  handleSuggestionItemClick: (suggestion: ListingSuggestion) => void;
  /** "extend" for a longer end of a listing that there is. */
  type?: 'extend';
  /** A suggestion is being taken: until that is done, no other can be. */
  isBusy?: boolean;
}

/**
 * In milliseconds, as `getTime` counts them.
 */
const HOUR = 3_600_000;

/** Days are rounded and hours cut, both from the whole span. */
export function spanOf({ start_time, end_time }: ListingSuggestion) {
  const span = parseISO(end_time).getTime() - parseISO(start_time).getTime();
  // 60 hours are 2.5 days and become 3, while 90 minutes become 0 days and 1 hour. The two numbers
  // needn't agree, as they are shown apart: days in the caption, hours in the box.
  return { days: Math.round(span / (24 * HOUR)), hours: Math.trunc(span / HOUR) };
}

/** Periods for which one tap shares the car. */
export function OneClickListingSuggestions({
  suggestions,
  handleSuggestionItemClick,
  type,
  isBusy = false,
}: Props) {
  // Begins the translation keys; without "extend" the texts are those for a new listing.
  const kind = type === 'extend' ? 'one-click-extension' : 'one-click';
  return (
    <View style={styles.section}>
      <Text role="heading" style={typography.subheadDefault}>
        {translate('home', `${kind}-heading`)}
      </Text>
      {suggestions.map((suggestion, index) => {
        const { days, hours } = spanOf(suggestion);
        return (
          <View key={index} style={styles.suggestion}>
            <Text style={[typography.overlineSecondary, styles.caption]}>
              {`${translate('home', `${kind}-subheading`)} ${days} ${translate('home', 'one-click-days')}`}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.6}
              disabled={isBusy}
              onPress={() => handleSuggestionItemClick(suggestion)}
              style={[styles.box, isBusy && styles.busy]}
            >
              <Moment time={suggestion.start_time} />
              <View style={styles.middle}>
                <TenantAssets.ArrowRightGreen width={24} height={24} />
                <Text style={typography.captionSecondary}>
                  {`${hours} ${translate('home', 'one-click-hours')}`}
                </Text>
              </View>
              <Moment time={suggestion.end_time} atEnd />
            </TouchableOpacity>
          </View>
        );
      })}
    </View>
  );
}

/**
 * `parseISO` reads a time with an offset as an instant, and `format` writes it in the phone's own
 * time zone: ten in the morning there on 5 January 2027 gives "5th Jan, Tue" over "10:00 AM".
 */
function Moment({ time, atEnd = false }: { time: string; atEnd?: boolean }) {
  const date = parseISO(time);
  return (
    <View style={[styles.moment, atEnd && styles.atEnd]}>
      <Text style={[typography.body2TintedPrimary, styles.date]}>
        {format(date, 'do MMM, EEE')}
      </Text>
      <Text style={typography.body2Default}>{format(date, 'hh:mm aa')}</Text>
    </View>
  );
}

/**
 * `flex: 1` on both moments gives them equal widths, which keeps the arrow in the middle however
 * long the dates are.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingHorizontal: 16 },
  suggestion: { gap: 6 },
  caption: { textTransform: 'uppercase' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-border-primary'],
    backgroundColor: theme['color-background-white'],
  },
  busy: { opacity: 0.5 },
  moment: { flex: 1, alignItems: 'flex-start' },
  date: { fontWeight: 'bold', letterSpacing: 0 },
  atEnd: { alignItems: 'flex-end' },
  middle: { alignItems: 'center' },
});
