import type { HomeSectionKey } from '@/core/home/types';

import type { PageSection } from '../section-list';

import { actionCards } from './action-cards';
import { blockInfo, carArrival, supportNumber } from './alerts';
import { academyBanners, banners } from './banners';
import { bookings } from './bookings';
import { forYouCards, infoBanner, multicarHosts, tips, tools, videos } from './landing-page';
import { extensions, listings, newListings } from './listings';
import { bookingRows, checklistAlerts, payments, promotions } from './older-layout';

/** What is drawn for each key in the server's order. */
const sections: Record<HomeSectionKey, PageSection | undefined> = {
  info_banner: infoBanner,
  action_cards: actionCards,
  action_tools: tools,
  booking_cards: bookings,
  // the header shows what the host has earned
  payout_cards: undefined,
  for_you_cards: forYouCards,
  for_you_videos: videos,
  banners,
  multicar_host_carousel: multicarHosts,
  for_you_tips: tips,
  listing_cards: listings,
  one_click_listing_suggestions: newListings,
  one_click_listing_extension: extensions,
  host_academy_banners: academyBanners,
  show_support_number_card: supportNumber,
};

/** Where the server gives no order. */
const usualOrder: readonly HomeSectionKey[] = [
  'action_cards',
  'action_tools',
  'booking_cards',
  'for_you_cards',
  'for_you_videos',
  'banners',
  'multicar_host_carousel',
  'for_you_tips',
  'listing_cards',
  'one_click_listing_suggestions',
  'one_click_listing_extension',
  'host_academy_banners',
  'show_support_number_card',
];

/** Stand below the server's sections, in every layout. */
const always = [promotions, carArrival, blockInfo, checklistAlerts, bookingRows, payments];

/** The whole page from top to bottom. A key that comes twice is drawn twice. */
export const pageOf = (order: readonly HomeSectionKey[] = usualOrder): readonly PageSection[] => [
  ...order.flatMap((key) => sections[key] ?? []),
  ...always,
];
