/*
 * Wraps the browser's geolocation in a promise that resolves on failure too.
 */
import type { Location, PositionFailure } from './types';

export const location: Location = {
  position: ({ highAccuracy, timeLimit }) =>
    new Promise((resolve) => {
      // absent where the page may not ask at all
      if (!navigator.geolocation) return resolve({ failure: 2 });
      // The browser's error codes 1, 2 and 3 have the meanings of PositionFailure, so they are
      // passed on unchanged.
      return navigator.geolocation.getCurrentPosition(
        ({ coords }) =>
          resolve({ found: { latitude: coords.latitude, longitude: coords.longitude } }),
        ({ code }) => resolve({ failure: code as PositionFailure }),
        { enableHighAccuracy: highAccuracy, timeout: timeLimit },
      );
    }),
  switchOn: async () => true,
};
