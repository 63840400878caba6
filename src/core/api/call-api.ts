import { GetVlAuthToken } from '@/core/session/token';

import { HEADERS, PARAMS } from './params';
import { send, type ApiRequest } from './send';
import type { ApiResponse } from './types';

interface CallRequest extends Pick<ApiRequest, 'url' | 'method' | 'path' | 'body'> {
  params?: Record<string, unknown>;
  headers?: Record<string, string>;
}

type BuildRequest = (common: {
  authToken?: string;
  params: typeof PARAMS;
  headers: typeof HEADERS;
}) => CallRequest;

/**
 * The older calls' way to the service API: here the fields of `PARAMS` win over the call's own, and
 * "auth-token" goes alone. With `onBody` the body is accepted whatever its `status`.
 */
export async function callApi<Result = ApiResponse>(
  request: CallRequest | BuildRequest,
  onBody?: (body: ApiResponse) => Result,
): Promise<Result> {
  const built =
    typeof request === 'function'
      ? request({ authToken: await GetVlAuthToken(), params: PARAMS, headers: HEADERS })
      : request;
  const { params, headers = {}, ...rest } = built;
  const body = await send({
    ...rest,
    headers,
    query: { ...params, ...PARAMS },
    params: false,
    token: 'auth-token',
    accept: onBody ? 'open' : 'strict',
  });
  return onBody ? onBody(body) : (body as Result);
}
