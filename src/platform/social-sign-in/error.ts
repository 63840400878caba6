export type SocialFailure = 'cancelled' | 'in-progress' | 'service-missing' | 'failed';

export class SocialSignInError extends Error {
  constructor(
    readonly code: SocialFailure,
    message = `Social sign-in: ${code}`,
  ) {
    super(message);
    this.name = 'SocialSignInError';
  }
}
