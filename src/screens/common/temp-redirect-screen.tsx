import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { getFaqUrlByCountryLocale, getPolicyUrlByCountryLocale } from '@/core/countries/web-pages';
import { useAppSelector } from '@/core/store/hooks';
import { navigationService } from '@/navigation/routes/navigation-service';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import { useLeaveCommonStack } from './use-leave-common-stack';

/** Draws nothing: "faq" and "policy" lead on to the page of the host's country and language. */
export function TempRedirectScreen() {
  const { url } = useRouteParams('TempRedirectScreen');
  const navigation = useNavigation();
  const leave = useLeaveCommonStack();
  const faq = useAppSelector(getFaqUrlByCountryLocale);
  const policy = useAppSelector(getPolicyUrlByCountryLocale);

  const checkUrlAndRedirect = useEffectEvent(() => {
    const pages: Record<string, { url: string; title: string }> = {
      faq: { url: faq, title: translate('drawer', 'faq') },
      policy: { url: policy, title: translate('drawer', 'policies') },
    };
    const page = Object.hasOwn(pages, url) ? pages[url] : undefined;
    if (!page?.url) {
      leave();
      // stays closed to a host who isn't that far yet
      return navigationService.navigate('AppTabStack', { screen: 'HomeStack' });
    }
    // in its own place, so that the way back doesn't lead here
    navigation.dispatch(StackActions.replace('CustomWebView', { ...page, isHeaderVisible: true }));
  });
  useEffect(() => checkUrlAndRedirect(), [url]);
  return null;
}
