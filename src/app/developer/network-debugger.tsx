import { lazy, Suspense } from 'react';

import { tenantSettings } from '@/core/config/tenant-settings';

const DebugBar = lazy(() => import('./debug-bar'));

/** The tools of a debug edition; nothing in any other. */
export function NetworkDebugger() {
  if (!tenantSettings.isDebug) return null;
  return (
    <Suspense>
      <DebugBar />
    </Suspense>
  );
}
