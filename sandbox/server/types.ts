import type { Host, World } from '../worlds/types';

export interface Call {
  method: string;
  path: string;
  params: Record<string, string>;
  query: Record<string, string>;
  body: any;
  headers: Record<string, string | string[] | undefined>;
  world: World;
  /** The host whose session token came with the call. */
  host: Host | undefined;
}

/** Thrown by a route to answer with a status of its own. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`${status}`);
  }
}

/** A file that is handed out as it is. */
export interface FileAnswer {
  file: string;
}

type Answer = object | string | Promise<object | string>;

/** "GET /v1/listings/:listingId/details" → what answers it. A thrown `Refusal` sets the status. */
export type Routes = Record<string, (call: Call) => Answer>;
