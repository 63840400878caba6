import { ConnectionError } from './connection-error';
import type { Http } from './types';

export const http: Http = {
  async send({ method, url, headers, body, timeLimit }) {
    const abort = new AbortController();
    let timedOut = false;
    const timer = setTimeout(() => {
      timedOut = true;
      abort.abort();
    }, timeLimit);
    try {
      const response = await fetch(url, { method, headers, body, signal: abort.signal });
      return { status: response.status, text: await response.text() };
    } catch {
      throw new ConnectionError(timedOut ? 'The server took too long to answer' : undefined);
    } finally {
      clearTimeout(timer);
    }
  },
};
