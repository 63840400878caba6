import { useState, useSyncExternalStore } from 'react';

import { HomepageAlerts } from '@/components/alert-popups/homepage-alerts';
import { Nudges } from '@/components/nudges/nudges';
import { SupportNumberAlert } from '@/components/support-number/support-number-alert';

import type { useAttention } from './use-attention';

/** The home screens that are there: in the tabs, and beside them. */
const homes: object[] = [];
const listeners = new Set<() => void>();

/** Whether this is the first home screen: what shows over other screens too is that one's. */
function useIsMainHome(): boolean {
  const [self] = useState(() => ({}));
  const [subscribe] = useState(() => (listener: () => void) => {
    homes.push(self);
    listeners.add(listener);
    return () => {
      homes.splice(homes.indexOf(self), 1);
      listeners.delete(listener);
      listeners.forEach((other) => other());
    };
  });
  return useSyncExternalStore(subscribe, () => homes[0] === self);
}

type Props = ReturnType<typeof useAttention>;

/** What lies over the home screen. */
export function HomeOverlays({ whose, nudges, leaveNudges }: Props) {
  const isMainHome = useIsMainHome();
  return (
    <>
      <HomepageAlerts isTheirTurn={whose === 'popups'} isMainHome={isMainHome} />
      {isMainHome && <SupportNumberAlert />}
      <Nudges
        nudgesData={nudges}
        returnType="popup"
        screenName="HomeScreen"
        isTheirTurn={whose === 'nudge'}
        onPopupLeft={leaveNudges}
      />
    </>
  );
}
