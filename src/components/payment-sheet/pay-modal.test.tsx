/*
 * Checks first how payOutcome reads an address, then what PayModal does when its page reaches one.
 * A fake web view stands in for the page, and a test moves it by calling its onAddress. The
 * callbacks write into one array, which shows their order as well as any call too many.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { OpenPay, SheetHandle } from '@/components/modals/modal-context';
import { fakeWebViews } from '@/platform/web-view/fake';

import { PayModal } from './pay-modal';
import { payOutcome } from './pay-outcome';

const site = 'https://velmora.example';

// Escapes such as %20 are decoded while a plus stays. The bare % in "50%" makes decoding throw,
// which empties both texts but keeps the status. The question mark must directly follow
// "/payments".
test.each<[string, ReturnType<typeof payOutcome>]>([
  ['/host/payments?id=7&payment_status=SUCCESS', { status: 'SUCCESS', title: '', message: '' }],
  [
    '/payments?payment_status=FAILURE&title=Card%20declined&message=Ask+your%20bank&id=7',
    { status: 'FAILURE', title: 'Card declined', message: 'Ask+your bank' },
  ],
  ['/payments?payment_status=PENDING', { status: 'PENDING', title: '', message: '' }],
  [
    '/payments?payment_status=FAILURE&title=50%&message=x',
    { status: 'FAILURE', title: '', message: '' },
  ],
  ['/payment?payment_status=SUCCESS', undefined],
  ['/payments/start?payment_status=SUCCESS', undefined],
])('%s', (address, outcome) => expect(payOutcome(site + address)).toEqual(outcome));

function setUp() {
  const ref = createRef<SheetHandle<OpenPay>>();
  render(<PayModal ref={ref} layer={1} />);
  const outcomes: string[] = [];
  const open = (name: string) =>
    act(() =>
      ref.current?.handleShow(
        `${site}/pay`,
        () => outcomes.push(`${name} paid`),
        (title, message) => outcomes.push(`${name}: ${title}, ${message}`),
      ),
    );
  const reach = (address: string) => act(() => fakeWebViews.page?.onAddress?.(site + address));
  return { ref, outcomes, open, reach };
}

test('an opening hears of its outcome once, and a closed one of none', () => {
  const { ref, outcomes, open, reach } = setUp();
  open('first');
  expect(fakeWebViews.page?.source).toEqual({ url: `${site}/pay`, method: 'POST' });
  reach('/on-the-way');
  const late = fakeWebViews.page;
  reach('/payments?payment_status=SUCCESS');
  reach('/payments?payment_status=SUCCESS');
  open('second');
  // This handler still belongs to the first payment, which is no longer the one waiting, so the
  // second stays open and unanswered.
  act(() => late?.onAddress?.(`${site}/payments?payment_status=SUCCESS`));
  reach('/payments?payment_status=PENDING');
  open('third');
  act(() => ref.current?.handleClose());
  reach('/payments?payment_status=SUCCESS');
  // PENDING goes to the failure callback, with "Pending" in place of the empty title; the third
  // was closed before its outcome.
  expect(outcomes).toEqual(['first paid', 'second: Pending, ']);
});

test('a payment that a callback starts stays open', () => {
  const { ref, open, reach } = setUp();
  open('first');
  act(() =>
    ref.current?.handleShow(`${site}/pay`, undefined, () =>
      ref.current?.handleShow(`${site}/again`),
    ),
  );
  // The modal closes before it calls back. In the other order, closing would wipe out the payment
  // that the callback has just opened.
  reach('/payments?payment_status=FAILURE');
  expect(fakeWebViews.page?.source).toMatchObject({ url: `${site}/again` });
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
});
