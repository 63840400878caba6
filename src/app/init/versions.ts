import { settings } from '@/core/config/settings';
import { tenantSettings } from '@/core/config/tenant-settings';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { appStore } from '@/platform/app-store';
import { crashLog } from '@/platform/crash-log';
import { device } from '@/platform/device';
import { translate } from '@/translations/translate';

/** The store names this version for a listing that is no newer release. */
const NO_RELEASE = '6.02';

/** Compares part by part as numbers: 6.10 is newer than 6.9. */
function isNewer(version: string, than: string): boolean {
  const [parts, others] = [version, than].map((text) => text.split('.').map(Number));
  const length = Math.max(parts.length, others.length);
  for (let i = 0; i < length; i += 1) {
    const difference = (parts[i] || 0) - (others[i] || 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}

function offerUpdate(isForced: boolean) {
  const { storePageIos, storePageAndroid } = settings;
  const page = device.platform === 'ios' ? storePageIos : storePageAndroid;
  const update = { text: translate('app-update', 'update'), onPress: () => void app.open(page) };
  const later = { text: translate('app-update', 'later') };
  alerts.show({
    title: translate('app-update', 'new-update-title'),
    message: translate('app-update', isForced ? 'force-update-message' : 'update-message'),
    buttons: isForced ? [update] : [update, later],
    dismissable: !isForced,
  });
}

async function checkIfNewVersionIsAvailable() {
  try {
    const latest = await appStore.latestVersion();
    if (latest !== NO_RELEASE && isNewer(latest, device.appVersion)) offerUpdate(false);
  } catch (failure) {
    crashLog.log(`checkIfNewVersionIsAvailable:: error = ${failure}`);
  }
}

/** Tells a host whose app the server no longer supports to update it, and offers it to others. */
export function checkVersion(minimumSupportedVersion: string) {
  if (!minimumSupportedVersion) return;
  if (isNewer(minimumSupportedVersion, device.appVersion)) offerUpdate(true);
  else if (!tenantSettings.isDebug) void checkIfNewVersionIsAvailable();
}
