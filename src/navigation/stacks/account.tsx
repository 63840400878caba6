/*
 * Gives the account area and the referral pages their stacks. createStack turns each setup into a
 * component that mounts the routes listed in mounts under its name, so the order of the headers
 * here does not decide which screen opens first. A header function is called with the route's
 * parameters, so titles and back targets can depend on how a screen was opened. AnalyticsStack is
 * nested here without an outer header, which leaves the header to its own screens.
 */
import { MenuButton } from '@/components/header/menu-button';

import { backTo, createStack, lightHeader, noHeader, title } from '../stack';

import { AnalyticsStack } from './cars';

export const AccountStack = createStack('AccountStack', {
  headers: {
    AccountScreen: () => ({
      ...title('account', 'my-account'),
      headerLeft: ({ tintColor }) => (
        <MenuButton testID="header-accounts-menu" size={24} color={tintColor} />
      ),
    }),
    SubscriptionsScreen: () => ({ title: '' }),
    BankDetailsScreen: () => title('stacks', 'bank-details'),
    AddressesScreen: () => title('stacks', 'list-addresses'),
    AccountSettingsScreen: () => title('accounts', 'acc-settings'),
    DeleteProfileScreen: () => title('accounts', 'delete-profile'),
    DeleteProfileFeedbackScreen: () => title('accounts', 'delete-profile'),
    DeleteProfileOtpScreen: () => title('accounts', 'delete-profile'),
    CarSelectionScreenAccount: () => title('stacks', 'change-car'),
    // The back target is fixed: the arrow leads to AccountScreen even when another screen opened
    // this one.
    AccountDetailsScreen: () => ({
      ...title('stacks', 'account-details'),
      ...backTo('AccountScreen'),
    }),
    OtpVerificationScreen: () => title('login', 'verify-with-otp'),
    KnowMoreSupportNumberScreen: () => ({ title: 'Guests want to speak to you!' }),
    // Opened with a phone, the screen offers to add that number; without one, or with an empty
    // one, it asks for a different number.
    AddSupportNumberScreen: ({ phone }) => ({
      title: phone ? 'Add guest support number' : 'Add a different number',
    }),
    // Whoever opens this screen may name the way back in previousScreen. When it is missing or
    // empty, backTo gives an empty object and the usual way back stays.
    HostPricingControl: ({ previousScreen }) => ({
      ...title('accounts', 'pricing-control'),
      ...backTo(previousScreen),
    }),
    CarRatingsScreen: () => title('stacks', 'car-rating'),
    GuestWelcomeMessage: () => title('accounts', 'guest-welcome-message-setup'),
    GuestWelcomeMessageModify: () => title('accounts', 'guest-welcome-message-modify'),
    GuestWelcomeMessagePreview: () => title('accounts', 'your-guest'),
    ListingControlScreen: () => title('accounts', 'listing-control'),
    HomeDeliveryScreen: ({ previousScreen }) => ({
      ...title('accounts', 'delivery-settings'),
      ...backTo(previousScreen),
    }),
    HDDetailsScreen: () => title('accounts', 'delivery-settings'),
    HostOffersSummary: ({ previousScreen }) => ({
      ...lightHeader,
      title: 'Create Offers',
      ...backTo(previousScreen),
    }),
    OfferStoriesScreen: () => ({ ...lightHeader, title: '' }),
    CreateOffersScreen: () => ({ ...lightHeader, ...title('accounts', 'create-offers') }),
    CarSettingsScreen: () => ({ ...lightHeader, ...title('accounts', 'car-settings') }),
    FastagSettingsScreen: () => ({ ...lightHeader, title: '' }),
    FuelSettingsScreen: () => ({ ...lightHeader, title: '' }),
    HostOwnedDamages: ({ previousScreen }) => ({
      ...title('accounts', 'damage-repair'),
      ...backTo(previousScreen),
    }),
    Feedback: noHeader,
    FreshChat: () => ({ ...title('stacks', 'help-n-support'), animation: 'none' }),
    DamageSummary: () => title('accounts', 'damage-summary'),
    InvoiceUpload: () => title('accounts', 'invoice-upload'),
    // The default covers a missing file name, so the title is then empty rather than undefined.
    InvoicePdfScreen: ({ fileName = '' }) => ({ title: fileName }),
    HowDamagesWorks: () => title('accounts', 'how-it-works'),
    HostDamagesVendorCatalog: () => title('accounts', 'vendor-catalog'),
    AnalyticsStack: noHeader,
  },
  inner: { AnalyticsStack },
});

/**
 * MulticarStack nests this stack with its own header switched off, so the titles below are the
 * ones seen there. Bank details, addresses and car selection are also routes of AccountStack, with
 * the same titles; a changed title has to be changed in both.
 */
export const ReferralStack = createStack('ReferralStack', {
  headers: {
    ReferralScreen: () => title('referral', 'heading'),
    WhatsappReferralScreen: () => title('referral', 'refer-friends'),
    BankDetailsScreen: () => title('stacks', 'bank-details'),
    AddressesScreen: () => title('stacks', 'list-addresses'),
    CarSelectionScreenAccount: () => title('stacks', 'change-car'),
  },
});
