import { ConnectionError } from '@/platform/http/connection-error';
import type { HttpAnswer } from '@/platform/http/types';
import { translate } from '@/translations/translate';

import type { ApiError, ApiResponse, ErrorMessage } from './types';

const gatewayErrors: Record<number, string> = {
  502: 'Bad Gateway',
  503: 'Service Unavailable',
  504: 'Gateway Timed Out',
};

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Resolves with the body of a 2xx answer; rejects with an `ApiError` otherwise. */
export async function handleResponse<Body extends ApiResponse = ApiResponse>(
  res: HttpAnswer,
): Promise<Body> {
  const error = gatewayErrors[res.status];
  if (error) throw { status: res.status, error, res } satisfies ApiError;
  const body = parse(res.text);
  if (typeof body !== 'object' || body === null) throw { res } satisfies ApiError;
  if (res.status >= 200 && res.status < 300) return body;
  throw { ...body, res };
}

const blocked =
  'You have been blocked as you have reached maximum number of failed login attempts. Please try again later.';

type Failure = ApiError | null | undefined;

/** A mistake in our own code has no words for a host; a lost connection is told in his language. */
export const wordsOf = (failure: Failure): ApiError =>
  failure instanceof Error && !(failure instanceof ConnectionError) ? {} : (failure ?? {});

/** Turns any rejection into a title and a message for the host. */
export function error(failure: Failure, defaultMsg = '', defaultTitle = 'Error'): ErrorMessage {
  const title = defaultTitle;
  const err = wordsOf(failure);
  if (Array.isArray(err.errors)) return { title, msg: err.errors.join('\n') };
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
export function failureText(failure: Failure): string {
  const { msg, message } = wordsOf(failure);
  return msg || message || translate('common', 'something-went-wrong');
}

/** The server never said a word: the same request may well succeed in a moment. */
export const isUnanswered = (err: Failure) =>
  err instanceof Error || Boolean(gatewayErrors[err?.res?.status ?? 0]);

/** The session has ended on the server: only signing in again helps. */
export const isUnauthorized = (err: Failure) =>
  err?.error_code === 1018 || err?.http_code === 'Unauthorized';
