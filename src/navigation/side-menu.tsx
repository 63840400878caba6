import { useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

import { DrawerComponent } from '@/components/drawer/drawer';
import { translate } from '@/translations/translate';

import { InReach } from './in-reach';

const useIsOpen = () => useDrawerStatus() === 'open';

/**
 * The content of the side drawer, which takes the keyboard along when it opens. It is drawn from then
 * on: at the start the page behind it comes first.
 */
export function SideMenu() {
  const isOpen = useIsOpen();
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);
  const menu = useRef<View>(null);
  useEffect(() => {
    // it is still on its way into the window, which must not scroll to meet it
    const element = menu.current as unknown as HTMLElement | null;
    if (isOpen) element?.focus({ preventScroll: true });
  }, [isOpen]);
  return (
    <InReach
      reached={isOpen}
      ref={menu}
      role="dialog"
      aria-label={translate('own', 'menu')}
      tabIndex={-1}
    >
      {isDrawn && <DrawerComponent />}
    </InReach>
  );
}

/** A page beside the menu, which covers it while it is open. */
export const BesideMenu = ({ children }: { children: ReactNode }) => (
  <InReach reached={!useIsOpen()}>{children}</InReach>
);
