import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getLangCodeFromLocale, isLangRTL } from '@/core/locale/language';
import { applyStoredLocale } from '@/core/locale/locale-actions';
import { userLocaleApi } from '@/core/locale/user-locale-api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { app } from '@/platform/app';
import { crashLog } from '@/platform/crash-log';
import { layoutDirection } from '@/platform/layout-direction';

/**
 * Applies the language that was chosen on this device, at the start and whenever the app's language
 * changes, and tells the server for a signed-in host. Gives the language that the texts are in, and
 * whether the app is about to start anew to be read in the other direction.
 */
export function useAppLocale(isLoggedIn: boolean) {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(({ Locale }) => Locale.locale);
  const [layout, setLayout] = useState(layoutDirection.isRightToLeft);
  const nextStart = useRef(layout);

  const restoreAppLocale = useEffectEvent(async () => {
    const language = getLangCodeFromLocale(await dispatch(applyStoredLocale()));
    if (isLoggedIn) {
      // he reads his language whether or not this succeeds, and the home screen sends it again
      await userLocaleApi
        .SetLang(language)
        .catch((failure) => crashLog.log(`language not sent: ${failure?.message}`));
    }
    // the direction changes with a new start, and one is enough
    const rightToLeft = isLangRTL(language);
    if (nextStart.current === rightToLeft) return;
    nextStart.current = rightToLeft;
    layoutDirection.forceRightToLeft(rightToLeft);
    await app.restart().catch((failure) => crashLog.log(`no restart: ${failure?.message}`));
    setLayout(rightToLeft);
  });
  useEffect(() => void restoreAppLocale(), [locale]);
  return { locale, isTurning: isLangRTL(getLangCodeFromLocale(locale)) !== layout };
}
