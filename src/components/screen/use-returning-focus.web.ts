import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect } from 'react';
import type { View } from 'react-native';

/** Whoever comes back to a screen with the keyboard goes on where he left it, not at the page's top. */
export function useReturningFocus(screen: RefObject<View | null>) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    // a field that asks for the focus has it by now
    let last = element.querySelector<HTMLElement>(':focus');
    const remember = ({ target }: FocusEvent) => (last = target as HTMLElement);
    element.addEventListener('focusin', remember);
    const stop = navigation?.addListener('focus', () => {
      // a pressed tab keeps the focus; a screen that has gone has taken it along
      if (document.activeElement === document.body) last?.focus({ preventScroll: true });
    });
    return () => {
      element.removeEventListener('focusin', remember);
      stop?.();
    };
  }, [navigation, screen]);
}
