/*
 * Ties each route of AppTabStack to what the tab bar shows, reports and opens for it. `TabBar`
 * looks entries up by route name, both when it draws a button and when one is pressed. The types
 * guard the table: a route without an entry, or an icon without a selected twin, doesn't compile.
 */
import type { PictureName } from '@/assets/velmora-pictures';
import type { Strings } from '@/translations/tables/strings';

import type { RoutesOf } from './stack';

/**
 * Keeps a picture name only if the same name with `Selected` exists too; the others become `never`
 * and drop out of the union. 'tabHome' needs 'tabHomeSelected', because the bar builds that name
 * for the open tab.
 */
type Icon = {
  [Name in PictureName]: `${Name}Selected` extends PictureName ? Name : never;
}[PictureName];

interface Tab {
  label: keyof Strings['app'];
  icon: Icon;
  testID: string;
  /** What a press reports on the first channel, and on the second where that differs. */
  activity: string;
  category?: string;
  /** The screen on which a press lands. */
  opens: string;
}

/**
 * The order here doesn't set the order of the buttons, which follows the navigator's routes.
 */
export const tabs: Record<RoutesOf<'AppTabStack'>, Tab> = {
  HomeStack: {
    label: 'home',
    icon: 'tabHome',
    testID: 'bottom-tab-bar-home',
    activity: 'home_tab',
    opens: 'HomeScreen',
  },
  BookingStack: {
    label: 'booking',
    icon: 'tabListings',
    testID: 'bottom-tab-bar-booking',
    activity: 'booking_tab',
    opens: 'BookingsScreen',
  },
  ListingStack: {
    label: 'listing',
    icon: 'tabListings',
    testID: 'bottom-tab-bar-listing',
    activity: 'listing_tab',
    opens: 'ListingTab',
  },
  InvoiceStack: {
    label: 'invoice',
    icon: 'tabInvoices',
    testID: 'bottom-tab-bar-invoice',
    activity: 'invoice_tab',
    category: 'earnings_tab',
    opens: 'InvoiceScreen',
  },
  CarControlsStack: {
    label: 'car-controls',
    icon: 'tabCarControls',
    testID: 'bottom-tab-bar-car-controls',
    activity: 'car-controls-tab',
    category: 'your_cars_tab',
    opens: 'CarControls',
  },
  SendBirdStack: {
    label: 'inbox',
    icon: 'tabInbox',
    testID: 'bottom-tab-bar-inbox',
    activity: 'inbox_tab',
    opens: 'GroupChannelList',
  },
  AccountStack: {
    label: 'account',
    icon: 'tabProfile',
    testID: 'bottom-tab-bar-account',
    activity: 'myaccounts_tab',
    category: 'accounts_tab',
    opens: 'AccountScreen',
  },
};
