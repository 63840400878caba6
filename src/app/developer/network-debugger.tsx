import { tenantSettings } from '@/core/config/tenant-settings';
import { lazyScreen } from '@/navigation/lazy-screen';

const DebugBar = lazyScreen(() => import('./debug-bar'), 'DebugBar');

/** The tools of a debug edition; nothing in any other. */
export const NetworkDebugger = () => (tenantSettings.isDebug ? <DebugBar /> : null);
