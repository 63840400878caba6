import type { Location, PositionAnswer } from './types';

const bangalore = { latitude: 12.9784, longitude: 77.6408 };

/** What the device answers, one request after the other, and what it was asked for. */
export const fakeLocation = {
  answers: [] as PositionAnswer[],
  asked: [] as { highAccuracy: boolean; timeLimit: number }[],
  on: true,
  reset: () => void Object.assign(fakeLocation, { answers: [], asked: [], on: true }),
};

export const location: Location = {
  async position(request) {
    fakeLocation.asked.push(request);
    return fakeLocation.answers.shift() ?? { found: bangalore };
  },
  switchOn: async () => fakeLocation.on,
};
