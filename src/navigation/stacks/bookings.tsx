/*
 * Sets up the stack of a host's bookings and the stack of the chat channels. Booking screens start
 * from the light header, and their own entries add to it or override it.
 */
import { MenuButton } from '@/components/header/menu-button';

import { createStack, lightHeader, noHeader, title } from '../stack';

export const BookingStack = createStack('BookingStack', {
  common: lightHeader,
  headers: {
    BookingsScreen: () => ({
      ...title('app', 'booking'),
      headerLeft: ({ tintColor }) => <MenuButton testID="header-listings-menu" color={tintColor} />,
    }),
    NewBookingDetailsScreen: () => title('stacks', 'booking-details'),
    GuestDetailsScreen: () => title('stacks', 'guest-details'),
    ChecklistImagesScreen: () => ({ title: 'Checklist details' }),
    FreshChat: () => ({ ...title('stacks', 'help-n-support'), animation: 'none' }),
    InvoicePdfScreen: () => title('invoice-details', 'subscription-statement'),
    Feedback: noHeader,
  },
});

/**
 * GroupChannel is unmounted as soon as FileViewerScreen covers it, and is mounted anew on the way
 * back, so state held inside it is lost.
 */
export const SendBirdStack = createStack('SendBirdStack', {
  headers: {
    GroupChannelList: noHeader,
    GroupChannel: noHeader,
    FileViewerScreen: noHeader,
  },
  drawnWhileOpen: ['GroupChannel'],
});
