/*
 * Sets up the stack of the listings and the stack of a listing's location. The listings and a
 * single listing are sets of tabs, so the header here stands above the tabs and names what they
 * have in common.
 */
import { lazyScreen } from '../lazy-screen';
import { backArrow, createStack, noHeader, title } from '../stack';

import { ListingsHeaderLeft } from './listings-header-left';

export const ListingStack = createStack('ListingStack', {
  headers: {
    // The control reads the store with a hook, so it has to be drawn as a component and not worked
    // out in this function.
    ListingTab: () => ({ title: '', headerLeft: () => <ListingsHeaderLeft /> }),
    // An id of 42 gives the title '42', and a missing id an empty one.
    ListingItemStack: ({ id = '' }) => ({ title: String(id) }),
    BookingDetailsScreen: ({ carLicense }) =>
      carLicense ? { title: String(carLicense) } : title('stacks', 'booking-details'),
    ViewImageScreen: () => title('listing', 'uploaded-image'),
    CreateListingScreen: noHeader,
    DateTimeSelectionScreen: () => title('create-listing', 'choose-sharing-dates'),
    ListingConfirmationScreen: () => title('create-listing', 'choose-sharing-dates'),
    HDDetailsScreen: () => title('accounts', 'delivery-settings'),
  },
  inner: {
    ListingTab: lazyScreen(() => import('./top-tabs'), 'ListingTabs'),
    ListingItemStack: lazyScreen(() => import('./top-tabs'), 'ListingItemTabs'),
  },
});

export const ListingLocationStack = createStack('ListingLocationStack', {
  headers: {
    ListingLocationsDetails: backArrow(),
    AddListingLocationNew: backArrow(),
    ListingLocationForm: backArrow(),
  },
});
