export interface SocialAccount {
  accessToken?: string;
  idToken?: string;
  name?: string;
  email?: string;
}

export interface AppleAccount {
  /** Apple's identifier of the user. */
  user: string;
  identityToken?: string;
}

/**
 * The three services with whose accounts a host can sign in. A sign-in that comes to nothing rejects
 * with a `SocialSignInError`, whose code tells why.
 */
export interface SocialSignIn {
  google: {
    /** Asks for consent every time. */
    signIn(clientId: string): Promise<SocialAccount>;
    isSignedIn(): Promise<boolean>;
    signOut(): Promise<void>;
    revokeAccess(): Promise<void>;
  };
  facebook: {
    signIn(permissions: readonly string[]): Promise<SocialAccount>;
    /** The name and e-mail address of the account whose access token it is. */
    profile(accessToken: string): Promise<Pick<SocialAccount, 'name' | 'email'>>;
    signOut(): void;
  };
  apple: {
    available(): Promise<boolean>;
    signIn(): Promise<AppleAccount>;
    credentialState(user: string): Promise<'authorized' | 'revoked' | 'unknown'>;
    /** Answers how to stop listening. */
    onRevoked(listener: () => void): () => void;
  };
}
