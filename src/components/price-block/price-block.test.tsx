/*
 * Checks how amounts are written, using the real store for the host's country.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

import { PriceBlock } from './price-block';

test.each([
  [0, '₹ 0'],
  [1250, '₹ 1,250'],
  [-99.5, '₹ -99.50'],
])('%d is written as %s', (amount, text) => {
  render(
    <Provider store={store}>
      <PriceBlock amount={amount} />
    </Provider>,
  );
  // The query normalises whitespace, so a plain space matches the non-breaking one.
  expect(screen.getByText(text)).toBeTruthy();
});
