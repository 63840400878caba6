import type { AppAction, Transition, Transitions } from './slice';
import type { AppThunk, RootState } from './store';

export interface ResourceStatus {
  isFetching?: boolean;
  fetch?: Promise<any> | null;
}

interface ResourceOptions<State> {
  /** "CAR" for CAR_REQUEST, CAR_RECEIVE and CAR_ERROR, or the three types. */
  type: string | { request: string; receive: string; error: string };
  /** What ends the names of the status fields (a car's id, say); nothing for another slice's action. */
  key?: (action: AppAction) => string | undefined;
  /** The names of the status fields, where the slice has its own. */
  names?: { isFetching: string; fetch: string; error: string };
  /** The data fields that an answer writes. */
  receive: (action: AppAction, key: string, state: State) => Partial<State>;
  /** Leaves the settled promise in place. */
  keepFetch?: boolean;
}

export const typesOf = (type: ResourceOptions<unknown>['type']) =>
  typeof type === 'string'
    ? { request: `${type}_REQUEST`, receive: `${type}_RECEIVE`, error: `${type}_ERROR` }
    : type;

/** The three transitions of a fetched resource: data, `isFetching`, `fetch` and `error`. */
export function resourceTransitions<State extends object>({
  type,
  key = () => '',
  names = { isFetching: 'isFetching', fetch: 'fetch', error: 'error' },
  receive,
  keepFetch = false,
}: ResourceOptions<State>): Transitions<State> {
  const types = typesOf(type);
  const ended = keepFetch ? {} : { fetch: null };

  const status =
    (change: (action: AppAction) => object, data?: typeof receive): Transition<State> =>
    (state, action) => {
      const suffix = key(action);
      if (suffix === undefined) return undefined;
      const fields = Object.entries(change(action)).map(([name, value]) => [
        names[name as keyof typeof names] + suffix,
        value,
      ]);
      return { ...data?.(action, suffix, state), ...Object.fromEntries(fields) };
    };

  return {
    [types.request]: status(({ fetch }) => ({ isFetching: true, fetch, error: null })),
    [types.receive]: status(() => ({ isFetching: false, error: null, ...ended }), receive),
    [types.error]: status(({ error }) => ({ isFetching: false, error, ...ended })),
  };
}

interface FetchOptions<Args extends unknown[], Answer> {
  call: (...args: Args) => Promise<Answer>;
  request: (fetch: Promise<Answer>, ...args: Args) => AppAction;
  receive: (answer: Answer, ...args: Args) => AppAction;
  error: (error: unknown, ...args: Args) => AppAction;
  /** Where the store keeps the request in flight. */
  status: (state: RootState, ...args: Args) => ResourceStatus;
}

/**
 * The two actions that fetch a resource. `fetch` always sends; `fetchIfNeeded` joins the request in
 * flight. Only the answer to the latest request reaches the store: one that has been overtaken, or
 * whose slice was emptied when the host signed out, still reaches whoever waits for it.
 */
export function resourceActions<Args extends unknown[], Answer>(
  options: FetchOptions<Args, Answer>,
) {
  const fetch =
    (...args: Args): AppThunk<Promise<Answer>> =>
    (dispatch, getState) => {
      const isLatest = () => options.status(getState(), ...args).fetch === pending;
      const pending: Promise<Answer> = options.call(...args).then(
        (answer) => {
          if (isLatest()) dispatch(options.receive(answer, ...args));
          return answer;
        },
        (error) => {
          if (isLatest()) dispatch(options.error(error, ...args));
          throw error;
        },
      );
      dispatch(options.request(pending, ...args));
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
