/*
 * Drives useOtp through the functions it returns, with three mocked steps as its server and a fake
 * clock. Sending and verifying succeed by default; a test that needs a failure swaps one answer
 * before it presses. Typing and pressing are wrapped in act, so the state has settled when an
 * expectation reads result.current.
 */
import { act, renderHook } from '@testing-library/react-native';

import { ConnectionError } from '@/platform/http/connection-error';

import { useOtp } from './use-otp';

const refusal = { status: false, message: 'The code is wrong' };

/** The core with a server that a test steers: each step takes its next answer. */
function showOtp(options?: Parameters<typeof useOtp>[1]) {
  const steps = { send: jest.fn(), verify: jest.fn(), finish: jest.fn() };
  steps.send.mockResolvedValue({});
  steps.verify.mockResolvedValue('host');
  const { result } = renderHook(() => useOtp(steps, options));
  const type = (code: string) => act(() => result.current.type(code));
  const press = (what: 'submit' | 'resend') => act(async () => result.current[what]());
  return { steps, result, type, press };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the countdown follows the clock, however late its ticks are', async () => {
  const { result, press } = showOtp();
  expect(result.current.secondsLeft).toBe(30);
  // Moving the clock fires no tick by itself. The single tick that follows reads a time 41 seconds
  // on, and 30 - 41 is held at -1.
  jest.setSystemTime(Date.now() + 40_000);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current.secondsLeft).toBe(-1);
  await press('resend');
  expect(result.current).toMatchObject({ secondsLeft: 30, wasResent: true });
});

test('an accepted code is not sent again when the rest of the sign-in has failed', async () => {
  const { steps, type, press } = showOtp();
  await type('123456');
  await press('submit');
  // The answer of verify is kept from the first press, so this one goes straight to finish with
  // "host".
  await press('submit');
  expect(steps.verify).toHaveBeenCalledTimes(1);
  expect(steps.finish.mock.calls).toEqual([['host'], ['host']]);
});

test('a second press waits for the first one’s end', async () => {
  const { steps, result, type } = showOtp();
  let finish = () => {};
  steps.finish.mockReturnValue(new Promise<void>((resolve) => (finish = resolve)));
  await type('123456');
  // Both calls use the functions of the same render, so the second can't rely on state that the
  // first has set. finish stays pending until the test resolves it, which keeps isChecking true
  // meanwhile.
  await act(async () => {
    result.current.submit();
    result.current.submit();
  });
  expect(result.current.isChecking).toBe(true);
  await act(async () => finish());
  expect(result.current.isChecking).toBe(false);
  expect(steps.finish).toHaveBeenCalledTimes(1);
});

test.each([
  ['refused', refusal, false, 'The code is wrong'],
  ['never answered', new ConnectionError('No network'), true, 'No network'],
])('a code that was %s', async (_, failure, canSubmit, text) => {
  const { steps, result, type, press } = showOtp();
  steps.verify.mockRejectedValue(failure);
  await type('123456');
  await press('submit');
  expect(result.current).toMatchObject({ code: '123456', canSubmit, failure: { text } });
  // Any edit lifts a refusal, and five digits are enough here because without an isComplete option
  // every code that isn't empty counts as complete.
  await type('12345');
  expect(result.current.canSubmit).toBe(true);
});

test.each([
  ['can be asked for again at once', true, -1],
  ['ends the asking where a screen says so', false, undefined],
])('a code that couldn’t be sent %s', async (_, resendsAfterFailure, secondsLeft) => {
  const { steps, result, press } = showOtp({ resendsAfterFailure });
  // A failed send stops the countdown, which gives -1; when no resend is offered afterwards, the
  // seconds are withheld altogether.
  steps.send.mockRejectedValue(refusal);
  await press('resend');
  expect(result.current).toMatchObject({ secondsLeft, failure: { text: 'The code is wrong' } });
});
