/*
 * Plays the three sign-in services from one mutable object, which tests set beforehand and read
 * afterwards. Google and Facebook share the account, the failure and the signed-in flag, while
 * Apple's answers are fixed.
 */
import { SocialSignInError, type SocialFailure } from './error';
import type { SocialAccount, SocialSignIn } from './types';

/** What tests decide and read. */
export const fakeSocial = {
  account: { accessToken: 'access', idToken: 'id', name: 'Asha', email: 'a@b.co' } as SocialAccount,
  failure: undefined as SocialFailure | undefined,
  signedIn: false,
  /** Sign-outs fail this many times more. */
  failingSignOuts: 0,
  calls: [] as string[],
  // Leaves `account` as it is, so a test that replaces it has to put it back itself.
  reset() {
    Object.assign(fakeSocial, {
      failure: undefined,
      signedIn: false,
      failingSignOuts: 0,
      calls: [],
    });
  },
};

async function signIn() {
  if (fakeSocial.failure) throw new SocialSignInError(fakeSocial.failure);
  fakeSocial.signedIn = true;
  return fakeSocial.account;
}

function signOut(service: string) {
  fakeSocial.calls.push(`${service} signOut`);
  // With a count of 1, the first call throws and leaves 0, and the next one passes.
  if (fakeSocial.failingSignOuts-- > 0) throw new Error(`${service} is down`);
}

export const socialSignIn: SocialSignIn = {
  google: {
    signIn,
    isSignedIn: async () => fakeSocial.signedIn,
    // Being async, this turns the throw into a rejection; Facebook's throws straight at its
    // caller.
    signOut: async () => signOut('google'),
    revokeAccess: async () => void fakeSocial.calls.push('google revokeAccess'),
  },
  facebook: {
    signIn,
    profile: async () => fakeSocial.account,
    signOut: () => signOut('facebook'),
  },
  apple: {
    available: async () => false,
    signIn: async () => ({ user: 'apple-user', identityToken: 'identity' }),
    credentialState: async () => 'authorized',
    onRevoked: () => () => {},
  },
};
