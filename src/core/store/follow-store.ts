import { setUpdateLabel } from '@/core/api/params';
import { getDeviceLanguage, getLangCodeFromLocale } from '@/core/locale/language';
import { app } from '@/platform/app';
import { currentLocale, setCurrentLocale } from '@/translations/translate';

import { store } from './store';

/** Keeps what lies below the store in step with it: the texts' language, the common query fields. */
export function followStore() {
  setCurrentLocale(getDeviceLanguage());
  store.subscribe(() => {
    const { App, Locale } = store.getState();
    setUpdateLabel(App.app_version.cpLabel);
    if (!Locale.locale || Locale.locale === currentLocale) return;
    setCurrentLocale(Locale.locale);
    app.setLanguage(getLangCodeFromLocale(Locale.locale));
  });
}
