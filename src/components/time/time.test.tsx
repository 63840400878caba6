/*
 * Checks the time components under a fake clock that starts at a known moment, so that exact texts
 * and colours can be expected. Tests move the clock by hand and read back what is drawn.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { theme } from '@/theme/theme';

import { CountDownTimer } from './count-down-timer';
import { OtpTile } from './otp-tile';
import { StartEndTime } from './start-end-time';
import { StartEndTimeline } from './start-end-timeline';

/**
 * The extra half second shows that remainders are cut, not rounded: 12:30 is 2:29:59.5 away and
 * reads 02:29:59.
 */
const now = new Date(2027, 0, 5, 10, 0, 0, 500);

beforeEach(() => void jest.useFakeTimers({ now }));
afterEach(() => void jest.useRealTimers());

/**
 * Finds the one text that isn't empty, and gives null when there is none. Two texts would make the
 * query throw, so this suits the countdown only.
 */
const shown = () => screen.queryByText(/./)?.props.children ?? null;
const colour = () => StyleSheet.flatten(screen.getByText(/./).props.style).color;

test('the countdown shows the clock at once, and again after the phone slept', () => {
  const { rerender } = render(<CountDownTimer endTime="2027-01-05 12:30" suffix="hrs" />);
  expect(shown()).toBe('02:29:59 hrs');
  act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toBe('02:29:58 hrs');

  // asleep, no timer runs; the first tick after it tells the truth
  act(() => {
    // Moving the system time fires no timers. The tick that follows happens at 12:00:01, which
    // leaves 29:59 until 12:30.
    jest.setSystemTime(new Date(2027, 0, 5, 12, 0, 0));
    jest.advanceTimersByTime(1000);
  });
  expect(shown()).toBe('00:29:59 hrs');

  // The clock still stands at 12:00:01, and the new end must show without waiting for a tick.
  rerender(<CountDownTimer endTime="2027-01-05 21:00" suffix="hrs" />);
  expect(shown()).toBe('08:59:59 hrs');
});

test('the countdown stops at zero, and draws nothing for an end long past', () => {
  const { rerender } = render(<CountDownTimer endTime="2027-01-05 10:01" />);
  // The first minute already passes the end by half a second; the second proves that the clock
  // stays at zero.
  act(() => jest.advanceTimersByTime(60_000));
  act(() => jest.advanceTimersByTime(60_000));
  expect(shown()).toBe('00:00:00');
  expect(jest.getTimerCount()).toBe(0);
  // Unlike an end reached while counting, one that was an hour ago leaves no text at all.
  rerender(<CountDownTimer endTime="2027-01-05 09:00" />);
  expect(shown()).toBeNull();
});

// The local times are nine, five and three hours away, one for each colour.
test.each([
  ['2027-01-05 19:00', 'color-text-primary'],
  ['2027-01-05 15:00', 'color-text-warning'],
  ['2027-01-05 13:00', 'color-text-error'],
  ['2027-01-05T19:00:00Z', 'color-text-primary'],
] as const)('the countdown to %s is in %s', (endTime, token) => {
  render(<CountDownTimer endTime={endTime} />);
  expect(colour()).toBe(theme[token]);
});

// 10:46 is 45 minutes and 59.5 seconds away, and the started minute isn't counted.
test.each([
  ['2027-01-05 10:46', '45 mins'],
  ['2027-01-05 11:06', '01 hours : 05 mins'],
  ['not a time', '00 mins'],
])('without seconds, the countdown to %s says %s', (endTime, text) => {
  render(<CountDownTimer endTime={endTime} hideSeconds />);
  expect(shown()).toBe(text);
});

test('a period needs both ends, which may be texts or dates', () => {
  // Built from local parts, so the expected clock times hold in whatever zone the tests run.
  const starts = new Date(2027, 0, 5, 12, 7);
  const { rerender } = render(<StartEndTime starts={starts.toISOString()} />);
  expect(screen.toJSON()).toBeNull();
  rerender(<StartEndTime starts={starts.toISOString()} ends={new Date(2027, 0, 8, 0, 30)} />);
  for (const text of ['Tue, 5th Jan', '12:07 PM', 'Fri, 8th Jan', '12:30 AM'])
    screen.getByText(text);
  // An unreadable start counts like a missing one.
  rerender(<StartEndTime starts="soon" ends={starts} />);
  expect(screen.toJSON()).toBeNull();
});

test('a timeline shows ready texts as they are', () => {
  render(<StartEndTimeline starts="2027-01-05T09:05:00" ends={null} />);
  screen.getByText('09:05 AM, Tue, 5th Jan');
  render(<StartEndTimeline dateFormat="string" starts="Heute" ends="Morgen" />);
  screen.getByText('Morgen');
});

test('a code is shown character by character, and not at all when there is none', () => {
  render(<OtpTile data={{ label: 'Start code', otp: 4321 }} />);
  // getByText compares the whole text and allows one match, so the digits must stand apart and
  // differ.
  for (const digit of '4321') screen.getByText(digit);
  render(<OtpTile data={{ label: 'Start code', otp: '' }} />);
  expect(screen.toJSON()).toBeNull();
});
