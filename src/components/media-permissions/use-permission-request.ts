import { useEffect, useEffectEvent, useState } from 'react';

import { device } from '@/platform/device';
import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';

/** Android has let every app write its own pictures since version 13. */
const needsNoQuestion = (permission: 'camera' | 'storage') =>
  permission === 'storage' &&
  device.platform === 'android' &&
  Number.parseInt(device.osVersion, 10) >= 13;

/**
 * Asks for the permission once when the widget appears, which shows nothing when it is already
 * held. Answers what came back, nothing before; a question that couldn't be put counts as refused.
 */
export function usePermissionRequest(permission: 'camera' | 'storage', onGranted?: () => void) {
  const [answer, setAnswer] = useState<PermissionAnswer>();
  const receive = useEffectEvent((received: PermissionAnswer) => {
    setAnswer(received);
    if (received === 'granted') onGranted?.();
  });

  useEffect(() => {
    if (needsNoQuestion(permission)) return;
    let gone = false;
    permissions
      .request(permission)
      .catch(() => 'denied' as const)
      .then((received) => {
        if (!gone) receive(received);
      });
    return () => {
      gone = true;
    };
  }, [permission]);

  return answer;
}
