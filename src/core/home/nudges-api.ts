import { apiEndpoints } from '@/core/api/endpoints';
import type { Id } from '@/core/api/read';
import { send, serverAddress, type ApiRequest } from '@/core/api/send';

import { nudgesAnswer, type NudgesAnswer } from './card-types';

/** `page` is the code of the screen that asks. */
export async function GetAppNudges(query: { car_id?: Id | null; page: string }) {
  const url = `${apiEndpoints.APP_NUDGES}/host_nudges`;
  const answer: Partial<NudgesAnswer> =
    nudgesAnswer(await send({ url, query, accept: 'open' })) ?? {};
  return answer;
}

/** The call behind a nudge's button; path and method come with the nudge. */
export const callNudgeApi = async (path: string, method = 'GET', query = {}, body = {}) =>
  send({
    url: serverAddress(apiEndpoints.SERVICE_API_HOST, path),
    method: method.toUpperCase() as ApiRequest['method'],
    query,
    body,
    accept: 'open',
  });
