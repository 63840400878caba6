import type { PropsWithChildren } from 'react';

import { tenantSettings } from '@/core/config/tenant-settings';
import { lazyScreen } from '@/navigation/lazy-screen';

const DebugBar = lazyScreen(() => import('./debug-bar'), 'DebugBar');

/** Puts the tools of a debug edition above the app; nothing in any other. */
export const NetworkDebugger = ({ children }: PropsWithChildren) =>
  tenantSettings.isDebug ? <DebugBar>{children}</DebugBar> : children;
