/*
 * Keeps what the carousel needs: which slide is in front, where the visitor is, and the slides
 * fetched for that place and language. It also holds the actions of the screen's buttons, each of
 * which reports its click under the name of the slide in front before it navigates.
 */
import { useEffect, useState } from 'react';

import { screen, track } from '@/core/analytics/analytics';
import { sendAttributionEvent } from '@/core/analytics/attribution';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { faqPageFor } from '@/core/onboarding/faq-page';
import { onboardingApi } from '@/core/onboarding/onboarding-api';
import { useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { screenNames } from '../page-kinds';
import { useVisitorPlace } from '../use-visitor-place';

/** In kilometres. */
const AROUND = 5;

export function useCarousel() {
  const { navigate } = useAppNavigation();
  const locale = useAppSelector((state) => state.Locale.locale);
  const language = getLangCodeFromLocale(locale);
  const place = useVisitorPlace();
  const [front, setFront] = useState(0);

  // the slides don't wait for the position: the ones from around there take their place
  const { latitude = '', longitude = '', address = '' } = place ?? {};
  // The joined string tells one request from another: without a place it is 'en,,' and with one
  // 'en,12.9,77.6'. The address is sent along but isn't part of it.
  const slides = useFetched(
    () =>
      onboardingApi.GetHostOnboardingData({
        latitude,
        longitude,
        radius: AROUND,
        address,
        locale: language,
      }),
    [language, latitude, longitude].join(),
  );

  // Counts the first slide, which bringToFront can't do because front is 0 from the start.
  useEffect(() => void screen(screenNames[0], { activity: 'screenload' }), []);

  const report = (activity: string) =>
    void track('link_clicked', { activity, screenName: screenNames[front] });

  return {
    place,
    slides,
    front,
    bringToFront(index: number) {
      // SlideRow also reports its index when it mounts. Without this check the first slide would
      // count twice.
      if (index === front) return;
      setFront(index);
      if (screenNames[index]) void screen(screenNames[index], { activity: 'screenload' });
    },
    login() {
      report('login_click');
      navigate('NewLoginScreen');
    },
    openFaq() {
      report('FAQ_click');
      navigate('CustomWebView', { url: faqPageFor(locale), title: 'FAQs' });
    },
    addCar() {
      report('Add_car_click');
      // Also falls to the other branch while the slides are still loading, since there is no
      // meta_data yet.
      if (slides.data?.meta_data?.car_onboarding_exp) {
        navigate('AddCarLicense', { isExperiment: true });
      } else {
        navigate('AddCarDetails');
      }
      sendAttributionEvent('start_earning');
    },
  };
}
