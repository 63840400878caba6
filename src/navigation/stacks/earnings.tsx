/*
 * Sets up the stack of invoices and earnings and the stack for making a payment. NewInvoiceScreen
 * is itself a set of tabs, imported through lazyScreen, and its stack supplies the header above
 * them.
 */
import { MenuButton } from '@/components/header/menu-button';
import { translate } from '@/translations/translate';

import { lazyScreen } from '../lazy-screen';
import { createStack, lightHeader, title } from '../stack';

export const InvoiceStack = createStack('InvoiceStack', {
  common: lightHeader,
  headers: {
    InvoiceScreen: () => ({
      title: '',
      headerLeft: ({ tintColor }) => <MenuButton testID="header-invoice-menu" color={tintColor} />,
    }),
    NewInvoiceScreen: () => ({ title: 'Earnings' }),
    InvoiceDetails: () => title('stacks', 'invoice-details'),
    InvoicePdfScreen: () => title('invoice-details', 'subscription-statement'),
    NewBookingDetailsScreen: () => title('stacks', 'booking-details'),
    GuestDetailsScreen: () => title('stacks', 'guest-details'),
    ChecklistImagesScreen: () => ({ title: 'Checklist details' }),
    FreshChat: () => ({ ...title('stacks', 'help-n-support'), animation: 'none' }),
  },
  inner: { NewInvoiceScreen: lazyScreen(() => import('./top-tabs'), 'EarningsTabs') },
});

export const PaymentStack = createStack('PaymentStack', {
  headers: {
    // A missing mode counts as PAYMENT; any other mode leaves the title empty.
    LumapaySelectionScreen: ({ mode = 'PAYMENT' }) =>
      mode === 'PAYMENT' ? title('stacks', 'make-payment') : { title: '' },
    // The amount may come as text or below zero: '-250' is shown as 250, and a missing amount as
    // 0.
    PaymentScreen: ({ amount = 0 }) => ({
      title: translate('payment', 'pay--amount', { amount: Math.abs(Number(amount)) }),
    }),
  },
});
