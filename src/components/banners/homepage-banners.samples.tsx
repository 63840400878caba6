/*
 * Shows the banner carousel with data of one sandbox host, cut into different selections by
 * `carousel`.
 */
import { View } from 'react-native';

import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { bannersAnswer } from '@/core/home/types';

import { banners } from '../../../sandbox/worlds/home/sections';

import { HomepageBanners } from './homepage-banners';

const host = sandboxHosts['a home page with things that the app doesn’t know'];
const answer = fromSandbox(bannersAnswer, banners(host, host.cars[0]));

/**
 * The negative margin widens the carousel by 16 on either side. Presses do nothing here.
 */
const carousel = (items: typeof answer.banners, aspectRatio?: number) => () => (
  <View style={{ marginHorizontal: -16 }}>
    <HomepageBanners items={items} aspectRatio={aspectRatio} handleItemPress={() => {}} />
  </View>
);

/**
 * The slices count from 0: `slice(1, 3)` takes the second and third banner, `slice(2, 3)` the
 * third alone. Samples without a ratio leave it to the component.
 */
export const homepageBannerSamples: Samples = {
  'Pictures, and one banner of an unknown kind': carousel(answer.banners, 1.95),
  'Of the host academy': carousel(answer.host_academy_banners, 1.48),
  'A single one': carousel(answer.banners.slice(0, 1)),
  'A video': carousel(answer.host_academy_banners.slice(1, 3), 1.48),
  'A document': carousel(answer.host_academy_banners.slice(2, 3)),
};
