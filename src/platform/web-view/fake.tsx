import { useEffect } from 'react';
import { View as Box } from 'react-native';

import type { WebCookie, WebViewProps, WebViews } from './types';

/** The page on show, whose callbacks a test calls as a page would, and what became of the cookies. */
export const fakeWebViews = {
  page: undefined as WebViewProps | undefined,
  cookies: [] as (WebCookie & { origin: string })[],
  removed: [] as string[],
  reset: () => void Object.assign(fakeWebViews, { page: undefined, cookies: [], removed: [] }),
};

function View(props: WebViewProps) {
  useEffect(() => {
    fakeWebViews.page = props;
  });
  return <Box accessibilityLabel={props.label} />;
}

export const webViews: WebViews = {
  View,
  async setCookie(origin, cookie) {
    fakeWebViews.cookies.push({ origin, ...cookie });
  },
  async removeCookie(_, { name }) {
    fakeWebViews.removed.push(name);
  },
};
