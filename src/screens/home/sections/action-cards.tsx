/*
 * Describes the action cards as a section for the home page's list: when they load, whether there
 * is anything to draw, and the component itself. The server's answer carries a flag that chooses
 * between two layouts, each with its own list of items. A press in either is reported first and
 * then goes to the home screen's router with the card's code.
 */
import { HomeActionCards } from '@/components/action-cards/home-action-cards';
import { HomeActionCarousal } from '@/components/action-cards/home-action-carousel';
import { HomeActionCardsLoaders } from '@/components/home-sections/placeholders';
import type { ActionCarouselAction, CardNudge, HomeActionCard } from '@/core/home/card-types';
import { reportOnHome } from '@/core/home/report';
import { carPart, isCarPartLoading } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';

import { useHome } from '../home-context';
import type { PageSection } from '../section-list';

const selectActionCards = carPart('homeActionCards');

function ActionCards() {
  const { handleHomeNavigationChange } = useHome();
  const answer = useAppSelector(selectActionCards);

  const pressRow = ({ app_page, title }: HomeActionCard) => {
    reportOnHome(
      { activity: `homepage_action_card_click_${app_page}`, title },
      { category_id: 'homepage_action_card', activity: 'click', values: title, app_page },
    );
    handleHomeNavigationChange({ app_page });
  };
  // Differs from pressRow in its event names, which keep the two layouts apart in the reports.
  const pressCard = ({ app_page }: ActionCarouselAction | CardNudge, title = '') => {
    reportOnHome(
      { activity: `new_homepage_action_card_click_${app_page}`, title },
      { category_id: 'new_homepage_action_card', activity: 'click', values: title, app_page },
    );
    handleHomeNavigationChange({ app_page });
  };
  return answer.new_homepage_enabled ? (
    <HomeActionCarousal items={answer.data ?? []} handleOnPress={pressCard} />
  ) : (
    <HomeActionCards data={answer} handleItemPress={pressRow} />
  );
}

export const actionCards: PageSection = {
  isLoading: isCarPartLoading('homeActionCards'),
  // Has to look at the same list as ActionCards draws: data with the flag, action_cards without
  // it. A missing list counts like an empty one, and the section then takes no room once loading
  // is over.
  hasContent(state) {
    const { new_homepage_enabled, data, action_cards } = selectActionCards(state);
    return Boolean((new_homepage_enabled ? data : action_cards)?.length);
  },
  Content: ActionCards,
  Placeholder: HomeActionCardsLoaders,
};
