import type { HttpAnswer } from '@/platform/http/types';

/** The body of an answer: `status` tells success, the payload stands beside it. */
export interface ApiResponse {
  status?: unknown;
  message?: string;
  msg?: string;
  error_title?: string;
  error_code?: number | string;
  code?: number | string;
  http_code?: string;
  errors?: string[];
  error?: string;
  details?: { message?: string };
  [field: string]: any;
}

/** What a request rejects with: the server's body, a gateway failure, or the client's own failure. */
export interface ApiError extends ApiResponse {
  res?: HttpAnswer;
}

/** What the host is shown of an `ApiError`. */
export interface ErrorMessage {
  title: string;
  msg: string;
}
