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
 * opens the screen that is named here, or their stack's first one. The type check names a route that
 * is missing here.
 */
const needing: Record<Needing, true | RouteName> = {
  ChangeNumberRequestOtpScreen: 'NewLoginScreen',
  ChangeNumberScreen: 'NewLoginScreen',
  ChangePasswordScreen: 'RequestEmailScreen',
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
  LockScreen: true,
  NpsFeedback: true,
  OnboardingDetails: true,
  PaymentScreen: true,
  PersonalDetails: 'LoginScreenAB',
  RequestOtpScreen: 'NewLoginScreen',
  RequestOtpScreenNew: 'LoginScreenAB',
  RequestPasswordScreen: 'RequestEmailScreen',
  TempRedirectScreen: true,
};

export const needsParams = (name: RouteName) => name in needing;

/** Where a reload leads from a screen that needs parameters; nothing for its stack's first one. */
export function reloadsTo(name: RouteName): RouteName | undefined {
  const other = needing[name as Needing];
  return other === true ? undefined : other;
}
