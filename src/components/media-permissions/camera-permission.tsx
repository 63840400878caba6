import { useEffect, useState } from 'react';

import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';
import { translate } from '@/translations/translate';

import { SettingsButton } from './settings-button';
import { usePermissionRequest } from './use-permission-request';

/** Asks for the camera, and offers the settings when the host has refused it. */
export function CameraPermission({ showEnableCamera = true }: { showEnableCamera?: boolean }) {
  const answer = usePermissionRequest('camera');
  if (!showEnableCamera || !answer || answer === 'granted') return null;
  return <SettingsButton title={translate('common', 'enable-camera-access')} />;
}

/** Whether the camera may be used, without asking for it; empty until the phone has answered. */
export function useCheckCameraPermission(): [Uppercase<PermissionAnswer> | ''] {
  const [answer, setAnswer] = useState<PermissionAnswer | ''>('');
  useEffect(() => {
    permissions.check('camera').then(setAnswer, () => setAnswer('unavailable'));
  }, []);
  return [answer.toUpperCase() as Uppercase<PermissionAnswer> | ''];
}
