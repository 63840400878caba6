/*
 * Turns a clock time, or the span between two dates, into translated text, and gives an empty
 * string for input that yields neither.
 */
import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

import { translate } from '@/translations/translate';

/** "5:30 PM" for "17:30". */
export function timeConvert(time: string): string {
  const date = parse(time, 'HH:mm', new Date());
  if (!isValid(date)) return '';
  // Midnight counts as morning: "00:15" becomes "12:15" with the word for am.
  return `${format(date, 'h:mm')} ${translate('common', date.getHours() < 12 ? 'am' : 'pm')}`;
}

/** "2 days 6 hours" */
export function getDifferenceInDaysHours(later: Date, earlier: Date): string {
  const total = differenceInHours(later, earlier);
  // Put this way round, the test also stops the NaN of an invalid date.
  if (!(total >= 0)) return '';
  // 54 hours give 2 days and 6 hours, 48 give the days alone, and 0 gives "0 hours".
  const [days, hours] = [Math.floor(total / 24), total % 24];
  const parts = [
    days > 0 && `${days} ${translate('calculator', days === 1 ? 'day' : 'days')}`,
    (hours > 0 || !days) && `${hours} ${translate('calculator', hours === 1 ? 'hour' : 'hours')}`,
  ];
  return parts.filter(Boolean).join(' ');
}
