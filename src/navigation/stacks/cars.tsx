/*
 * Sets up the stack around a single car's controls and the stack of the performance figures.
 * Several of their screens are also routes of AccountStack, but here they take no back target from
 * previousScreen, so their headers keep the usual way back. AccountStack holds AnalyticsStack as
 * an inner navigator.
 */
import { createStack, lightHeader, noHeader, title } from '../stack';

export const CarControlsStack = createStack('CarControlsStack', {
  headers: {
    CarControls: noHeader,
    UploadedImages: () => title('car-controls', 'car-images-title'),
    AccountDetailsScreen: () => title('stacks', 'account-details'),
    SafetyDevicesScreen: () => title('safety-devices', 'safety-devices-title'),
    HostPricingControl: () => title('accounts', 'pricing-control'),
    HomeDeliveryScreen: () => title('accounts', 'delivery-settings'),
    HDDetailsScreen: () => title('accounts', 'delivery-settings'),
    CarSettingsScreen: () => ({ ...lightHeader, ...title('accounts', 'car-settings') }),
    FastagSettingsScreen: () => ({ ...lightHeader, title: '' }),
    FuelSettingsScreen: () => ({ ...lightHeader, title: '' }),
    HostOffersSummary: () => ({ ...lightHeader, title: 'Create Offers' }),
    OfferStoriesScreen: () => ({ ...lightHeader, title: '' }),
    CreateOffersScreen: () => ({ ...lightHeader, ...title('accounts', 'create-offers') }),
    ListingControlScreen: () => title('accounts', 'listing-control'),
    CarRatingsScreen: () => title('stacks', 'car-rating'),
  },
});

/**
 * Capitals are made after translation, so the tables can keep normal spelling. The result carries
 * nothing but the title: other header options passed in would be dropped, so spread those in
 * afterwards.
 */
const inCapitals = (text: { title: string }) => ({ title: text.title.toUpperCase() });

/**
 * The three analytics pages are titled in capitals, while the screens shared with other stacks
 * keep their titles as translated.
 */
export const AnalyticsStack = createStack('AnalyticsStack', {
  headers: {
    PerformanceDashboardScreen: () =>
      inCapitals(title('analytics-dashboard', 'performance-dashboard')),
    EarningAnalyticsScreen: () => inCapitals(title('analytics-dashboard', 'earning-analytics')),
    RatingAnalyticScreen: () => inCapitals(title('analytics-dashboard', 'rating-analytics')),
    HostPricingControl: () => title('accounts', 'pricing-control'),
    CarRatingsScreen: () => title('stacks', 'car-rating'),
    AccountDetailsScreen: () => title('stacks', 'account-details'),
  },
});
