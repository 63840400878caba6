/*
 * Checks number formatting, the timing helpers, the screens that a server may open and the
 * half-hour times.
 */
import { debounce, formatNumber, redirectionHandler, throttle, timeArray } from './common-utils';

// The magnitude is chosen before rounding: 999,999 counts in thousands, and its 999.999 rounds to
// 1000, so the suffix stays K.
test.each([
  [1500, '1.5K'],
  [1_000_000, '1M'],
  [999_999, '1000K'],
  [-2500, '-2.5K'],
  [12, '12'],
  [0.5, 0.5],
  [0, 0],
])('%d is written as %s', (value, text) => {
  expect(formatNumber(value)).toBe(text);
});

test('throttle keeps the first call, debounce the last, and both call late', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const throttled = throttle((name: string) => calls.push(`throttled ${name}`), 300);
  const debounced = debounce((name: string) => void calls.push(`debounced ${name}`), 300);
  // Calls come at 0, 100 and 200 ms. The throttled one fires at 300; the debounced timer starts
  // anew each time and fires at 500, hence the further 200 ms below.
  for (const name of ['first', 'second', 'third']) {
    throttled(name);
    debounced(name);
    jest.advanceTimersByTime(100);
  }
  expect(calls).toEqual(['throttled first']);
  jest.advanceTimersByTime(200);
  expect(calls).toEqual(['throttled first', 'debounced third']);
  jest.useRealTimers();
});

test('a server can open only the screens that are meant for it', () => {
  const opened: unknown[] = [];
  const navigation = { navigate: (...target: unknown[]) => void opened.push(target) };
  redirectionHandler(navigation, 'MulticarStack', { car: 7 });
  redirectionHandler(navigation, 'ListingStack');
  redirectionHandler(undefined, 'MulticarStack');
  expect(opened).toEqual([['MulticarStack', { car: 7 }]]);
});

test('times are found by their place in the day', () => {
  expect([timeArray[0], timeArray[17], timeArray[47], timeArray.length]).toEqual([
    '00:00',
    '08:30',
    '23:30',
    48,
  ]);
});
