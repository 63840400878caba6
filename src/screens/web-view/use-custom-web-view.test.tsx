/*
 * Follows one visit to a web page through its hook: the wait for the cookies, then the addresses
 * the page goes through. The store holds a host, so that the event sent at the closing can be
 * checked for the right id.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { fakeAttribution } from '@/platform/attribution/fake';

import { useCustomWebView } from './use-custom-web-view';

test('the page is shown after its cookies, and its closing counts once', async () => {
  const store = createStore();
  store.dispatch({ type: 'USER_RECEIVE', info: { user_id: 7 } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useCustomWebView(), { wrapper });
  expect(result.current.isReady).toBe(false);
  // Does nothing itself, but lets the pending promise of the cookies settle and the state update.
  await act(async () => {});
  expect(result.current.isReady).toBe(true);

  // The first address has no marker and is passed over, the second closes the visit, and the third
  // has the marker but comes too late. One event is left.
  for (const page of ['bank-verify', 'close-webview', 'close-webview?done=1']) {
    result.current.follow(`https://velmora.example/in/host/${page}`);
  }
  expect(fakeAttribution.events).toEqual([
    {
      name: 'bank_submission',
      values: expect.objectContaining({ user_id: 7, date: expect.any(String) }),
    },
  ]);
});
