/*
 * Sends requests with fetch under a time limit and tells the observers of each one once it is
 * over, answered or not. Any HTTP status counts as an answer.
 */
import { translate } from '@/translations/translate';

import { ConnectionError } from './connection-error';
import type { Http, HttpAnswer, HttpExchange } from './types';

const observers: ((exchange: HttpExchange) => void)[] = [];

export const http: Http = {
  async send(request) {
    const { method, url, headers, body, timeLimit } = request;
    const startedAt = Date.now();
    let answer: HttpAnswer | undefined;
    const abort = new AbortController();
    // An abort and a lost network both end in the catch; this flag tells them apart for the
    // message.
    let timedOut = false;
    const timer = setTimeout(() => {
      timedOut = true;
      abort.abort();
    }, timeLimit);
    try {
      const response = await fetch(url, { method, headers, body, signal: abort.signal });
      // Reading the body falls under the time limit too, as the timer is still running.
      answer = { status: response.status, text: await response.text() };
      return answer;
    } catch {
      throw new ConnectionError(translate('own', timedOut ? 'no-answer-in-time' : 'no-connection'));
    } finally {
      clearTimeout(timer);
      // After a failure answer is still undefined here, which tells observers that none came.
      const exchange = { request, answer, startedAt, duration: Date.now() - startedAt };
      observers.forEach((observer) => observer(exchange));
    }
  },
  observe: (observer) => void observers.push(observer),
};
