/*
 * Gives the header its three handlers, for language, city and login. Each first reports the click
 * and then acts: the choices open the frame's sheet, and login navigates to the visitor's login
 * route. The place picks the names that the reports carry.
 */
import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { useLoginRoute } from '../use-login-route';

import { type Choice, useOnboardingFrame } from './onboarding-frame';

/** What the main channel hears of the header's links, by the page below it. */
const places = {
  landing: {
    eventScreen: 'FTU_landing_screen',
    language: { activity: 'locale', screenName: 'FTU_landing_screen' },
    city: { activity: 'city', screenName: 'FTU_landing_screen' },
    login: { activity: 'login', screenName: 'FTU_landing_screen' },
  },
  questionnaire: {
    eventScreen: 'OnboardingHeader',
    language: { activity: 'screenload', screenName: 'language_selection' },
    city: { activity: 'screenload', screenName: 'city_selection' },
    login: { activity: 'login', screenName: 'do_you_have_a_car' },
  },
};

export type HeaderPlace = keyof typeof places;

export function useHeaderLinks(place: HeaderPlace) {
  // With eventScreen taken out, the keys left are just the links, so they can type the argument of
  // report.
  const { eventScreen, ...links } = places[place];
  const { device_id, city, locale } = useEventContext();
  const { choose } = useOnboardingFrame();
  const { navigate } = useAppNavigation();
  const loginRoute = useLoginRoute();

  function report(link: keyof typeof links, category_id: string) {
    // For the city link, track gets the locale without the city; trackCT gets both for every link.
    const where = link === 'city' ? { locale } : { city, locale };
    void track('link_clicked', { device_id, ...where, ...links[link] });
    void trackCT('link_clicked', {
      'Event Screen': eventScreen,
      category_id,
      activity: 'click',
      city,
      locale,
    });
  }
  // Returns a handler and doesn't open anything yet. For "city" it reports the category
  // "city_selection".
  const open = (what: Choice) => () => {
    report(what, `${what}_selection`);
    choose(what);
  };

  return {
    chooseLanguage: open('language'),
    chooseCity: open('city'),
    login() {
      report('login', 'login');
      navigate(loginRoute);
    },
  };
}
