/*
 * Keeps a small JSON object of overrides in the key-value store and copies it over the shared env
 * object. At the start the stored overrides are applied first and the menu items added after.
 * Pressing an item changes env, writes the merged overrides and restarts the app, in that order.
 * Failures are only logged, so they don't reach the caller.
 */
import { template } from '@/core/api/text';
import { env, type DeveloperOverride } from '@/core/config/env';
import { settings } from '@/core/config/settings';
import { keyValueStore } from '@/core/storage/key-value-store';
import { app } from '@/platform/app';
import { developerMenu } from '@/platform/developer-menu';

const ENV_OBJ = 'ENV_OBJ';
const QA_ENVIRONMENTS = [1, 2, 3, 4, 5, 6, 7, 8];

const stored = async (): Promise<DeveloperOverride> =>
  JSON.parse((await keyValueStore.get(ENV_OBJ)) || '{}');

/** The choice holds from the next start on, so the app starts again at once. */
async function saveAndRestart(change: DeveloperOverride) {
  try {
    Object.assign(env, change);
    // Merges into what is stored, not into env, so only chosen values are written. With
    // hideEventNotifications stored, switching to QA3 adds the two hosts and keeps the flag.
    await keyValueStore.set(ENV_OBJ, JSON.stringify({ ...(await stored()), ...change }));
    await app.restart();
  } catch (failure) {
    console.debug(failure);
  }
}

const hosts = (vlApiHost: string, serviceApiHost: string) => ({
  VL_API_HOST: vlApiHost,
  SERVICE_API_HOST: serviceApiHost,
});

/** Loads what was chosen earlier and offers the choices. */
export async function startDeveloperMenu() {
  try {
    Object.assign(env, await stored());
    developerMenu.add('Toggle Event Notifications', () =>
      saveAndRestart({ hideEventNotifications: !env.hideEventNotifications }),
    );
    developerMenu.add('Switch to Prod', () =>
      saveAndRestart(hosts(settings.vlApiHost, settings.serviceApiHost)),
    );
    for (const n of QA_ENVIRONMENTS) {
      const { qaVlApiHost, qaServiceApiHost } = settings;
      developerMenu.add(`Switch to QA${n}`, () =>
        saveAndRestart(hosts(template(qaVlApiHost, { n }), template(qaServiceApiHost, { n }))),
      );
    }
  } catch (failure) {
    console.debug(failure);
  }
}
