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

export interface Http {
  /** Resolves with any answer; rejects with a `ConnectionError` when none came. */
  send(request: HttpRequest): Promise<HttpAnswer>;
}
