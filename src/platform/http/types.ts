export interface HttpRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  /** Text, or a form whose content type the client writes with its boundary. */
  body?: string | FormData;
  /** Milliseconds until the call counts as failed. */
  timeLimit: number;
}

export interface HttpAnswer {
  status: number;
  text: string;
}

/** A request that is over. */
export interface HttpExchange {
  request: HttpRequest;
  /** Nothing when none came. */
  answer?: HttpAnswer;
  /** Both in milliseconds. */
  startedAt: number;
  duration: number;
}

export interface Http {
  /** Resolves with any answer; rejects with a `ConnectionError` when none came. */
  send(request: HttpRequest): Promise<HttpAnswer>;
  /** Hears of every request of the app, secrets included: mind what is done with them. */
  observe(observer: (exchange: HttpExchange) => void): void;
}
