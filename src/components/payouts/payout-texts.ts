/*
 * Builds the heading of a payout and the short form of its period. Text that doesn't have the
 * expected shape comes back as it was, so callers need no error handling.
 */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import type { PayoutRecord } from '@/core/payouts/types';
import { translate } from '@/translations/translate';

/**
 * Translation keys in calendar order: "11/2023" takes index 11 - 1 = 10, "november". "13/2023"
 * finds no key, so its heading stays "13/2023".
 */
const months = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

/** What a payout is for: a booking, a week or a month. */
export function payoutHeading({ booking_id, month, payout_period }: PayoutRecord): string {
  if (booking_id) return `${translate('home', 'booking-id')} ${booking_id}`;
  if (!month) return '';
  if (payout_period) return payout_period;
  const [number, year] = month.split('/');
  const name = months[Number(number) - 1];
  return year && name ? `${translate('common', name)} ${year}` : month;
}

const dayOf = (text: string) => parse(text, 'dd MMM yyyy', new Date());

/** "01 Mar - 07 Mar 2024", or one day alone. */
export function shortPeriod(period = ''): string {
  const days = period.split(' - ');
  const [start, end] = days.map(dayOf);
  // A single date leaves `end` undefined, and an empty period gives one empty part; both end here.
  if (days.length !== 2 || !isValid(start) || !isValid(end)) return period;
  const [from, to] = [start, end].map((day) => format(day, 'dd MMM'));
  return from === to ? days[0] : `${from} - ${days[1]}`;
}
