import { useIsFocused } from '@react-navigation/native';
import { useState, useSyncExternalStore } from 'react';

import { HomepageAlerts } from '@/components/alert-popups/homepage-alerts';
import { Nudges } from '@/components/nudges/nudges';
import { SupportNumberAlert } from '@/components/support-number/support-number-alert';
import type { NudgePayload } from '@/core/home/card-types';
import { alertPopup, carPart } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';

import { usePendingFeedback } from './use-pending-feedback';

/** The home screens that are there: in the tabs, and beside them. */
const homes: object[] = [];
const listeners = new Set<() => void>();

/** Whether this is the first home screen: what stays over other screens is shown by that one alone. */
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

const selectNudges = carPart('nudges');

/** What asks for the host's attention, one after the other: popups, then a nudge, then a feedback. */
export function HomeOverlays({ isRefreshing }: { isRefreshing: boolean }) {
  const isFocused = useIsFocused();
  const isMainHome = useIsMainHome();
  const hasPopup = useAppSelector(
    (state) => state.Home.showSupportNumberPopup || Boolean(alertPopup(state)),
  );
  const nudges = useAppSelector(selectNudges).data?.payload;
  const [leftNudges, setLeftNudges] = useState<NudgePayload>();

  const isNext = !isRefreshing && !hasPopup;
  usePendingFeedback(isNext && (!nudges?.popups.length || leftNudges === nudges));
  return (
    <>
      <HomepageAlerts isTheirTurn={!isRefreshing} isMainHome={isMainHome} />
      {isMainHome && <SupportNumberAlert />}
      <Nudges
        nudgesData={nudges}
        returnType="popup"
        screenName="HomeScreen"
        isTheirTurn={isNext && isFocused}
        onPopupLeft={() => setLeftNudges(nudges)}
      />
    </>
  );
}
