/*
 * Sets up the home stack and the stack for choosing when a car is shared. Many home titles depend
 * on what the screen was opened with, and fall back to a translated text when the parameter is
 * missing.
 */
import { backTo, createStack, noHeader, title } from '../stack';

export const HomeStack = createStack('HomeStack', {
  headers: {
    HomeScreen: noHeader,
    // Only the exact value 'lock' gives the lock title; a missing action reads as unlocking.
    LockScreen: ({ action }) => title('stacks', action === 'lock' ? 'lock-car' : 'unlock-car'),
    HomeBookingDetailsScreen: ({ carLicense }) =>
      carLicense ? { title: carLicense } : title('stacks', 'booking-details'),
    HomeInvoiceDetails: () => title('stacks', 'invoice-details'),
    InvoicePdfScreen: ({ hideTitle }) =>
      hideTitle ? { title: '' } : title('invoice-details', 'subscription-statement'),
    FreshChat: () => ({ ...title('stacks', 'help-n-support'), animation: 'none' }),
    Feedback: noHeader,
    // Back from the feedback leads to HomeScreen, whichever screen came before it.
    NpsFeedback: () => ({ ...title('stacks', 'nps-feedback'), ...backTo('HomeScreen') }),
    CarRatingsScreen: () => title('stacks', 'car-rating'),
    KnowMoreSupportNumberScreen: () => ({ title: 'Guests want to speak to you!' }),
    AddSupportNumberScreen: ({ phone }) => ({
      title: phone ? 'Add guest support number' : 'Add a different number',
    }),
    OtpVerificationScreen: () => title('login', 'verify-with-otp'),
  },
});

export const DateTimeSelectionStack = createStack('DateTimeSelectionStack', {
  headers: {
    DateTimeSelectionScreen: () => title('create-listing', 'choose-sharing-dates'),
    ListingConfirmationScreen: () => title('create-listing', 'confirm-sharing'),
    ListingControlScreen: () => title('accounts', 'listing-control'),
    HDDetailsScreen: () => title('accounts', 'delivery-settings'),
  },
});
