import type { HandedOver } from './hand-over';

/** What a server item, a push or another caller brings along; the screen checks what it reads. */
type Given = Record<string, unknown> | undefined;

/** What the server gave out on the way to a one-time password. */
export interface SignInTokens {
  /** Of an account that isn't signed in yet. */
  authToken?: string;
  /** Of a captcha that has been passed. */
  captchaToken?: string;
}

interface WithTokens {
  tokens: HandedOver<SignInTokens>;
}

interface OtpParams extends WithTokens {
  /** A phone number without its prefix, or an e-mail address. */
  username: string;
  userType: 'phone' | 'email';
  newUser?: boolean;
  /** The code confirms that the account may get another number; it goes by e-mail. */
  isChangeNumberFlow?: boolean;
  /** The host has described his first car before he signs in. */
  isExperiment?: boolean;
}

interface BookingParams {
  bookingId?: number | string;
  carId?: number | string;
  bookingItem?: object;
}

interface CarResult {
  res?: { message: string; status: number; car?: { image_url: string } };
  isFromHome?: boolean;
  isOnboarding?: boolean;
  isExperiment?: boolean;
}

interface CarForm {
  formNo?: number;
  res?: object;
  isMulticar?: boolean;
  initialIndex?: number;
  isOnboarding?: boolean;
  isExperiment?: boolean;
  phoneNumber?: string;
  carLicense?: string;
}

interface NewCarForm {
  flag?: string;
  formNo?: number;
  screenProgressIndex?: number;
  isLicenseFetched?: boolean;
}

export interface WebPage {
  url: string;
  title?: string;
  setCity?: boolean;
  isHeaderVisible?: boolean;
}

/** Where the header's back control leads; the screen before when absent. */
interface From {
  previousScreen?: RouteName | '';
}

/** By the question's page: what the server calls the answer, and its value. */
interface VisitorAnswers {
  p1?: object;
  p2?: object;
}

interface SignedOutRoutes {
  NewOnboardingStack: undefined;
  OnboardingLanding: { data: VisitorAnswers } | undefined;
  OnboardingInit: { answers: VisitorAnswers } | undefined;
  AuthStack: undefined;
  OnboardingCarouselScreen: undefined;
  NewLoginScreen: undefined;
  LoginScreenAB: undefined;
  RequestOtpScreen: OtpParams;
  RequestOtpScreenNew: OtpParams;
  PersonalDetails: { phoneNumber: string; city?: string };
  RequestNumberScreen: undefined;
  RequestEmailScreen: undefined;
  RequestPasswordScreen: { username: string; userType: 'phone' | 'email' | '' };
  ChangePasswordScreen: WithTokens;
  ChangeNumberScreen: WithTokens;
  ChangeNumberRequestOtpScreen: WithTokens & { username: string };
  SocialLoginScreen: undefined;
  OnboardingDetails: {
    type: string;
    screensOrder: string[];
    latitude?: number;
    longitude?: number;
  };
  AddCarLicense: CarForm | undefined;
  AddPhoneDetails: CarForm | undefined;
  EditLocation: {
    /** Gets the place that the host confirms. */
    setLocation: HandedOver<
      (place: { latitude: number; longitude: number; address?: string }) => void
    >;
    city?: string;
    /** Where the map begins. */
    location?: { latitude: number; longitude: number };
    from?: string;
  };
}

interface CarOnboardingRoutes {
  OnboardingStack: undefined;
  NewOnboardingForm: undefined;
  AddCarDetails: CarForm | undefined;
  AddCarInfo: NewCarForm | undefined;
  RCUpload: Given;
  CarDetailsNewForm: NewCarForm | undefined;
  CarDetailsNewForm2: NewCarForm | undefined;
  ThankYouScreen: CarResult | undefined;
  Congratulations: CarResult | undefined;
  AddListingLocationNewNew: Given;
  MulticarStack: Given;
  MulticarDetails: undefined;
  /** One for each page of the form that the server sends. */
  [page: `AddCarForm${number}`]: CarForm | undefined;
  CarRecommendation: undefined;
  AddCarFeaturesStack: Given;
  AddCarFeatures: Given;
  BaselineProfileStack: undefined;
  BaselineProfile: Given;
  BaselineCompletion: Given;
  UploadImagesStack: Given;
  ImagesUploadDetails: Given;
  ExteriorImagesUpload: Given;
  InteriorImagesUpload: Given;
  ExteriorGalleryUpload: Given;
  InteriorGalleryUpload: Given;
  CoverGalleryUpload: Given;
  CoverImagesUpload: Given;
  ImageuploadGuideline: Given;
  ImagesSummary: { carId?: number | string; deeplink?: boolean } | undefined;
}

interface HomeParams {
  /** The host has just added a car: he is led on to share it. */
  action?: 'create_listing';
}

interface HomeRoutes {
  AppStack: undefined;
  AppTabStack: { screen: RouteName; params?: object } | undefined;
  HomeStack: HomeParams | undefined;
  HomeScreen: HomeParams | undefined;
  LockScreen: { action: 'lock' | 'unlock' | undefined };
  HomeBookingDetailsScreen: {
    bookingId: string;
    listingId?: number | string;
    carLicense?: string;
    shouldFetch?: boolean;
  };
  HomeInvoiceDetails: { invoiceDetails?: object; details?: object; shouldFetch?: boolean };
  FreshChat:
    { bookingId?: string; carId?: number | string; isFromBookingDetails?: boolean } | undefined;
  Feedback: {
    touchPoint: string;
    bookingId?: string;
    param2?: string;
    /** What the opinion is about, of a feedback that the dashboard opens by itself. */
    source_id?: number | string;
    fromHomepage?: boolean;
  };
  NpsFeedback: { touchPoint: string; bookingId?: string; param2?: string };
  ChecklistScreen: Given;
  CustomWebView: WebPage;
  /** The bank and the tax-number page under the names that some callers know them by. */
  CustomWebViewBank: undefined;
  CustomWebViewPan: undefined;
  CustomGoogleForm: { url: string };
  NavigateToCarScreen: { carId?: number | string } | undefined;
  CommonStack: undefined;
  TempRedirectScreen: { url: string };
}

interface ListingRoutes {
  ListingStack: Given;
  ListingTab: { listing_id?: number | string; [field: string]: unknown } | undefined;
  ListingScreen: Given;
  ListingCalendarScreen: undefined;
  ListingItemStack: { id: number | string };
  ListingTimelineScreen: { id: number | string };
  ListingBookingsScreen: { id: number | string };
  ListingDowntimeScreen: { id: number | string };
  BookingDetailsScreen: Given;
  ViewImageScreen: Given;
  CreateListingScreen: Given;
  EditListingScreen: { listingId: number | string };
  DateTimeSelectionStack: Given;
  DateTimeSelectionScreen: Given;
  ListingConfirmationScreen: Given;
  ListingLocationStack: Given;
  ListingLocationsDetails: undefined;
  AddListingLocationNew: Given;
  ListingLocationForm: Given;
}

interface BookingRoutes {
  BookingStack: undefined;
  BookingsScreen: undefined;
  NewBookingDetailsScreen: BookingParams;
  GuestDetailsScreen: Given;
  ChecklistImagesScreen: BookingParams;
  SendBirdStack: undefined;
  GroupChannelList: undefined;
  GroupChannel: { channelUrl: string };
  FileViewerScreen: { serializedFileMessage: object; deleteMessage: () => Promise<void> };
}

interface EarningsRoutes {
  InvoiceStack: undefined;
  InvoiceScreen: undefined;
  NewInvoiceScreen: undefined;
  InvoiceIncentivesScreen: undefined;
  InvoiceBookingsScreen: undefined;
  InvoiceDetails: { invoiceDetails: object };
  InvoicePdfScreen: {
    pdfSource: string;
    fileName?: string;
    hideTitle?: boolean;
    showDownload?: boolean;
  };
  PaymentStack: undefined;
  LumapaySelectionScreen: {
    mode?: string;
    amount?: number | string;
    id?: number | string;
  };
  PaymentScreen: { amount: number | string; id: number | string | null; carId: number | string };
}

interface CarRoutes {
  CarControlsStack: undefined;
  CarControls: undefined;
  UploadedImages: undefined;
  SafetyDevicesScreen: undefined;
  FulfilmentSpectrum: { car_id?: number | string } | undefined;
  ShadowBanDetails: { car_id?: number | string } | undefined;
  ShadowBanPolicy: undefined;
  GetAssistanceScreen: undefined;
  HostPricingControl: From | undefined;
  HomeDeliveryScreen: From | undefined;
  HDDetailsScreen: Given;
  CarSettingsScreen: undefined;
  FastagSettingsScreen: undefined;
  FuelSettingsScreen: undefined;
  HostOffersSummary: From | undefined;
  OfferStoriesScreen: Given;
  CreateOffersScreen: Given;
  ListingControlScreen: Given;
  CarRatingsScreen: { carId?: number | string } | undefined;
  AnalyticsStack: Given;
  PerformanceDashboardScreen: Given;
  EarningAnalyticsScreen: Given;
  RatingAnalyticScreen: Given;
}

interface AccountRoutes {
  AccountStack: undefined;
  AccountScreen: undefined;
  SubscriptionsScreen: undefined;
  BankDetailsScreen: undefined;
  AddressesScreen: undefined;
  AccountSettingsScreen: undefined;
  DeleteProfileScreen: undefined;
  DeleteProfileFeedbackScreen: Given;
  DeleteProfileOtpScreen: Given;
  CarSelectionScreenAccount: undefined;
  AccountDetailsScreen: undefined;
  OtpVerificationScreen: Given;
  KnowMoreSupportNumberScreen: Given;
  /** Without a number the host is asked for one. */
  AddSupportNumberScreen: { countryCode?: string; phone?: string } | undefined;
  GuestWelcomeMessage: undefined;
  GuestWelcomeMessageModify: Given;
  GuestWelcomeMessagePreview: Given;
  HostOwnedDamages: ({ page?: string; car_id?: number | string } & From) | undefined;
  DamageSummary: Given;
  InvoiceUpload: Given;
  HowDamagesWorks: Given;
  HostDamagesVendorCatalog: { type?: string } | undefined;
  ReferralStack: Given;
  ReferralScreen: undefined;
  WhatsappReferralScreen: Given;
}

/**
 * Every route with what it takes; a route that several stacks mount takes the same in each. Narrow
 * `Given` when the screen lands.
 */
export interface RouteParams
  extends
    SignedOutRoutes,
    CarOnboardingRoutes,
    HomeRoutes,
    ListingRoutes,
    BookingRoutes,
    EarningsRoutes,
    CarRoutes,
    AccountRoutes {}

export type RouteName = keyof RouteParams;
