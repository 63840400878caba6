/*
 * Builds the state that a sandbox world starts from: the starting hosts as a list, the A/B flags,
 * the sign-in accounts and two app versions. Each call makes new flag and account objects.
 */
import { startingHosts } from './hosts';
import type { World } from './types';

export const newWorld = (): World => ({
  hosts: Object.values(startingHosts()),
  abTest: { car_onboarding: true, rc_in_onboarding_form: false },
  socialAccounts: {
    google: {
      accessToken: 'google-access',
      idToken: 'google-id',
      name: 'Asha Velari',
      email: 'asha@example.com',
    },
    facebook: { accessToken: 'facebook-access', name: 'Ravi Tamboru', email: 'ravi@example.com' },
    apple: { user: 'apple-user', identityToken: 'apple-identity' },
  },
  minimumVersion: '6.0.0',
  storeVersion: '6.10.0',
});
