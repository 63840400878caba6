/*
 * Guides a visit to one of the web pages. The cookies are written first, and just then does
 * isReady let the page be drawn. After that every address is passed to follow, which waits for the
 * closing marker and then leaves the screen, for the home screen when signed in and one step back
 * otherwise.
 */
import { useEffect, useRef, useState } from 'react';

import { sendAttributionEvent } from '@/core/analytics/attribution';
import { apiEndpoints } from '@/core/api/endpoints';
import { useAuth } from '@/core/session/auth-context';
import { writeWebCookies } from '@/core/session/web-cookies';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

/** A page ends the visit by going to an address with this marker. */
const CLOSE_MARKER = 'close-webview';

export function useCustomWebView(setCity = false) {
  const [isReady, setReady] = useState(false);
  const { isLoggedIn } = useAuth().state;
  const user_id = useAppSelector(({ User }) => User.info.user_id);
  const { navigate, goBack } = useAppNavigation();
  // A ref changes at once, so a repeated address is caught even before the next render.
  const isClosed = useRef(false);

  useEffect(() => {
    // A write that finishes after the screen has gone, or after setCity has changed, no longer
    // sets the state.
    let gone = false;
    void writeWebCookies({ setCity }).then(() => gone || setReady(true));
    return () => {
      gone = true;
    };
  }, [setCity]);

  /** The system reports one address several times. */
  function follow(address: string) {
    if (isClosed.current || !address.includes(CLOSE_MARKER)) return;
    isClosed.current = true;
    if (apiEndpoints.GET_BANK_PAGE_URL.includes('bank-verify')) {
      sendAttributionEvent('bank_submission', { user_id });
    }
    if (isLoggedIn) navigate('AppTabStack', { screen: 'HomeScreen' });
    else goBack();
  }

  return { isReady, follow, close: goBack };
}
