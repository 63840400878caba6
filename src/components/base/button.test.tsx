/*
 * Checks two rules of `Button`: which content wins, and when presses are ignored.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Button } from './button';

test('the title takes the place of the children', () => {
  render(
    <Button title="Save">
      <Text>Discard</Text>
    </Button>,
  );
  expect(screen.getByRole('button', { name: 'Save' })).toBeTruthy();
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('Discard')).toBeNull();
});

test('a button whose work is under way takes no second press', () => {
  const onPress = jest.fn();
  render(<Button title="Pay" loading onPress={onPress} />);
  // `loading` sets `aria-busy`, by which the button is found.
  fireEvent.press(screen.getByRole('button', { busy: true }));
  expect(onPress).not.toHaveBeenCalled();
});
