/*
 * Sets up what a visitor sees before signing in: the landing routes, with the sign-in stack nested
 * among them, all inside one onboarding frame. AuthStack takes its first screen from the session
 * state, while the outer stack starts on the first route that mounts lists for it.
 */
import { useAuth } from '@/core/session/auth-context';
import { OnboardingFrame } from '@/screens/onboarding/frame/onboarding-frame';

import { mounts } from '../routes/mounts';
import {
  backArrow,
  createStack,
  lightHeader,
  noHeader,
  RouteStack,
  type StackSetup,
  webPage,
} from '../stack';

/**
 * Kept outside the component, so that the same setup serves each drawing and only the first route
 * varies.
 */
const signIn: StackSetup<'AuthStack'> = {
  headers: {
    OnboardingCarouselScreen: noHeader,
    NewLoginScreen: noHeader,
    LoginScreenAB: backArrow(),
    RequestOtpScreen: noHeader,
    RequestOtpScreenNew: backArrow(),
    PersonalDetails: backArrow(),
    RequestNumberScreen: noHeader,
    RequestEmailScreen: noHeader,
    ChangePasswordScreen: noHeader,
    RequestPasswordScreen: noHeader,
    ChangeNumberScreen: noHeader,
    SocialLoginScreen: noHeader,
    ChangeNumberRequestOtpScreen: noHeader,
    OnboardingDetails: noHeader,
    AddCarDetails: noHeader,
    AddCarLicense: noHeader,
    AddCarForm2: noHeader,
    Congratulations: noHeader,
    AddPhoneDetails: noHeader,
    EditLocation: () => ({ ...lightHeader, title: 'Sharing Location' }),
    CustomWebView: webPage,
  },
  // one wizard behind four routes, each beginning at its own step
  initialParams: {
    AddCarDetails: { initialIndex: 0 },
    AddCarLicense: { initialIndex: 0, isExperiment: true },
    AddCarForm2: { initialIndex: 1, isExperiment: true },
    AddPhoneDetails: { initialIndex: 2, isExperiment: true },
    Congratulations: {
      res: { message: 'Thank you for adding your car!', status: 1 },
      isExperiment: true,
    },
  },
  drawnWhileOpen: ['CustomWebView'],
};

export function AuthStack() {
  // The name is typed more loosely than the routes here, so it is looked up in the list. A name
  // that AuthStack does not mount gives undefined, and the navigator then opens its first route.
  const { initRouteName } = useAuth().state;
  const first = mounts.AuthStack.find((route) => route === initRouteName);
  return <RouteStack name="AuthStack" setup={signIn} initialRouteName={first} />;
}

const VisitorRoutes = createStack('NewOnboardingStack', {
  headers: {
    OnboardingLanding: noHeader,
    OnboardingInit: noHeader,
    AuthStack: noHeader,
    CustomWebView: webPage,
  },
  inner: { AuthStack },
  drawnWhileOpen: ['CustomWebView'],
});

/**
 * The frame stands around the navigator, so it stays in place while the routes inside it change.
 */
export const NewOnboardingStack = () => (
  <OnboardingFrame>
    <VisitorRoutes />
  </OnboardingFrame>
);
