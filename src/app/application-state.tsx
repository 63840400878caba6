import { useEffect } from 'react';

import { track } from '@/core/analytics/analytics';
import { app } from '@/platform/app';

/** Reports whenever the host leaves the app or comes back. */
export function ApplicationState() {
  useEffect(
    () =>
      app.onStateChange((state) => void track('link_clicked', { activity: `app_state_${state}` })),
    [],
  );
  return null;
}
