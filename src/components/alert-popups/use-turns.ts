import { useEffect, useState } from 'react';

import { leavingTime } from '@/components/reveal/types';

/**
 * Gives what is to be shown, one after the other: what was shown goes its way out before the next one
 * comes. `isLeaving` is true meanwhile. What can't begin yet waits; what has begun stays.
 */
export function useTurns<Item extends { key: string }>(next: Item | undefined, canBegin: boolean) {
  const [shown, setShown] = useState<Item>();
  const isLeaving = Boolean(shown) && shown?.key !== next?.key;
  if (!shown && next && canBegin) setShown(next);

  useEffect(() => {
    if (!isLeaving) return;
    const gone = setTimeout(() => setShown(undefined), leavingTime);
    return () => clearTimeout(gone);
  }, [isLeaving]);

  return { shown: shown && !isLeaving ? next : shown, isLeaving };
}
