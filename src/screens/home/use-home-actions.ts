/*
 * Gathers the actions that the home screen hands to its sections and joins them with the router's.
 * Sharing a car runs through a server check that either opens a popup or leads on to the
 * confirmation screen. The add button can fill the same popup, so prompt and visibility are shared
 * state. The popup's own buttons report, close it and then navigate, possibly back through the
 * router.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useRef, useState } from 'react';

import { handleFabActionHelper } from '@/components/listing-prompts/handle-fab-action';
import { reportOnHome } from '@/core/home/report';
import type { ListingSuggestion } from '@/core/home/types';
import { checkListingCreation } from '@/core/listings/listing-api';
import type { ListingCreationPrompt } from '@/core/listings/types';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { useHomeRouter } from './use-home-router';

/** The confirmation screen takes local times. */
const localTime = (moment: string) => format(parseISO(moment), 'yyyy-MM-dd HH:mm');

/**
 * What the home screen's sections, and the pushes and links that reach it, set going. Before a car is
 * shared the server may ask the host to do something else first, in a popup; when it can't be asked, he
 * goes on.
 */
export function useHomeActions() {
  const { navigate } = useAppNavigation();
  const qelId = useAppSelector(({ App }) => App.qelId);
  // Closing the popup leaves the prompt in place, so its text doesn't vanish while the popup is
  // still on its way out. `isVisible` alone tells whether it is open.
  const [prompt, setPrompt] = useState<ListingCreationPrompt>();
  const [isVisible, setVisible] = useState(false);
  const [isChecking, setChecking] = useState(false);
  // read at once, before anything is drawn: a second press comes that soon
  const checking = useRef(false);

  const show = (found: ListingCreationPrompt) => {
    setPrompt(found);
    setVisible(true);
  };

  const handleFabActionNew = () =>
    void handleFabActionHelper(
      { qelId, navigate, eventNames: ['homepage', 'home_create_listings_listing'] },
      ({ action_prompt }) => show(action_prompt),
    );

  // The router needs this handler for requests that lead to adding a car, so the `const` above has
  // to be defined first.
  const router = useHomeRouter(handleFabActionNew);

  const checkListingAndHandleOneClickListingSuggestionClick = async (
    suggestion: ListingSuggestion,
  ) => {
    // The ref blocks a second press at once, whereas `isChecking` changes only with the next
    // render and serves the display.
    if (checking.current) return;
    checking.current = true;
    setChecking(true);
    const { start_time, end_time } = suggestion;
    // A failed check becomes undefined, so the lines that release the lock are reached either way.
    const answer = await checkListingCreation(qelId).catch(() => undefined);
    checking.current = false;
    setChecking(false);

    const event = { category_id: 'one_click_share_car', values: `${start_time} - ${end_time}` };
    // There are three outcomes: an answer with a prompt opens the popup and stops here, an answer
    // without one is reported as a click and goes on, and a failed check goes on without any
    // report.
    if (answer?.action_prompt) {
      reportOnHome(
        { activity: 'homepage_check_listing_one_click_popup_show' },
        { ...event, activity: 'show_popup' },
      );
      return show(answer.action_prompt);
    }
    if (answer) reportOnHome(undefined, { ...event, activity: 'click' });
    navigate('ListingConfirmationScreen', {
      ...suggestion,
      start_time: localTime(start_time),
      end_time: localTime(end_time),
    });
  };

  // The one way out of the popup: it hides it and reports on both channels. `how` completes the
  // first event's name, so `close` gives `homepage_check_listing_popup_close`, while `second`
  // names the activity in the other.
  const leave = (how: string, second: string, more?: object) => {
    setVisible(false);
    reportOnHome(
      { activity: `homepage_check_listing_popup_${how}` },
      { category_id: 'homepage_create_listing', activity: second, ...more },
    );
  };
  const popup = {
    isVisible,
    data: prompt,
    onClose: () => leave('close', 'popup_close'),
    handleActionClick() {
      const app_page = prompt?.app_page;
      leave(`action_${app_page}`, 'popup_click', { app_page });
      // The popup is closed before this, because the request may lead to the add button's handler,
      // which can open it again with a new prompt.
      router.handleHomeNavigationChange({ app_page });
    },
    // Skipping leads to the start of creating a listing, not to the suggestion that was pressed,
    // which isn't kept.
    handleSkipActionClick() {
      leave('skip_action', 'popup_skip_click');
      navigate('DateTimeSelectionScreen', { btnAction: 'create_listing' });
    },
  };
  return {
    ...router,
    handleFabActionNew,
    checkListingAndHandleOneClickListingSuggestionClick,
    isChecking,
    popup,
  };
}
