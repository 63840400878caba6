import { useEffect, useRef, useState } from 'react';

import { tell } from '@/core/alerts/tell';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

/**
 * For whatever a screen sends: one piece of work at a time, so that a second press does nothing, and
 * the phone's back button waits, too. Work deals with the failures that it expects.
 */
export function useBusy() {
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

  useEffect(() => {
    if (isBusy) return app.onHardwareBack(() => true);
  }, [isBusy]);

  const run = async (work: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    try {
      await work();
    } catch {
      tell(translate('common', 'oops'), translate('common', 'something-went-wrong'));
    }
    isRunning.current = false;
    setIsBusy(false);
  };
  return [isBusy, run] as const;
}
