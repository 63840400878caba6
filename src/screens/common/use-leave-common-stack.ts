import { StackActions, useNavigation } from '@react-navigation/native';

import { useAuth } from '@/core/session/auth-context';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Goes to the app, or to the sign-in for a visitor, where they were left; nothing of the common stack
 * stays behind them.
 */
export function useLeaveCommonStack() {
  const root = useNavigation().getParent();
  const { isLoggedIn } = useAuth().state;
  const { host_onboarding } = useAppSelector(({ App }) => App.ab_test);
  return () => {
    if (isLoggedIn) root?.dispatch(StackActions.popTo('AppStack'));
    else if (!host_onboarding) root?.dispatch(StackActions.popTo('AuthStack'));
    else root?.dispatch(StackActions.popTo('NewOnboardingStack', { screen: 'AuthStack' }));
  };
}
