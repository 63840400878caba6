import { crashLog } from '@/platform/crash-log';

interface SessionFollower {
  /** A host has signed in: push, say, registers the device for him. */
  signedIn?: (authToken: string) => unknown;
  /** He has signed out: chat and the web view's cookies let go of him. */
  signedOut?: () => unknown;
}

const followers = new Set<SessionFollower>();

/** For services that the session can't know. Nobody waits for them; answers how to stop following. */
export function followSession(follower: SessionFollower) {
  followers.add(follower);
  return () => followers.delete(follower);
}

export function tellFollowers(tell: (follower: SessionFollower) => unknown) {
  for (const follower of followers) {
    Promise.resolve(follower)
      .then(tell)
      .catch((failure) => crashLog.log(`error in following the session = ${failure}`));
  }
}
