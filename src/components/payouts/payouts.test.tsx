/*
 * Checks the heading and period texts as plain functions, and the amount of an invoice item by
 * rendering it with a real store. Each table row pairs an input with the text expected for it.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { PayoutRecord } from '@/core/payouts/types';
import { createStore } from '@/core/store/store';

import { InvoiceItem } from './invoice-item';
import { payoutHeading, shortPeriod } from './payout-texts';

// A booking number wins over the month, and a period without a month gives no heading.
test.each<[PayoutRecord, string]>([
  [{ booking_id: 'VM1', month: '03/2024' }, 'Booking ID:  VM1'],
  [{ payout_period: '01 Mar 2024 - 07 Mar 2024' }, ''],
  [{ month: '03/2024', payout_period: '01 Mar 2024 - 07 Mar 2024' }, '01 Mar 2024 - 07 Mar 2024'],
  [{ month: 'This month' }, 'This month'],
  [{ month: '11/2023' }, 'November 2023'],
  [{ month: '13/2023' }, '13/2023'],
])('%j is headed “%s”', (payout, heading) => {
  expect(payoutHeading(payout)).toBe(heading);
});

test.each([
  ['01 Mar 2024 - 07 Mar 2024', '01 Mar - 07 Mar 2024'],
  ['01 Mar 2024 - 01 Mar 2025', '01 Mar 2024'],
  ['first week - second week', 'first week - second week'],
  ['01 Mar 2024', '01 Mar 2024'],
  [undefined, ''],
])('the period %s is shortened to “%s”', (period, short) => {
  expect(shortPeriod(period)).toBe(short);
});

// The sum is -1500 throughout: owed statuses 1 and 2 lose the minus, status 4 keeps it.
test.each([
  ['India', 1, 'PAY  ₹ 1500'],
  ['Egypt', 2, 'PAY  1500EGP'],
  ['India', 4, '₹-1500'],
  ['Vietnam', 4, '-₫1500'],
])('in %s a payout of status %d says “%s”', (country, payment_status, text) => {
  // The country is set by an action, so the reducer and the selector take part in the test.
  const store = createStore();
  store.dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info: { country } });
  render(
    <Provider store={store}>
      <InvoiceItem
        payment_status={payment_status}
        net_amount={-1500}
        ownershipType="subscription"
        onPress={() => {}}
      />
    </Provider>,
  );
  // The query throws unless exactly one element matches, so it is the assertion.
  screen.getByText(text);
});
