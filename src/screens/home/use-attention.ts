import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { leavingTime } from '@/components/reveal/types';
import { useHasOpenSheet } from '@/components/sheet/open-sheets';
import type { NudgePayload } from '@/core/home/card-types';
import { showNextFeedback } from '@/core/home/home-actions';
import { alertPopup, carPart, pendingFeedback } from '@/core/home/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

const selectNudges = carPart('nudges');

/**
 * Lets one thing at a time ask for the host's attention: the server's popups, then its nudge, then what
 * he hasn't given his opinion on. Those forms open one by one, each when he is back home.
 */
export function useAttention(isTaken: boolean) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const hasPopup = useAppSelector(
    (state) => state.Home.showSupportNumberPopup || Boolean(alertPopup(state)),
  );
  const nudges = useAppSelector(selectNudges).data?.payload;
  const [leftNudges, setLeftNudges] = useState<NudgePayload>();
  const feedback = useAppSelector(pendingFeedback);
  const hasOpenSheet = useHasOpenSheet();
  const [hasOpened, setOpened] = useState(false);
  if (!isFocused && hasOpened) setOpened(false);

  const turn = () => {
    if (isTaken) return 'nobody';
    if (hasPopup) return 'popups';
    if (!isFocused || hasOpened) return 'nobody';
    // a nudge comes back with every refresh: once the host has left one, the forms go first
    const hasNudge = nudges?.popups.length && leftNudges !== nudges;
    if (hasNudge && !(feedback && leftNudges)) return 'nudge';
    if (!feedback) return 'survey';
    // he may have opened the list of his cars meanwhile
    return hasOpenSheet ? 'nobody' : 'feedback';
  };
  const whose = turn();

  const open = useEffectEvent(() => {
    if (!feedback) return;
    setOpened(true);
    const { touch_point: touchPoint, source_id } = feedback;
    navigate('Feedback', { touchPoint, source_id, fromHomepage: true });
    dispatch(showNextFeedback());
  });
  useEffect(() => {
    if (whose !== 'feedback') return;
    // what was there before is still on its way out
    const timer = setTimeout(() => open(), leavingTime);
    return () => clearTimeout(timer);
  }, [whose]);

  return { whose, nudges, leaveNudges: () => setLeftNudges(nudges) };
}
