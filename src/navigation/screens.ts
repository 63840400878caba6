/*
 * Gives every mounted route that is not a navigator its component. Built screens are loaded lazily
 * through `import()`, except `TempRedirectScreen`, which is imported directly; the names in
 * `comingScreens` share one placeholder. Both groups are merged into `screens`, and the types make
 * sure that no route falls between them.
 */
import type { ComponentType } from 'react';

import { TempRedirectScreen } from '@/screens/common/temp-redirect-screen';

import { ComingScreen } from './coming-screen';
import { comingScreens } from './coming-screens';
import { lazyScreen, preload } from './lazy-screen';
import type { MountedRoute, NavigatorName } from './routes/mounts';

type ScreenName = Exclude<MountedRoute, NavigatorName>;
/**
 * Taking a name out of `comingScreens` moves it into this type, and `builtScreens` then fails to
 * compile until it has a component for that name. A name in both places is a type error too.
 */
type BuiltScreen = Exclude<ScreenName, (typeof comingScreens)[number]>;

/**
 * These loaders are named because they are used more than once: `home` and `landing` by their
 * screen and by the preloading, the other two by several screens of one module. A module that was
 * already imported is not loaded again.
 */
const home = () => import('@/screens/home/home-screen');
const landing = () => import('@/screens/onboarding/landing/landing-screen');
const onboarding = () => import('@/screens/onboarding/onboarding-screens');
const signIn = () => import('@/screens/sign-in/sign-in-screens');

/** The first-car wizard: each of its routes begins at its own step. */
const FirstCarScreen = lazyScreen(
  () => import('@/screens/first-car/first-car-screen'),
  'FirstCarScreen',
);

/** Most starts end at one of two screens, whose code can come while the app gets ready. */
export const preloadFirstScreen = (isLoggedIn: boolean) => preload(isLoggedIn ? home : landing);

/** The component of every route that is not a navigator, wherever it is mounted. */
const builtScreens: Record<BuiltScreen, ComponentType> = {
  CustomWebView: lazyScreen(() => import('@/screens/web-view/custom-web-view'), 'CustomWebView'),
  CustomGoogleForm: lazyScreen(() => import('@/screens/shell/google-form'), 'CustomGoogleForm'),
  FreshChat: lazyScreen(() => import('@/screens/support-chat/support-chat-screen'), 'Freshchat'),
  HomeScreen: lazyScreen(home, 'HomeScreen'),
  NavigateToCarScreen: lazyScreen(
    () => import('@/screens/shell/navigate-to-car-screen'),
    'NavigateToCarScreen',
  ),
  OnboardingCarouselScreen: lazyScreen(onboarding, 'CarouselScreen'),
  EditLocation: lazyScreen(onboarding, 'EditLocationScreen'),
  OnboardingDetails: lazyScreen(onboarding, 'DetailsScreen'),
  OnboardingInit: lazyScreen(onboarding, 'QuestionnaireScreen'),
  OnboardingLanding: lazyScreen(landing, 'LandingScreen'),
  TempRedirectScreen,
  NewLoginScreen: lazyScreen(signIn, 'LoginScreen'),
  LoginScreenAB: lazyScreen(signIn, 'PhoneLoginScreen'),
  RequestOtpScreen: lazyScreen(signIn, 'OtpScreen'),
  RequestOtpScreenNew: lazyScreen(signIn, 'OtpBoxesScreen'),
  PersonalDetails: lazyScreen(signIn, 'PersonalDetailsScreen'),
  RequestNumberScreen: lazyScreen(signIn, 'NumberScreen'),
  RequestEmailScreen: lazyScreen(signIn, 'EmailScreen'),
  RequestPasswordScreen: lazyScreen(signIn, 'PasswordScreen'),
  ChangePasswordScreen: lazyScreen(signIn, 'NewPasswordScreen'),
  ChangeNumberScreen: lazyScreen(signIn, 'NewNumberScreen'),
  ChangeNumberRequestOtpScreen: lazyScreen(signIn, 'NewNumberOtpScreen'),
  SocialLoginScreen: lazyScreen(signIn, 'SocialLoginScreen'),
  AddCarDetails: FirstCarScreen,
  AddCarLicense: FirstCarScreen,
  AddCarForm2: FirstCarScreen,
  AddPhoneDetails: FirstCarScreen,
};

/**
 * The cast is needed since `Object.fromEntries` loses the exact names, so a gap would go unnoticed
 * here; the check for completeness is the type of `builtScreens`.
 */
export const screens = {
  ...builtScreens,
  ...Object.fromEntries(comingScreens.map((name) => [name, ComingScreen])),
} as Record<ScreenName, ComponentType>;
