/*
 * Feeds the carousel and the list from a single sandbox answer, so the samples show cards of the
 * same shape as the app parses. The carousel draws the answer's `data`; the list draws its
 * `action_cards`.
 */
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { actionCardsAnswer, type ActionCarouselCard } from '@/core/home/card-types';

import { actionCards } from '../../../sandbox/worlds/home/action-cards';

import { HomeActionCards } from './home-action-cards';
import { HomeActionCarousal } from './home-action-carousel';

const host = sandboxHosts['a home page with things that the app doesn’t know'];
const answer = fromSandbox(actionCardsAnswer, actionCards(host, host.cars[0], []));
/**
 * Copied below with a long text, as an extra last row that shows how the list wraps.
 */
const [card] = answer.action_cards;

/**
 * Gives back a function, so nothing is rendered until a sample is drawn. Slicing `data` by 1 or by
 * 3 drops that many leading cards and brings the later ones to the start of the row.
 */
const carousel = (items: ActionCarouselCard[]) => () => (
  <View style={{ marginHorizontal: -16 }}>
    <HomeActionCarousal items={items} handleOnPress={() => {}} />
  </View>
);

export const actionCardSamples: Samples = {
  'HomeActionCarousal, each kind of card': carousel(answer.data),
  'Its further cards': carousel(answer.data.slice(1)),
  'Its narrow cards': carousel(answer.data.slice(3)),
  'HomeActionCards, the list': () => (
    <View style={{ marginHorizontal: -16 }}>
      <HomeActionCards
        data={{ ...answer, action_cards: [...answer.action_cards, { ...card, text: longText }] }}
      />
    </View>
  ),
};
