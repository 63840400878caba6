export type SocialFailure = 'cancelled' | 'in-progress' | 'service-missing' | 'failed';

export class SocialSignInError extends Error {
  constructor(
    readonly code: SocialFailure,
    /** The service's own words, which hosts may read. */
    message = '',
  ) {
    super(message);
    this.name = 'SocialSignInError';
  }
}
