/*
 * Opens a pending feedback form when the screen has the focus and the caller grants the turn.
 * Opening it moves the store on to the next form, which then waits until the host has left and
 * come back.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { showNextFeedback } from '@/core/home/home-actions';
import { pendingFeedback } from '@/core/home/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

/** Opens what the host hasn't given his opinion on yet: one form each time that he is back home. */
export function usePendingFeedback(isItsTurn: boolean) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isFocused = useIsFocused();
  const feedback = useAppSelector(pendingFeedback);
  // A ref, because nothing drawn depends on it. It holds back a second form when the turn is lost
  // and regained during one visit.
  const hasOpened = useRef(false);

  // An effect event sees the latest feedback without being a dependency, so the arrival of the
  // next form doesn't by itself run the effect again.
  const open = useEffectEvent(() => {
    if (!feedback || hasOpened.current) return;
    hasOpened.current = true;
    const { touch_point: touchPoint, source_id } = feedback;
    navigate('Feedback', { touchPoint, source_id, fromHomepage: true });
    dispatch(showNextFeedback());
  });
  const isDue = isFocused && isItsTurn && Boolean(feedback);
  useEffect(() => {
    if (isDue) open();
  }, [isDue]);
  // Losing the focus, for instance to the form just opened, clears the mark for the next visit.
  useEffect(() => {
    if (!isFocused) hasOpened.current = false;
  }, [isFocused]);
}
