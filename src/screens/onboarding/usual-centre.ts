/** The middle of the maps while nobody knows better. */
export const usualCentre = { latitude: 12.9784, longitude: 77.6408 };
