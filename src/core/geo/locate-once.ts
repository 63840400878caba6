import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { device } from '@/platform/device';
import { location } from '@/platform/location';
import type { Coordinates, PositionFailure } from '@/platform/location/types';
import { permissions } from '@/platform/permissions';
import { translate } from '@/translations/translate';

interface LocateOptions {
  /** Whether the host is asked for the permission first. A position is tried whatever the answer. */
  askPermission?: boolean;
  /** Hears of every try that failed, also of the one that is repeated with low accuracy. */
  onFailure?: (failure: PositionFailure) => void;
  /** The failures after which an alert leads to the settings: only 2, unavailable, when not told. */
  alertOn?: PositionFailure[];
  /** The alert's text; the usual one asks to switch location on in order to continue. */
  message?: string;
  /** Gives the alert a second button, "Cancel". */
  onCancel?: () => void;
  /** Whether a press beside the alert closes it; it does when not told. */
  dismissable?: boolean;
}

const TIME_LIMIT = 2000;

function showSettingsAlert(failure: PositionFailure, options: LocateOptions) {
  const { message, onCancel, dismissable } = options;
  const usual =
    device.platform === 'ios'
      ? 'Turn On Location in order to continue'
      : 'Turn on Location in settings to continue';
  // a refused permission is changed on the app's own page
  const openSettings = () => void (failure === 1 ? app.openSettings() : app.openLocationSettings());
  alerts.show({
    title: 'Error',
    message: message ?? usual,
    dismissable,
    buttons: [
      { text: translate('common', 'ok'), onPress: openSettings },
      ...(onCancel ? [{ text: translate('common', 'cancel'), onPress: onCancel }] : []),
    ],
  });
}

/**
 * Where the device is, or nothing. When a precise position takes too long, one more try with low
 * accuracy often succeeds, indoors above all.
 */
export async function locateOnce(options: LocateOptions = {}): Promise<Coordinates | undefined> {
  const { askPermission = true, onFailure, alertOn = [2] } = options;
  if (askPermission) await permissions.request('location').catch(() => {});

  const locate = async (highAccuracy: boolean): Promise<Coordinates | undefined> => {
    const answer = await location.position({ highAccuracy, timeLimit: TIME_LIMIT });
    if ('found' in answer) return answer.found;
    onFailure?.(answer.failure);
    if (answer.failure === 3 && highAccuracy) return locate(false);
    if (alertOn.includes(answer.failure)) showSettingsAlert(answer.failure, options);
    return undefined;
  };
  return locate(true);
}
