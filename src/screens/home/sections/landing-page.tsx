/*
 * Builds the page sections that draw on the landing page's answer, along with the multicar
 * carousel, which has its own data and fetch flag. The landing page sections spread a shared base
 * that derives loading and content from a section name, and then add what they draw. Their
 * components select the same named section again, so the name in the base and the one in `Content`
 * must agree.
 */
import { ForYouGroup } from '@/components/home-sections/for-you-group';
import { MulticarHostCarousel } from '@/components/home-sections/multicar-host-carousel';
import { ForYouCardsLoader, ToolsGroupLoader } from '@/components/home-sections/placeholders';
import { TipsSection } from '@/components/home-sections/tips-section';
import { ToolsGroup } from '@/components/home-sections/tools-group';
import { TopInfoBanner } from '@/components/home-sections/top-info-banner';
import { VideosGroup } from '@/components/home-sections/videos-group';
import { carPart, isCarPartLoading } from '@/core/home/selectors';
import type { HomeSections } from '@/core/home/types';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

import { useHome } from '../home-context';
import type { PageSection } from '../section-list';

const selectLandingPage = carPart('homeSections');

/**
 * Takes the name first and returns a selector, so it serves both `useAppSelector` and the plain
 * `hasContent` checks. It yields undefined until the answer has data.
 */
const selectSection =
  <Name extends keyof HomeSections>(name: Name) =>
  (state: RootState) =>
    selectLandingPage(state).data?.[name];

/** What all sections of the landing page's one answer have in common. */
const fromLandingPage = (name: keyof HomeSections) => ({
  isLoading: isCarPartLoading('homeSections'),
  // A missing answer, a missing section and an empty list all come out as false.
  hasContent: (state: RootState) => Boolean(selectSection(name)(state)?.items.length),
});

export const infoBanner: PageSection = {
  ...fromLandingPage('info_banner'),
  // Has to stand after the spread, since the later property wins. It calls the shared check again,
  // so a hidden banner has no content even when items are there, and one that isn't hidden still
  // needs items.
  hasContent: (state) =>
    !state.Home.hideTopInfoBanner && fromLandingPage('info_banner').hasContent(state),
  Content: () => <TopInfoBanner sectionData={useAppSelector(selectSection('info_banner'))} />,
  isBand: true,
};

export const tools: PageSection = {
  ...fromLandingPage('action_tools'),
  // The hook runs inside the component, so the handler comes from the context of the screen that
  // draws it.
  Content: () => (
    <ToolsGroup
      sectionData={useAppSelector(selectSection('action_tools'))}
      handleNavigationChange={useHome().handleHomeNavigationChange}
    />
  ),
  Placeholder: ToolsGroupLoader,
};

export const forYouCards: PageSection = {
  ...fromLandingPage('for_you_cards'),
  Content: () => (
    <ForYouGroup
      sectionData={useAppSelector(selectSection('for_you_cards'))}
      handleNavigationChange={useHome().handleHomeNavigationChange}
    />
  ),
  Placeholder: ForYouCardsLoader,
};

export const videos: PageSection = {
  ...fromLandingPage('for_you_videos'),
  Content: () => <VideosGroup sectionData={useAppSelector(selectSection('for_you_videos'))} />,
};

export const tips: PageSection = {
  ...fromLandingPage('for_you_tips'),
  Content: () => (
    <TipsSection
      sectionData={useAppSelector(selectSection('for_you_tips'))}
      handleNavigationChange={useHome().handleHomeNavigationChange}
    />
  ),
};

const selectMulticar = ({ Home }: RootState) => Home.multicarCarouselInfo.data;

function MulticarHosts() {
  const data = useAppSelector(selectMulticar);
  // `hasContent` already asks for a filled list, but the component has its own subscription to the
  // store, and the carousel takes no missing data.
  return data ? <MulticarHostCarousel data={data} /> : null;
}

export const multicarHosts: PageSection = {
  // This flag is separate from the landing page's, so the carousel can still be loading when the
  // other sections are done.
  isLoading: ({ Home }) => Home.multicarCarouselFetching !== false,
  hasContent: (state) => Boolean(selectMulticar(state)?.carousel_list.length),
  Content: MulticarHosts,
};
