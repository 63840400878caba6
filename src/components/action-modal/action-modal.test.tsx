/*
 * Checks how the sheet behaves while it leaves, with the clock moved by hand, and which handler
 * its close control runs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ActionModal } from './action-modal';

/**
 * The text is empty by default, like the content of an owner that clears its state as it closes
 * the sheet.
 */
const sheet = (isModalVisible: boolean, text = '') => (
  <ActionModal isModalVisible={isModalVisible} label="Cancel">
    <Text>{text}</Text>
  </ActionModal>
);

// The leaving takes time, so the tests step through it instead of waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an opening while the sheet leaves wins', () => {
  render(sheet(true, 'Cancel?'));
  screen.rerender(sheet(false));
  act(() => jest.advanceTimersByTime(50));
  // its owner has emptied it by now
  expect(screen.getByText('Cancel?')).toBeTruthy();
  screen.rerender(sheet(true, 'Really?'));
  // Long enough for the first leaving to have ended; had the new opening not cancelled it, the
  // text would be gone.
  act(() => jest.advanceTimersByTime(500));
  expect(screen.getByText('Really?')).toBeTruthy();
  screen.rerender(sheet(false));
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('Really?')).toBeNull();
});

// Both handlers are given in each case, so the exact list also proves that the other one did not
// run.
test.each([
  ['closeModal', false],
  ['onCustomClose', true],
])('the close control runs %s', (expected, customClose) => {
  const calls: string[] = [];
  render(
    <ActionModal
      isModalVisible
      label="Cancel"
      customClose={customClose}
      closeModal={() => calls.push('closeModal')}
      onCustomClose={() => calls.push('onCustomClose')}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(calls).toEqual([expected]);
});
