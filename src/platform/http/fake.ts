/*
 * Replaces the network in tests. A test scripts rules through fakeHttp; http.send records the
 * request, finds a rule, builds the answer and tells the observers before it resolves.
 */
import { ConnectionError } from './connection-error';
import type { Http, HttpAnswer, HttpExchange, HttpRequest } from './types';

type Reply = object | string | ((request: HttpRequest) => unknown);

interface Rule {
  match: string;
  reply: Reply;
  status: number;
}

const rules: Rule[] = [];
const observers: ((exchange: HttpExchange) => void)[] = [];

/** Scripted answers for tests, by a piece of the address; the last rule that fits answers. */
export const fakeHttp = {
  requests: [] as HttpRequest[],
  answer(match: string, reply: Reply, status = 200) {
    rules.push({ match, reply, status });
  },
  // The reply throws when a request asks for it, not when the rule is made.
  fail: (match: string) =>
    fakeHttp.answer(match, () => {
      throw new ConnectionError();
    }),
  /** The requests whose address holds the text, oldest first. */
  sent: (match: string) => fakeHttp.requests.filter(({ url }) => url.includes(match)),
  // The rules are emptied in place, while requests becomes a new array, so a list taken earlier
  // keeps its entries.
  reset() {
    rules.length = 0;
    fakeHttp.requests = [];
  },
};

export const http: Http = {
  async send(request): Promise<HttpAnswer> {
    fakeHttp.requests.push(request);
    // With "/cars" scripted first and "/cars/7" later, a request for "/cars/7" gets the later
    // reply and "/cars/8" the first.
    const rule = rules.findLast(({ match }) => request.url.includes(match));
    if (!rule) throw new Error(`No answer is scripted for ${request.method} ${request.url}`);
    // A reply function may be asynchronous, as its result is awaited.
    const reply = typeof rule.reply === 'function' ? await rule.reply(request) : rule.reply;
    const text = typeof reply === 'string' ? reply : JSON.stringify(reply);
    const answer = { status: rule.status, text };
    observers.forEach((observer) => observer({ request, answer, startedAt: 0, duration: 0 }));
    return answer;
  },
  observe: (observer) => void observers.push(observer),
};
