/*
 * Pins how a span is counted: 36 hours are 1.5 days and become 2, 12 hours are half a day and
 * become 1.
 */
import { spanOf } from './one-click-listing-suggestions';

test.each([
  [36, { days: 2, hours: 36 }],
  [60, { days: 3, hours: 60 }],
  [12, { days: 1, hours: 12 }],
  [1.5, { days: 0, hours: 1 }],
])('%d hours are %j', (hours, span) => {
  const start = Date.parse('2027-01-05T10:00:00Z');
  const end_time = new Date(start + hours * 3_600_000).toISOString();
  expect(spanOf({ start_time: '2027-01-05T10:00:00Z', end_time })).toEqual(span);
});
