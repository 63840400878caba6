/*
 * Sends off the requests of a start without awaiting them, so the function returns at once and can
 * run as an effect. Only the check of the running update waits, for that update to be known.
 */
import { appActions } from '@/core/app/app-actions';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { AppDispatch } from '@/core/store/store';
import { getRandomString } from '@/core/utils/random-string';
import { crashLog } from '@/platform/crash-log';
import { updates } from '@/platform/updates';

/** What every start asks for, whoever is signed in. Nobody waits for any of it. */
export function startUp(dispatch: AppDispatch) {
  void keyValueStore.set('SESSION_ID', getRandomString());
  dispatch(appActions.fetchOnboardingCarouselData());
  dispatch(appActions.fetchPhoneLocales());
  void dispatch(appActions.checkForceUpdate());
  void updates.running().then((running) => {
    // Without a running update there is no label to check or log.
    if (!running) return;
    const { appVersion, label } = running;
    dispatch(appActions.checkAppVersion({ cpVersion: appVersion, cpLabel: label }));
    crashLog.log(`codepush version = ${label}`);
  });
}
