/*
 * Tells the host from when to when a listing is paused, and for how long. PauseOngoingAlert is
 * PauseStartAlert with a taller sheet and a second button that leads to the listing. PauseTimes
 * cuts the day and hour out of the server's text for display, and parses the whole text just for
 * the span.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import type { ReactNode } from 'react';

import { Button } from '@/components/base/button';
import { ListingTimeBlock } from '@/components/time/listing-time-block';
import { track } from '@/core/analytics/analytics';
import type { PopupMetadata } from '@/core/home/alert-types';
import { getDifferenceInDaysHours, timeConvert } from '@/core/utils/time-text';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

const report = (activity: string) =>
  track('link_clicked', { screenName: 'PauseStartedIntimationPopup', activity });

/** The listing is, or will be, paused. Without `foot` that is all there is to know. */
export function PauseStartAlert({
  handleActionClick,
  height = 250,
  foot,
  ...popup
}: PopupProps & { height?: number; foot?: ReactNode }) {
  const { main_text, cta, metadata } = popup.data;
  return (
    <PopupSheet
      {...popup}
      height={height}
      colour={theme['color-background-primary']}
      heading={main_text}
      button={cta?.title || translate('listing', 'ok-got-it')}
      onPress={() => {
        handleActionClick();
        report('pause_start_intimation_acknowledge');
      }}
      onClose={() => {
        // Closing does the same as the button, so the popup is acknowledged either way; only the
        // tracked activity differs.
        handleActionClick();
        report('pause_start_intimation_x');
      }}
      foot={foot}
    >
      <PauseTimes {...metadata} />
    </PopupSheet>
  );
}

/** The same while the pause lasts: the host can change it. */
export function PauseOngoingAlert(popup: PopupProps) {
  const { navigate } = useAppNavigation();
  const { listing_id } = popup.data.metadata;
  const modify = () => {
    // The popup is dealt with before the screen changes. 'pause_ongoing' isn't one of the
    // `staying` popups, so it has no turn once the home screen loses focus.
    popup.handleActionClick();
    navigate('ListingScreen', { listing_id });
  };
  return (
    <PauseStartAlert
      {...popup}
      height={300}
      foot={
        <Button
          title={translate('listing', 'modify-pause')}
          onPress={modify}
          disabled={popup.isBusy}
          look="secondary"
        />
      }
    />
  );
}

/** Date and zone stand as the server wrote them; only the span between the two is worked out. */
function PauseTimes({ pause_starts = '', pause_ends = '' }: PopupMetadata) {
  // '2024-03-05 14:30:00 +0530' gives the date 'Tue, 5th Mar' and hands '14:30' to `timeConvert`.
  // The offset isn't used, so the device's zone can't shift what is shown.
  const written = (moment: string) => {
    // An empty text splits into one empty part, so the time needs its default before it can be
    // sliced.
    const [day, time = ''] = moment.split(' ');
    const date = parse(day, 'yyyy-MM-dd', new Date());
    // `parse` returns an invalid date for a text it can't read, and `format` would throw on that.
    // The date is left undefined instead.
    return {
      date: isValid(date) ? format(date, 'EEE, do MMM') : undefined,
      time: timeConvert(time.slice(0, 'HH:mm'.length)),
    };
  };
  // Here the offset counts, as in '+0530', so the span is right even if start and end were written
  // in different zones.
  const read = (moment: string) => parse(moment, 'yyyy-MM-dd HH:mm:ss xx', new Date());
  const [start, end] = [written(pause_starts), written(pause_ends)];
  // The end goes into `getDifferenceInDaysHours` first: from 14:30 to 16:30 on the next day, in
  // one zone, the two are 26 hours apart.
  return (
    <ListingTimeBlock
      startDate={start.date}
      startTime={start.time}
      endDate={end.date}
      endTime={end.time}
      diffText={getDifferenceInDaysHours(read(pause_ends), read(pause_starts))}
    />
  );
}
