import { GetVlAuthToken } from '@/core/session/token';
import { http } from '@/platform/http';

import { HEADERS, ONLY_TENANT_HEADER, PARAMS } from './params';
import { handleResponse } from './response';
import { serialize, template } from './text';
import type { ApiResponse } from './types';

/**
 * Which body of a 2xx answer counts as success. strict: a true `status`; lenient: no `status`, or a
 * true one; open: any. With unchecked, the HTTP status doesn't count either.
 */
export type Acceptance = 'strict' | 'lenient' | 'open' | 'unchecked';

export interface ApiRequest {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** An address of `apiEndpoints`, with the values of its placeholders in `path`. */
  url: string;
  path?: Record<string, string | number | null | undefined>;
  /** Follows `PARAMS` in the query; a field of the same name wins. */
  query?: Record<string, unknown>;
  /** Whether `PARAMS` goes into the query. */
  params?: boolean;
  /** Sent as JSON. A field without a value is left out. A GET can't carry one. */
  body?: object;
  form?: FormData;
  /** The names under which the session token goes: see `tokenNames`. */
  token?: keyof typeof tokenNames;
  /** A call's own headers lie under the common ones. */
  headers?: 'common' | 'none' | Record<string, string>;
  /** Exactly these headers, for a service that takes neither the common ones nor the token. */
  onlyHeaders?: Record<string, string>;
  accept?: Acceptance;
  /** Milliseconds. Uploads need more than the usual time. */
  timeLimit?: number;
}

const USUAL_TIME_LIMIT = 20_000;
const UPLOAD_TIME_LIMIT = 120_000;

/** A value from outside fills exactly one segment of a path. */
function pathSegment(value: string | number | null | undefined): string {
  const text = String(value ?? '');
  if (text === '.' || text === '..') throw new Error('Not an id');
  return encodeURIComponent(text);
}

/** Some addresses come with a query of their own. */
function withQuery(url: string, query: string): string {
  if (!query) return url;
  return url + (url.includes('?') ? '&' : '?') + query;
}

/** Joins a path that the server sent to one of our hosts; one that leads elsewhere is refused. */
export function serverAddress(host: string, path: string): string {
  const joined = `${host}/${path.replace(/^\//, '')}`;
  const leadsAway = /^([a-z][a-z\d+.-]*:|[/\\]{2}|[/\\]\\)/i.test(path.trim());
  if (leadsAway || new URL(joined).origin !== new URL(host).origin) {
    throw new Error('The address leads to another server');
  }
  return joined;
}

const accepts: Record<Acceptance, (body: ApiResponse) => boolean> = {
  strict: (body) => Boolean(body.status),
  lenient: (body) => !('status' in body) || Boolean(body.status),
  open: () => true,
  unchecked: () => true,
};

const tokenNames = {
  both: ['auth-token', 'HTTP_AUTH_TOKEN'],
  'auth-token': ['auth-token'],
  /** The newer car-onboarding calls. */
  auth_token: ['HTTP_AUTH_TOKEN', 'auth_token'],
  none: [],
};

async function tokenHeaders(token: keyof typeof tokenNames): Promise<Record<string, string>> {
  const authToken = token !== 'none' && (await GetVlAuthToken());
  return authToken ? Object.fromEntries(tokenNames[token].map((name) => [name, authToken])) : {};
}

/** The one way to either API: builds the request, sends it and judges the answer. */
export async function send<Body extends ApiResponse = ApiResponse>({
  method = 'GET',
  url,
  path = {},
  query = {},
  params = true,
  body,
  form,
  token = 'both',
  headers = 'common',
  onlyHeaders,
  accept = 'strict',
  timeLimit = form ? UPLOAD_TIME_LIMIT : USUAL_TIME_LIMIT,
}: ApiRequest): Promise<Body> {
  const segments = Object.fromEntries(
    Object.entries(path).map(([name, value]) => [name, pathSegment(value)]),
  );
  const fields = serialize({ ...(params && PARAMS), ...query });
  const answer = await http.send({
    method,
    url: withQuery(template(url, segments), fields),
    headers: onlyHeaders ?? {
      ...(typeof headers === 'object' && headers),
      ...(headers !== 'none' && (form ? ONLY_TENANT_HEADER : HEADERS)),
      ...(await tokenHeaders(token)),
    },
    body: form ?? (method !== 'GET' && body ? JSON.stringify(body) : undefined),
    timeLimit,
  });
  const counted = accept === 'unchecked' ? { ...answer, status: 200 } : answer;
  const answered = await handleResponse<Body>(counted);
  if (!accepts[accept](answered)) throw answered;
  return answered;
}
