/*
 * Tells from the tenant's settings whether the newer screens are on for the user's country; no
 * country counts as India, and a missing setting as off.
 */
import { ownershipConfig } from '@/core/config/tenant-settings';
import type { RootState } from '@/core/store/store';

// until the home slice is there
export const homeConfig = (state: RootState) => (state as any).Home?.configInfo ?? {};

export const showsNewScreen = (state: RootState): boolean =>
  ownershipConfig.whiteboard?.showNewScreen?.[
    state.UserLocale.userSelectedLocale.country ?? 'India'
  ] ?? false;
