import { useRef } from 'react';

import { track } from '@/core/analytics/analytics';
import { tenantSettings } from '@/core/config/tenant-settings';
import { keyValueStore } from '@/core/storage/key-value-store';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { device } from '@/platform/device';

/** From this version on Android asks its user before an app may open its own web links. */
const ASKS_FROM = 31;

/** One "1" for each time that the alert has been shown. */
const SHOWN = 'APP_LINK_ALERT_SHOWN';
const ENOUGH = '111';

const report = (what: string) => track('link_clicked', { activity: `app_link_alert_${what}` });

/** Tells the host how the system lets the app open its own links: three times in all. */
export function useWebLinksAlert() {
  const isShown = useRef(false);

  return async () => {
    const address = tenantSettings.prefixes.find((prefix) => prefix.startsWith('https:'));
    if (isShown.current || !address || device.apiLevel < ASKS_FROM) return;
    const { host, origin } = new URL(address);
    if (await app.canOpen(origin)) return;
    const shown = (await keyValueStore.get(SHOWN)) ?? '';
    if (isShown.current || shown.includes(ENOUGH)) return;

    isShown.current = true;
    report('shown');
    await keyValueStore.set(SHOWN, `${shown}1`);
    alerts.show({
      title: 'Allow Web Links',
      message: [
        'Follow below steps to allow web links to open app:',
        ' 1. Click on Add link',
        ` 2. Select '${host}' and click on Add`,
      ].join('\n'),
      buttons: [
        { text: 'Cancel', style: 'cancel', onPress: () => void report('cancel') },
        {
          text: 'Go To Settings',
          onPress() {
            report('opted');
            void app.startAndroidSettings(
              'android.settings.APP_OPEN_BY_DEFAULT_SETTINGS',
              `package:${device.bundleId}`,
            );
          },
        },
      ],
    });
  };
}
