import { startingHosts } from './hosts';
import type { World } from './types';

export const newWorld = (): World => ({
  hosts: Object.values(startingHosts()),
  abTest: { car_onboarding: true, rc_in_onboarding_form: false },
  minimumVersion: '6.0.0',
  storeVersion: '6.10.0',
});
