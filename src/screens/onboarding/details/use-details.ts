/*
 * Gathers what a details page needs: its content, its neighbours in the order of screens, and the
 * handlers for its links. The route's type decides what is asked for, and only the map waits for
 * the visitor's place. A change of area or city goes into the query, whose JSON is the key for
 * fetching, so the content follows it. Clicks are reported before the navigation they cause.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { screen, track } from '@/core/analytics/analytics';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { faqPageFor } from '@/core/onboarding/faq-page';
import { onboardingApi } from '@/core/onboarding/onboarding-api';
import { useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';

import { isCitySettled } from '../frame/use-visitor-city';
import { pageKinds } from '../page-kinds';
import { useVisitorPlace } from '../use-visitor-place';
import { usualCentre } from '../usual-centre';

import type { Area } from './map/use-map-area';

/** In kilometres. */
const AROUND = 5;

export function useDetails() {
  const { type, screensOrder = [], ...slide } = useRouteParams('OnboardingDetails');
  const { navigate, push, popToTop } = useAppNavigation();
  const locale = useAppSelector((state) => state.Locale.locale);
  // The type comes from the route, so only own keys count: a name such as "toString" would
  // otherwise find something inherited.
  const kind = Object.hasOwn(pageKinds, type)
    ? pageKinds[type as keyof typeof pageKinds]
    : undefined;
  const screenName = kind && `${kind.screenName}_details`;

  // only the map has to know where the visitor is
  const place = useVisitorPlace(type === 'map');
  const isReady = type !== 'map' || place !== undefined;
  const [area, setArea] = useState<Area>();

  const { APP_CITY = 'bangalore', APP_COUNTRY } = useAppSelector(
    ({ UserLocale }) => UserLocale.userSelectedLocale,
  );
  // The usual city may still give way, so its country isn't passed on as the visitor's.
  const country = useAppSelector(isCitySettled) ? APP_COUNTRY : undefined;
  // The store gives just the first value; later ones come through setCity.
  const [city, setCity] = useState(APP_CITY.toLowerCase());

  /** Where the map begins: at the visitor's place, else where the slide's map was. */
  const { latitude, longitude } = { ...slide, ...place };
  // An area reported by the map replaces the starting values as a whole. Until then the radius is
  // 5.
  const around = area ?? {
    latitude: latitude ?? '',
    longitude: longitude ?? '',
    radius: AROUND,
    address: place?.address ?? '',
  };
  const query = {
    screen_type: type,
    locale: getLangCodeFromLocale(locale),
    ...(type === 'map' && around),
    ...(type === 'earnings' && { city_link_name: city }),
  };
  // The key stays undefined until a map has its place.
  const page = useFetched(
    () => onboardingApi.GetOnboardingDetails(query),
    isReady ? JSON.stringify(query) : undefined,
  );

  // The screen's name comes last, so the fields can't replace it.
  const report = (activity: string, fields?: object) =>
    void track('link_clicked', { activity, ...fields, screenName });
  const reportView = useEffectEvent(() => void (screenName && screen(screenName)));
  useEffect(() => reportView(), []);

  // With the order "earnings", "map" and the type "map", the position is 1: previous opens
  // "earnings", and next is undefined, as index 2 is past the end. On the first page, index -1
  // finds nothing either.
  const position = screensOrder.indexOf(type);
  /** A page of its own, so that the phone's back button goes through them one by one. */
  const opens = (next: string | undefined, activity: string) =>
    next === undefined
      ? undefined
      : () => {
          report(activity);
          push('OnboardingDetails', { type: next, screensOrder });
        };

  return {
    type,
    color: kind?.color,
    page,
    place,
    centre: latitude && longitude ? { latitude, longitude } : usualCentre,
    country,
    setArea,
    setCity,
    report,
    previous: opens(screensOrder[position - 1], 'previous_button_click'),
    next: opens(screensOrder[position + 1], 'next_button_click'),
    // Leaves the whole pile of pushed pages at once, however many neighbours were opened.
    goBack() {
      report('back_click');
      popToTop();
    },
    openFaq() {
      report('FAQ_click');
      navigate('CustomWebView', { url: faqPageFor(locale), title: 'FAQs' });
    },
    addCar() {
      report('Add_car_click');
      navigate('AddCarDetails');
    },
  };
}
