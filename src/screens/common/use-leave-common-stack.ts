import { StackActions, useNavigation } from '@react-navigation/native';

/**
 * Goes back to the host's own stack, which is the root's first route, or to the sign-in for a visitor.
 * Nothing of the common stack stays behind.
 */
export function useLeaveCommonStack() {
  const root = useNavigation().getParent();
  return () => {
    const stack = root?.getState().routeNames[0];
    const inside = stack === 'NewOnboardingStack' ? { screen: 'AuthStack' } : undefined;
    if (stack) root.dispatch(StackActions.popTo(stack, inside));
  };
}
