import { SHOULD_AUTOBATCH } from '@reduxjs/toolkit';

import type { ApiError } from '@/core/api/types';

import type { AppAction, Transition, Transitions } from './slice';
import type { AppThunk, RootState } from './store';

type Pending = Promise<any> | null;

export interface ResourceStatus {
  isFetching?: boolean;
  fetch?: Pending;
  error?: ApiError | null;
}

/** The status of a resource that nobody has asked for yet. */
export const idle: ResourceStatus = { isFetching: false, fetch: null, error: null };

/** Fields that a slice keeps once per car, listing or page: `items42` is state[`items${carId}`]. */
export type Keyed<Name extends string, Value> = { [Field in `${Name}${string}`]?: Value };
export type KeyedStatus = Keyed<'isFetching', boolean> &
  Keyed<'fetch', Pending> &
  Keyed<'error', ApiError | null>;
export type PagedStatus = Keyed<'isFetching', boolean | number> &
  Keyed<'fetch' | 'pageFetch', Pending> &
  Keyed<'error' | 'pageError', ApiError | null>;

/** The names under which a slice keeps a resource's status. */
type StatusNames = Record<keyof ResourceStatus, string>;
type Key = string | number | undefined;

/** The usual names, ended by the key. Without a key the action is another slice's. */
export const namesFor = (key: Key): StatusNames | undefined =>
  key === undefined
    ? undefined
    : { isFetching: `isFetching${key}`, fetch: `fetch${key}`, error: `error${key}` };

/** A list that comes in pages: page 1 has the usual names, every later one names of its own. */
export function namesForPage(pageNo: number | undefined, key: Key = ''): StatusNames | undefined {
  if (pageNo === undefined) return undefined;
  if (pageNo === 1) return namesFor(key);
  const page = key === '' ? pageNo : `${key}-${pageNo}`;
  return {
    isFetching: `isFetchingPage${key}`,
    fetch: `pageFetch${page}`,
    error: `pageError${page}`,
  };
}

/** The list once a page has come, and the next page to ask for: 0 after the last one. */
export function addPage<Item>(items: Item[] | undefined, pageNo: number, page: Item[] = []) {
  if (pageNo === 1) return { items: page, nextPage: 2 };
  return { items: [...(items ?? []), ...page], nextPage: page.length ? pageNo + 1 : 0 };
}

interface ResourceOptions<State> {
  /** "CAR" for CAR_REQUEST, CAR_RECEIVE and CAR_ERROR, or the three types. */
  type: string | { request: string; receive: string; error: string };
  /** Where the action's status is kept; nothing when the action is another slice's. */
  names?: (action: AppAction) => StatusNames | undefined;
  /** The data fields that an answer writes; the other two are for slices that keep more. */
  receive: Transition<State>;
  request?: Transition<State>;
  error?: Transition<State>;
  /** Leaves the settled promise in place. */
  keepFetch?: boolean;
}

/** The three transitions of a fetched resource: data, `isFetching`, `fetch` and `error`. */
export function resourceTransitions<State extends object>({
  type,
  names = () => namesFor(''),
  receive,
  request,
  error,
  keepFetch = false,
}: ResourceOptions<State>): Transitions<State> {
  const types =
    typeof type === 'string'
      ? { request: `${type}_REQUEST`, receive: `${type}_RECEIVE`, error: `${type}_ERROR` }
      : type;
  const ended = keepFetch ? {} : { fetch: null };

  const transition =
    (status: (action: AppAction) => object, more?: Transition<State>): Transition<State> =>
    (state, action) => {
      const fields = names(action);
      if (!fields) return undefined;
      const change = Object.entries(status(action)).map(([name, value]) => [
        fields[name as keyof StatusNames],
        value,
      ]);
      return { ...Object.fromEntries(change), ...more?.(state, action) };
    };

  return {
    [types.request]: transition(({ fetch }) => ({ isFetching: true, fetch, error: null }), request),
    [types.receive]: transition(() => ({ isFetching: false, error: null, ...ended }), receive),
    [types.error]: transition((action) => {
      return { isFetching: false, error: action.error, ...ended };
    }, error),
  };
}

/** The status of a resource that is kept under a key, as `resourceActions` asks for it. */
export function statusOf(slice: object, names: StatusNames | undefined): ResourceStatus {
  const fields = slice as Record<string, any>;
  return names ? { isFetching: Boolean(fields[names.isFetching]), fetch: fields[names.fetch] } : {};
}

interface FetchOptions<Args extends unknown[], Answer> {
  call: (...args: Args) => Promise<Answer>;
  request: (fetch: Promise<Answer>, ...args: Args) => AppAction;
  /** An action, or a function of the store where the answer concerns several slices. */
  receive: (answer: Answer, ...args: Args) => AppAction | AppThunk;
  error: (error: unknown, ...args: Args) => AppAction;
  /** Where the store keeps the request in flight. */
  status: (state: RootState, ...args: Args) => ResourceStatus;
}

/**
 * The store holds the change at once, and the screens draw it with the next frame: what comes at about
 * the same time is drawn once.
 */
const inNextFrame = (action: AppAction | AppThunk) =>
  (typeof action === 'function'
    ? action
    : { ...action, meta: { [SHOULD_AUTOBATCH]: true } }) as AppAction;

/**
 * The two actions that fetch a resource. `fetch` always sends; `fetchIfNeeded` joins the request in
 * flight. Only the answer to the latest request reaches the store: one that has been overtaken, or
 * whose slice was emptied when the host changed, still reaches whoever waits for it.
 */
export function resourceActions<Args extends unknown[], Answer>(
  options: FetchOptions<Args, Answer>,
) {
  const fetch =
    (...args: Args): AppThunk<Promise<Answer>> =>
    (dispatch, getState) => {
      const isLatest = () => options.status(getState(), ...args).fetch === pending;
      const pending: Promise<Answer> = options
        .call(...args)
        .then((answer) => {
          if (isLatest()) dispatch(inNextFrame(options.receive(answer, ...args)));
          return answer;
        })
        .catch((error) => {
          if (isLatest()) dispatch(inNextFrame(options.error(error, ...args)));
          throw error;
        });
      dispatch(inNextFrame(options.request(pending, ...args)));
      return pending;
    };

  const fetchIfNeeded =
    (...args: Args): AppThunk<Promise<Answer>> =>
    (dispatch, getState) => {
      const { isFetching, fetch: pending } = options.status(getState(), ...args);
      return isFetching && pending ? pending : dispatch(fetch(...args));
    };

  return { fetch, fetchIfNeeded };
}
