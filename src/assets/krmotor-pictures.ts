import type { ImageSourcePropType } from 'react-native';

import type { PictureName } from './velmora-pictures';

/** The car maker's own pictures: its logos, and whatever shows the edition's colour. */
export const krmotorPictures: Partial<Record<PictureName, ImageSourcePropType>> = {
  // Logos
  logoWhite: require('./krmotor/logo-white.png'),
  logoBlack: require('./krmotor/logo-black.png'),
  hostLogoWhite: require('./krmotor/logo-white.png'),
  hostLogoDark: require('./krmotor/logo-black.png'),
  hostLogoStacked: require('./krmotor/logo-black.png'),
  logoIconPrimary: require('./krmotor/logo-icon-primary.png'),
  logoIconWhite: require('./krmotor/logo-icon-white.png'),
  appIcon: require('./krmotor/logo-icon-primary.png'),
  // Cars
  bookingCar: require('./krmotor/booking-car.png'),
  loadingCar: require('./krmotor/car.png'),
  // Scenes
  offline: require('./krmotor/offline.png'),
  error: require('./krmotor/error.png'),
  emptyCars: require('./krmotor/empty/cars.png'),
  emptyBookings: require('./krmotor/empty/bookings.png'),
  emptySearch: require('./krmotor/empty/search.png'),
  signIn: require('./krmotor/sign-in.png'),
  signUp: require('./krmotor/sign-up.png'),
  otp: require('./krmotor/ic_otp.png'),
  changePassword: require('./krmotor/ic_change_password.png'),
  homeDelivery: require('./krmotor/home-delivery.png'),
  shareCar: require('./krmotor/share-car.png'),
  calculator: require('./krmotor/calculator.png'),
  celebration: require('./krmotor/celebration.png'),
  thumbsUp: require('./krmotor/icons-thump.png'),
  // Arrows and chevrons
  arrowRightPrimary: require('./krmotor/icons-arrow-right-green.png'),
  chevronUpPrimary: require('./krmotor/icons-chevron-up-primary.png'),
  chevronDownPrimary: require('./krmotor/icons-chevron-down-primary.png'),
  chevronRightPrimary: require('./krmotor/icons-chevron-right-primary.png'),
  // Icons
  phone: require('./krmotor/phone-icon.png'),
  add: require('./krmotor/icons-plus.png'),
  chat: require('./krmotor/icons-chat-green.png'),
  edit: require('./krmotor/listing-location-edit.png'),
  trendUp: require('./krmotor/home/trend-up.png'),
  directions: require('./krmotor/home/directions.png'),
  mapPin: require('./krmotor/pin.png'),
  // Money
  deposit: require('./krmotor/home/deposit.png'),
  incentiveCard: require('./krmotor/home/incentive-card.png'),
  // Home
  deliveryInfo: require('./krmotor/delivery-info.png'),
  forYouCard: require('./krmotor/home/for-you.png'),
  popupItem: require('./krmotor/home/popup-item.png'),
  // Bottom tabs, plain and chosen
  tabHomeSelected: require('./krmotor/bottom-navigation/icons-home-selected.png'),
  tabListingsSelected: require('./krmotor/bottom-navigation/icons-calendar-selected.png'),
  tabInvoices: require('./krmotor/invoice.png'),
  tabInvoicesSelected: require('./krmotor/invoice-selected.png'),
  tabProfileSelected: require('./krmotor/bottom-navigation/icons-profile-selected.png'),
  tabAnalyticsSelected: require('./krmotor/bottom-navigation/icons-analytics-selected.png'),
  tabInboxSelected: require('./krmotor/bottom-navigation/icons-inbox-selected.png'),
  tabCarControlsSelected: require('./krmotor/bottom-navigation/car-control-selected.png'),
  // Onboarding
  landing: require('./krmotor/onboarding/landing.png'),
  onboardingCover: require('./krmotor/onboarding/onboarding-cover-image.png'),
  slideWelcome: require('./krmotor/onboarding/welcome.png'),
  slideMap: require('./krmotor/onboarding/map.png'),
  slideEarnings: require('./krmotor/onboarding/earnings.png'),
  slideFaqs: require('./krmotor/onboarding/safety.png'),
  onboardingFaq: require('./krmotor/onboarding/faq-icon.png'),
  faqCar: require('./krmotor/onboarding/faq-car.png'),
  hostDefault: require('./krmotor/onboarding/host-default.png'),
  earningsTooltip: require('./krmotor/onboarding/tooltip-car-price.png'),
  carSearch: require('./krmotor/onboarding/icon-car-calculator-search.png'),
};
