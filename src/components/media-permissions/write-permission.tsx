import { translate } from '@/translations/translate';

import { SettingsButton } from './settings-button';
import { usePermissionRequest } from './use-permission-request';

/**
 * Asks for leave to write pictures, and offers the settings when the host has refused. Where the
 * system asks nothing, `onPermissionGranted` doesn't run either.
 */
export function WritePermission({ onPermissionGranted }: { onPermissionGranted?: () => void }) {
  const answer = usePermissionRequest('storage', onPermissionGranted);
  if (answer !== 'denied' && answer !== 'blocked') return null;
  return <SettingsButton title={translate('common', 'enable-gallery-access')} />;
}

/** For screens that save or share files: asks, and never shows anything. */
export function SilentWritePermission() {
  usePermissionRequest('storage');
  return null;
}
