/*
 * Collects samples of the home sections and of their loading placeholders, each as a function that
 * returns the section at page width. The data comes from the sandbox's landing page and carousel,
 * passed through the same answer definitions that the core exports for the home page, so the
 * sections get the shape they expect.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { homeSectionsAnswer, multicarAnswer } from '@/core/home/types';

import { landingPage, multicarCarousel } from '../../../sandbox/worlds/home/sections';

import { ForYouGroup } from './for-you-group';
import { MulticarHostCarousel } from './multicar-host-carousel';
import { ForYouCardsLoader, HomeActionCardsLoaders, ToolsGroupLoader } from './placeholders';
import { TipsSection } from './tips-section';
import { ToolsGroup } from './tools-group';
import { TopInfoBanner } from './top-info-banner';
import { VideosGroup } from './videos-group';

const host = sandboxHosts['two cars'];
/**
 * The landing page is built for a host together with one car, here the first of the two.
 */
const { data: sections } = fromSandbox(homeSectionsAnswer, {
  data: landingPage(host, host.cars[0]),
});
/**
 * The carousel requires its data, unlike the other sections, hence the check for `multicar` where
 * its sample is made.
 */
const { data: multicar } = fromSandbox(multicarAnswer, { data: multicarCarousel });

/** As wide as a page. */
const onPage = (section: ReactNode) => () => (
  <View style={{ marginHorizontal: -16 }}>{section}</View>
);
/**
 * Lets the sections be pressed in a sample without leaving it.
 */
const nowhere = () => {};

/**
 * The elements are created once, when this module loads; calling a sample only wraps its element
 * in the page-wide view.
 */
export const homeSectionSamples: Samples = {
  TopInfoBanner: onPage(<TopInfoBanner sectionData={sections?.info_banner} />),
  ToolsGroup: onPage(
    <ToolsGroup sectionData={sections?.action_tools} handleNavigationChange={nowhere} />,
  ),
  ForYouGroup: onPage(
    <ForYouGroup sectionData={sections?.for_you_cards} handleNavigationChange={nowhere} />,
  ),
  VideosGroup: onPage(<VideosGroup sectionData={sections?.for_you_videos} />),
  TipsSection: onPage(
    <TipsSection sectionData={sections?.for_you_tips} handleNavigationChange={nowhere} />,
  ),
  MulticarHostCarousel: onPage(multicar && <MulticarHostCarousel data={multicar} />),
};

export const homePlaceholderSamples: Samples = {
  HomeActionCardsLoaders: onPage(<HomeActionCardsLoaders />),
  ToolsGroupLoader: onPage(<ToolsGroupLoader />),
  ForYouCardsLoader: onPage(<ForYouCardsLoader />),
};
