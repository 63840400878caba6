import { useAppSelector } from '@/core/store/hooks';

/** The screen on which a phone number signs in: which of the two is the server's experiment. */
export const useLoginRoute = () =>
  useAppSelector(({ App }) => (App.ab_test.car_onboarding ? 'LoginScreenAB' : 'NewLoginScreen'));
