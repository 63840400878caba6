import { http } from '@/platform/http';
import type { HttpExchange } from '@/platform/http/types';

export interface LoggedRequest {
  id: number;
  method: string;
  /** Without what the log must not hold, like everything below. */
  url: string;
  headers: string;
  body: string;
  /** The answer's status; 0 when none came. */
  status: number;
  answer: string;
  startedAt: number;
  duration: number;
}

/** Sign-in and session secrets, and what is on a payment card. */
const secretName =
  /token|auth_?key|otp|password|secret|jwt|authori[sz]ation|cookie|card_?(num|no$|name|exp)|cvv|expiry|^bin$/i;
const HIDDEN = '•••';
const LONGEST_LOG = 200;

function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      secretName.test(name) && field ? HIDDEN : withoutSecrets(field),
    ]),
  );
}

/** A text that isn't JSON may hold anything, so only its length is told. */
function safeText(text: string): string {
  try {
    return JSON.stringify(withoutSecrets(JSON.parse(text)), null, 2);
  } catch {
    return text && `${text.length} characters`;
  }
}

function safeUrl(url: string): string {
  const [address, query = ''] = url.split('?');
  const fields = query.split('&').map((field) => {
    const [name, value] = field.split('=');
    return secretName.test(name) && value ? `${name}=${HIDDEN}` : field;
  });
  return query ? `${address}?${fields.join('&')}` : address;
}

let requests: readonly LoggedRequest[] = [];
let nextId = 1;
const listeners = new Set<() => void>();

function add({ request, answer, startedAt, duration }: HttpExchange) {
  const { method, url, headers, body } = request;
  const logged: LoggedRequest = {
    id: nextId++,
    method,
    url: safeUrl(url),
    headers: safeText(JSON.stringify(headers)),
    body: typeof body === 'string' ? safeText(body) : body ? 'a form' : '',
    status: answer?.status ?? 0,
    answer: safeText(answer?.text ?? ''),
    startedAt,
    duration,
  };
  requests = [logged, ...requests].slice(0, LONGEST_LOG);
  listeners.forEach((listener) => listener());
}

let isRunning = false;

/** The app's requests for whoever tests it, the latest first. It keeps none until it is started. */
export const requestLog = {
  start() {
    if (!isRunning) http.observe(add);
    isRunning = true;
  },
  requests: () => requests,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
