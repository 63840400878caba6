/*
 * Runs the questionnaire: fetches the questions in the visitor's language, picks the page to show,
 * records each answer and leads on to the landing once both pages are answered. Answers live in
 * the route's parameters, while the opened page is local state. Page loads and answers are
 * reported as events, some of them on two channels with different screen names.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { track, trackCT } from '@/core/analytics/analytics';
import { useEventContext } from '@/core/analytics/use-event-context';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { userLocaleActions } from '@/core/locale/user-locale-actions';
import { onboardingApi } from '@/core/onboarding/onboarding-api';
import type { PageKey, QuestionnaireCard } from '@/core/onboarding/questionnaire';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFetched } from '@/core/utils/use-fetched';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';

import { useOnboardingFrame } from '../frame/onboarding-frame';

const screenNames = { p1: 'retail_or_professional', p2: 'do_you_have_a_car' };

/** The main channel knows the two pages by each other's names, and has for years. */
const mainChannelNames = { p1: screenNames.p2, p2: screenNames.p1 };

export function useQuestionnaire() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const navigation = useNavigation();
  const { choose } = useOnboardingFrame();
  const { device_id, city, locale } = useEventContext();
  const isCityOpen = useAppSelector(
    ({ UserLocale }) => UserLocale.userSelectedLocale.APP_CITY_SELECTED_LOCALLY,
  );
  const language = getLangCodeFromLocale(locale);

  // with the route they outlast a change of language, which draws the screen anew
  const { answers = {} } = useRouteParams('OnboardingInit');
  const keep = (next: typeof answers) => navigation.setParams({ answers: next } as never);

  const questions = useFetched(() => onboardingApi.GetOnboardingQuestionnaire(language), language);
  const [opened, setOpened] = useState<PageKey>();
  // The server names the first page; that holds until an answer or a step back opens another.
  // Before the data arrives there is no key, and so no page.
  const pageKey = opened ?? questions.data?.first;

  const reportLoad = useEffectEvent(() => {
    const screenName = 'do_you_have_a_car';
    void track('link_clicked', { activity: 'screenload', screenName, device_id, city, locale });
  });
  useEffect(() => {
    reportLoad();
    dispatch(userLocaleActions.getCountryCities()).catch(() => {});
  }, [dispatch]);

  const reportPage = useEffectEvent((page: PageKey) => {
    const activity = 'screenload';
    const fields = { 'Event Screen': screenNames[page], category_id: activity, activity, city };
    void trackCT('link_clicked', fields);
  });
  // Runs when the page changes. The event function reads the city of the latest render, so a
  // change of city alone doesn't report the page again.
  useEffect(() => {
    if (pageKey) reportPage(pageKey);
  }, [pageKey]);

  function leadOn(data: typeof answers) {
    const openLanding = () => navigate('OnboardingLanding', { data });
    // With the flag off the landing opens at once. Otherwise opening it is handed to choose as the
    // step that follows the city.
    if (!isCityOpen) return openLanding();
    choose('city', openLanding);
    const screenName = 'city_selection';
    const activity = 'screenload';
    void track('link_clicked', { activity, screenName, device_id, locale: language });
    void trackCT('link_clicked', {
      'Event Screen': screenNames.p2,
      category_id: screenName,
      activity,
    });
  }

  return {
    questions,
    page: pageKey && questions.data?.pages[pageKey],
    answer({ title, value }: QuestionnaireCard) {
      const page = pageKey && questions.data?.pages[pageKey];
      if (!page) return;
      const name = title.toLowerCase().replaceAll(' ', '_');
      const screenName = mainChannelNames[pageKey];
      void track('link_clicked', { activity: name, screenName, device_id, city, locale });
      void trackCT('link_clicked', {
        'Event Screen': screenNames[pageKey],
        category_id: name,
        activity: 'click',
        city,
      });
      // Answers are nested by page: a card of value "yes" on page p1 with key "owner" gives { p1:
      // { owner: "yes" } }, beside what p2 already holds.
      const next = { ...answers, [pageKey]: { [page.key]: value } };
      keep(next);
      setOpened('p2');
      // Checks next, because answers still holds what this render began with.
      if (next.p1 && next.p2) leadOn(next);
    },
    /** From the second question to the first. */
    goBack:
      pageKey === 'p2'
        ? () => {
            // Drops the answer to p2. If it stayed, answering p1 again would complete the pair and
            // lead on without showing the second question.
            keep({ p1: answers.p1 });
            setOpened('p1');
          }
        : undefined,
  };
}
