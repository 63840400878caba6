/*
 * Drives a small list resource through a real Redux store, from the fetch actions through the
 * transitions to the state. The test holds the resolvers of each call, so it decides when and in
 * which order requests end.
 */
import { configureStore } from '@reduxjs/toolkit';

import { resourceActions, resourceTransitions, type ResourceStatus } from './resource';
import { sliceReducer, type AppAction } from './slice';

interface ListState extends ResourceStatus {
  items: string[];
}

/** Calls that the test answers by hand, in any order. */
function setUp() {
  // Filled in the order of sending: calls[0] settles the first request, calls[1] the second.
  const calls: { resolve: (items: string[]) => void; reject: (failure: unknown) => void }[] = [];
  const reducer = sliceReducer<ListState>(
    { items: [] },
    resourceTransitions({ type: 'LIST', receive: (_, { items }) => ({ items }) }),
  );
  const store = configureStore({
    reducer: { List: reducer },
    // The request action and the state hold a promise, which the serializability check would warn
    // about.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const list = resourceActions<[], string[]>({
    call: () => new Promise((resolve, reject) => calls.push({ resolve, reject })),
    request: (fetch) => ({ type: 'LIST_REQUEST', fetch }),
    receive: (items) => ({ type: 'LIST_RECEIVE', items }),
    error: (error) => ({ type: 'LIST_ERROR', error }),
    status: (state) => (state as unknown as { List: ListState }).List,
  });
  const dispatch = store.dispatch as unknown as <R>(action: AppAction | ((...a: any[]) => R)) => R;
  return { calls, list, dispatch, state: () => store.getState().List };
}

test('callers share the request in flight, and resume when the store holds the answer', async () => {
  const { calls, list, dispatch, state } = setUp();
  const first = dispatch(list.fetchIfNeeded());
  // The promise itself is kept in the state while it runs, so the second caller gets the very same
  // object.
  expect(dispatch(list.fetchIfNeeded())).toBe(first);
  expect(calls).toHaveLength(1);
  const seen = first.then(() => state().items);
  calls[0].resolve(['a']);
  expect(await seen).toEqual(['a']);
});

test('a failure keeps the data, and the next request clears it', async () => {
  const { calls, list, dispatch, state } = setUp();
  const first = dispatch(list.fetch());
  calls[0].resolve(['a']);
  await first;
  const second = dispatch(list.fetchIfNeeded());
  calls[1].reject('no');
  await expect(second).rejects.toBe('no');
  expect(state()).toMatchObject({ items: ['a'], error: 'no', isFetching: false });
  // The failure has set isFetching to false, so this sends a third request instead of joining one,
  // and the request transition sets the error to null. Nobody answers it.
  void dispatch(list.fetchIfNeeded());
  expect(state().error).toBeNull();
});

test('an answer that has been overtaken reaches its caller, not the store', async () => {
  const { calls, list, dispatch, state } = setUp();
  const first = dispatch(list.fetch());
  const second = dispatch(list.fetch());
  calls[1].resolve(['new']);
  await second;
  // The second answer has already set fetch to null, so the first promise no longer equals the one
  // in the store and its receive action isn't dispatched.
  calls[0].resolve(['old']);
  expect(await first).toEqual(['old']);
  expect(state().items).toEqual(['new']);
});

test('an action of no slice leaves the tree the same object', () => {
  const reducer = sliceReducer<ListState>({ items: [] }, {});
  const state = reducer(undefined, { type: 'start' });
  // Every plain object inherits toString, so a bare lookup in the empty table would find a
  // function; the reducer takes own entries only.
  expect(reducer(state, { type: 'toString' })).toBe(state);
});
