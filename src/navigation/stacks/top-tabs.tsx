/*
 * Supplies the tabs that stand inside the listing and invoice stacks, each set filling one route
 * of its stack. The stacks import them through lazyScreen, and RouteTopTabs draws them from a
 * label and, for some, an activity name.
 */
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/translations/translate';

import { RouteTopTabs } from '../top-tabs';

export const ListingTabs = () => (
  <RouteTopTabs<'ListingTab'>
    tabs={{
      ListingScreen: { label: () => translate('home', 'listings'), activity: 'listing_tab' },
      ListingCalendarScreen: {
        label: () => translate('common', 'calendar'),
        activity: 'listing_calendar_tab',
      },
    }}
  />
);

/**
 * The light look goes with the light header that InvoiceStack puts above these tabs.
 */
export const EarningsTabs = () => (
  <RouteTopTabs<'NewInvoiceScreen'>
    look="light"
    tabs={{
      InvoiceIncentivesScreen: {
        label: () => 'Weekly Payouts',
        activity: 'earnings_incentives_tab',
      },
      InvoiceBookingsScreen: { label: () => 'Bookings', activity: 'earnings_bookings_tab' },
    }}
  />
);

/** Where the newer screens are on, a listing's bookings and downtimes stand elsewhere. */
export function ListingItemTabs() {
  // With the newer screens on, the spread below receives false and adds nothing, so the timeline
  // is the one tab left. With them off, bookings and downtime follow it.
  const newScreens = useAppSelector(showsNewScreen);
  return (
    <RouteTopTabs<'ListingItemStack'>
      tabs={{
        ListingTimelineScreen: { label: () => translate('listing-item', 'timeline') },
        ...(!newScreens && {
          ListingBookingsScreen: { label: () => translate('listing-item', 'bookings') },
          ListingDowntimeScreen: { label: () => translate('listing-item', 'downtime') },
        }),
      }}
    />
  );
}
