/*
 * Answers sign-ins from the sandbox, with the service's name as the question. Facebook's profile
 * asks the same as its sign-in, and Google's signed-in flag lives in this module, so a reload of
 * the page clears it.
 */
import { standIn } from '@/platform/stand-in';

import { SocialSignInError, type SocialFailure } from './error';
import type { SocialAccount, SocialSignIn } from './types';

/** The sandbox holds one account per service, or the failure that a sign-in ends in. */
async function signIn<Account = SocialAccount>(service: string): Promise<Account> {
  const answer = await standIn.ask<Account & { failure?: SocialFailure }>(
    'social-sign-in',
    service,
  );
  // `ask` gives undefined when no sandbox is configured, which counts as a missing service.
  if (!answer) throw new SocialSignInError('service-missing');
  if (answer.failure) throw new SocialSignInError(answer.failure);
  return answer;
}

let signedInToGoogle = false;

async function signOutOfGoogle() {
  signedInToGoogle = false;
}

export const socialSignIn: SocialSignIn = {
  google: {
    async signIn() {
      const account = await signIn('google');
      // Reached only with an account in hand: a failure has thrown before and leaves the flag as
      // it was.
      signedInToGoogle = true;
      return account;
    },
    isSignedIn: async () => signedInToGoogle,
    signOut: signOutOfGoogle,
    revokeAccess: signOutOfGoogle,
  },
  facebook: {
    signIn: () => signIn('facebook'),
    profile: () => signIn('facebook'),
    signOut: () => {},
  },
  apple: {
    available: async () => process.env.EXPO_PUBLIC_PLATFORM === 'ios',
    signIn: () => signIn('apple'),
    credentialState: async () => 'authorized',
    onRevoked: () => () => {},
  },
};
