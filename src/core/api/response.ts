import type { HttpAnswer } from '@/platform/http/types';
import { translate } from '@/translations/translate';

import type { ApiError, ApiResponse, ErrorMessage } from './types';

const gatewayErrors: Record<number, string> = {
  502: 'Bad Gateway',
  503: 'Service Unavailable',
  504: 'Gateway Timed Out',
};

/** Resolves with the body of a 2xx answer; rejects with an `ApiError` otherwise. */
export async function handleResponse<Body extends ApiResponse = ApiResponse>(
  res: HttpAnswer,
): Promise<Body> {
  const error = gatewayErrors[res.status];
  if (error) throw { status: res.status, error, res } satisfies ApiError;
  let body: Body;
  try {
    body = JSON.parse(res.text);
  } catch {
    throw { res } satisfies ApiError;
  }
  if (res.status >= 200 && res.status < 300) return body;
  throw { ...body, res };
}

const blocked =
  'You have been blocked as you have reached maximum number of failed login attempts. Please try again later.';

/** Turns any rejection into a title and a message for the host. */
export function error(
  err: ApiError | null | undefined,
  defaultMsg = '',
  defaultTitle = 'Error',
): ErrorMessage {
  const title = defaultTitle;
  if (!err) return { title, msg: defaultMsg };
  if (err.errors) return { title, msg: err.errors.join('\n') };
  const text = err.message || err.msg;
  if (text) {
    return { title: err.error_title || String(err.code || err.error_code || title), msg: text };
  }
  if (err.error) return { title: String(err.status ?? title), msg: err.error };
  if (err.code && err.details)
    return { title: err.details.message ?? title, msg: String(err.code) };
  if (String(err.res?.status).startsWith('4')) return { title, msg: blocked };
  return { title, msg: defaultMsg };
}

/** The one line that stands beside a field whose value the server didn't take. */
export const failureText = (err: ApiError | null | undefined) =>
  err?.msg || err?.message || translate('common', 'something-went-wrong');

/** The server never said a word: the same request may well succeed in a moment. */
export const isUnanswered = (err: ApiError | null | undefined) =>
  err instanceof Error || Boolean(gatewayErrors[err?.res?.status ?? 0]);

/** The session has ended on the server: only signing in again helps. */
export const isUnauthorized = (err: ApiError | null | undefined) =>
  err?.error_code === 1018 || err?.http_code === 'Unauthorized';
