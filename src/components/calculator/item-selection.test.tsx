/*
 * Checks the filter of the selection list, its delay and the mark on the current choice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ItemSelection } from './item-selection';

test('typing makes the list shorter, and "Other" can always be chosen', () => {
  jest.useFakeTimers();
  // The number 2020 has to match the placeholder '2020'.
  const data = ['Sedan', 'Hatch', 'OTHER', 2020].map((value) => ({ value }));
  render(
    <ItemSelection inputTitle="Car" data={data} placeholder="2020" handleSelection={() => {}} />,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('2020');
  fireEvent.changeText(screen.getByLabelText('Car'), 'ED');
  // The filter follows the typing 200 ms later, so the clock must move first.
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText('Sedan')).toBeTruthy();
  expect(screen.getByText('OTHER')).toBeTruthy();
  expect(screen.queryByText('Hatch')).toBeNull();
  jest.useRealTimers();
});
