import type { RouteName, RouteParams } from '../routes/params';

type Needing = {
  [Name in keyof RouteParams]: undefined extends RouteParams[Name]
    ? never
    : Record<never, never> extends RouteParams[Name]
      ? never
      : Name;
}[keyof RouteParams];

/**
 * Screens that are nothing without what they were opened with. Where no link can hold that, a reload
 * opens their stack's first screen. The type check names a route that is missing here.
 */
const needing: Record<Needing, true> = {
  ChangeNumberRequestOtpScreen: true,
  CustomGoogleForm: true,
  CustomWebView: true,
  EditListingScreen: true,
  EditLocation: true,
  Feedback: true,
  FileViewerScreen: true,
  GroupChannel: true,
  HomeBookingDetailsScreen: true,
  InvoiceDetails: true,
  InvoicePdfScreen: true,
  ListingBookingsScreen: true,
  ListingDowntimeScreen: true,
  ListingItemStack: true,
  ListingTimelineScreen: true,
  NpsFeedback: true,
  OnboardingDetails: true,
  PaymentScreen: true,
  RequestOtpScreen: true,
  RequestOtpScreenNew: true,
  TempRedirectScreen: true,
};

export const needsParams = (name: RouteName) => name in needing;
