/*
 * Signs in with OAuth on the service's own page. A service with a token endpoint returns a code,
 * protected by PKCE, which is then exchanged for tokens; one without returns the access token
 * directly. Outcomes of the page other than success are thrown as `SocialSignInError`.
 */
import { AuthRequest, exchangeCodeAsync, ResponseType } from 'expo-auth-session';

import { SocialSignInError } from './error';

interface Service {
  authorizationEndpoint: string;
  /** Where a code becomes tokens; services without it hand out the tokens themselves. */
  tokenEndpoint?: string;
}

interface SignInRequest {
  clientId: string;
  redirectUri: string;
  scopes: string[];
  extraParams?: Record<string, string>;
}

interface Tokens {
  accessToken: string;
  idToken?: string;
}

/** Opens the service's sign-in page over the app and comes back with the account's tokens. */
export async function signInOnPage(service: Service, options: SignInRequest): Promise<Tokens> {
  if (!options.clientId) throw new SocialSignInError('service-missing');
  const { tokenEndpoint } = service;
  const request = new AuthRequest({
    ...options,
    responseType: tokenEndpoint ? ResponseType.Code : ResponseType.Token,
    usePKCE: Boolean(tokenEndpoint),
  });
  const result = await request.promptAsync(service);
  // 'locked' means that another sign-in page is still open. The last of these checks takes what
  // remains, such as the host closing the page.
  if (result.type === 'locked') throw new SocialSignInError('in-progress');
  if (result.type === 'error') throw new SocialSignInError('failed', result.error?.message);
  if (result.type !== 'success') throw new SocialSignInError('cancelled');
  if (!tokenEndpoint) return { accessToken: result.params.access_token };
  const { clientId, redirectUri } = options;
  // The exchange repeats the redirect address and sends the verifier of this very request, because
  // the service compares both with what opened the page. When it fails, the library's error
  // reaches the caller as it is.
  return exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: result.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    { tokenEndpoint },
  );
}
