/*
 * Makes page sections for banners through one factory, so that the kinds differ only in the store
 * field they read, their aspect ratio and the names they report. A press is reported first and
 * then handed to the home context as a navigation request. Both kinds depend on the same `banner`
 * part, so they finish loading together.
 */
import { HomepageBanners } from '@/components/banners/homepage-banners';
import { reportOnHome } from '@/core/home/report';
import { carPart, isCarPartLoading } from '@/core/home/selectors';
import type { HomeBanner } from '@/core/home/types';
import { useAppSelector } from '@/core/store/hooks';

import { requestOf } from '../banner-request';
import { useHome } from '../home-context';
import type { PageSection } from '../section-list';

const selectBanners = carPart('banner');

/** The banners of one kind, with what the second channel of the events calls them. */
function bannerSection(
  name: 'banners' | 'host_academy_banners',
  aspectRatio: number,
  [category_id, prefix]: [category: string, prefix: string],
): PageSection {
  // Made once per kind when the module loads. A component created during a render would be a new
  // type each time, and React would remount it.
  function Banners() {
    const { handleHomeNavigationChange } = useHome();
    const { [name]: items = [], host_academy_milestone_id } = useAppSelector(selectBanners);

    const press = (index: number, banner: HomeBanner) => {
      const { type = '', link, url } = banner;
      // The milestone is spread in as an array so that a missing one leaves no gap. Index 0 with
      // milestone 7, type `web` and link `x` gives `banners_0_7_web_x`, and without the milestone
      // `banners_0_web_x`. The second event counts from one, so the same press is `IAB_1` there.
      const milestone = host_academy_milestone_id ? [host_academy_milestone_id] : [];
      reportOnHome(
        { activity: [name, index, ...milestone, type, link || url || ''].join('_') },
        { category_id, activity: 'click', values: `${prefix}_${index + 1}`, title: url },
      );
      handleHomeNavigationChange(requestOf(banner));
    };
    return <HomepageBanners items={items} aspectRatio={aspectRatio} handleItemPress={press} />;
  }
  return {
    isLoading: isCarPartLoading('banner'),
    hasContent: (state) => Boolean(selectBanners(state)[name]?.length),
    Content: Banners,
  };
}

export const banners = bannerSection('banners', 1.95, ['In_app_banner', 'IAB']);
export const academyBanners = bannerSection('host_academy_banners', 1.48, [
  'host_academy_banner',
  'host_academy_banner',
]);
