/*
 * Finds the position with expo-location and turns each failure into a number, so position resolves
 * and doesn't reject. The time limit runs against the lookup; the first to finish settles the
 * promise and the other has no effect.
 */
import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { Platform } from 'react-native';

import type { Location, PositionAnswer } from './types';

async function currentPosition(highAccuracy: boolean): Promise<PositionAnswer> {
  // This checks without asking. Permission comes before the services, so when both are missing the
  // answer is 1.
  const { granted } = await getForegroundPermissionsAsync();
  if (!granted) return { failure: 1 };
  if (!(await hasServicesEnabledAsync())) return { failure: 2 };
  const { coords } = await getCurrentPositionAsync({
    accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced,
    // a question of the system's would use up the time limit
    mayShowUserSettingsDialog: false,
  });
  return { found: { latitude: coords.latitude, longitude: coords.longitude } };
}

export const location: Location = {
  position({ highAccuracy, timeLimit }) {
    return new Promise((resolve) => {
      // The limit covers the two checks as well as the position itself.
      const timer = setTimeout(() => resolve({ failure: 3 }), timeLimit);
      currentPosition(highAccuracy)
        .catch((): PositionAnswer => ({ failure: 2 }))
        .then((answer) => {
          clearTimeout(timer);
          resolve(answer);
        });
    });
  },

  async switchOn() {
    if (await hasServicesEnabledAsync()) return true;
    if (Platform.OS !== 'android') return false;
    // Android shows its own question here; a refusal rejects and becomes false.
    return enableNetworkProviderAsync().then(
      () => true,
      () => false,
    );
  },
};
