import { type ComponentType, useEffect } from 'react';

import { setup } from '@/core/analytics/analytics';
import { tenantSettings } from '@/core/config/tenant-settings';
import { followReleases } from '@/core/updates/follow-releases';

/** Starts analytics, and keeps the app's code up to date in every edition but the debug ones. */
export function withCodePush(Component: ComponentType) {
  return function InitComponent() {
    useEffect(() => void setup(), []);
    useEffect(() => (tenantSettings.isDebug ? undefined : followReleases()), []);
    return <Component />;
  };
}
