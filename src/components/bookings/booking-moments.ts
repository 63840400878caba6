import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { isFuture } from 'date-fns/isFuture';
import { isPast } from 'date-fns/isPast';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { parseISO } from 'date-fns/parseISO';

import type { BookingRecord } from '@/core/bookings/types';
import { isolated } from '@/core/utils/isolated';
import { translate } from '@/translations/translate';

type Times = Pick<BookingRecord, 'booking_type' | 'starts' | 'ends'>;

/** A moment in one piece, its "PM" on the same line. */
const written = (moment: Date, pattern: string) =>
  isolated(format(moment, pattern).replace(/ (?=[AP]M$)/, '\u00A0'));

/** A countdown says more than a time from less than 13 hours before the start, on the same day. */
const COUNTDOWN_HOURS = 12;

/** When a booking begins, as its title says it, and whether a countdown to the start follows. */
export function titleOf({ booking_type, starts }: Times) {
  if (!starts) return { text: '', countsDown: false };
  const start = parseISO(starts);
  const isAhead = !isPast(start) && isToday(start);
  const countsDown =
    booking_type === 'upcoming' &&
    isAhead &&
    differenceInHours(start, new Date()) <= COUNTDOWN_HOURS;
  if (countsDown) return { text: translate('booking-card', 'starts-in'), countsDown };

  const day = isAhead
    ? translate('booking-card', 'today')
    : isTomorrow(start)
      ? translate('booking-card', 'tomorrow')
      : written(start, 'do MMM');
  const text = `${day} ${translate('booking-card', 'at')} ${written(start, 'p')}`;
  return { text, countsDown };
}

/** "Trip ends on 5th, Mar, 5:30 PM" */
export function endOf({ ends }: Times): string {
  if (!ends) return '';
  const end = parseISO(ends);
  return translate('booking-card', isFuture(end) ? 'trip-ends' : 'trip-ended').replace(
    'END_TIME',
    written(end, 'do, MMM, p'),
  );
}
