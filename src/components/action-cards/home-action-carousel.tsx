/*
 * Shows the cards of an answer side by side, reports those that come into view and routes the
 * presses on them. Cards are filtered on each render from `items` and the list of dismissed names,
 * so dismissing never changes the answer itself. A press on a button, a nudge or a link with a
 * page goes to the owner; a link without a page puts the card away here and tells the server.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card/card';
import { CardRow } from '@/components/card/card-row';
import { useColumnWidth } from '@/components/screen/use-column-width';
import type { ActionCarouselAction, ActionCarouselCard, CardNudge } from '@/core/home/card-types';
import { AcknowledgeActionCard } from '@/core/home/home-api';
import { reportOnHome } from '@/core/home/report';
import { theme } from '@/theme/theme';

import { CardAction } from './card-action';
import { cardContents } from './card-content';
import { CardPicture } from './card-picture';

/**
 * `items` must stay the same array between answers: a new array, even with equal cards, counts as
 * a new answer and brings the dismissed cards back.
 */
interface Props {
  items: ActionCarouselCard[];
  handleOnPress: (action: ActionCarouselAction | CardNudge, cardName?: string) => void;
}

function reportSeen({ card_name = '' }: ActionCarouselCard) {
  reportOnHome(
    {
      activity: `new_homepage_action_card_visible_${card_name}`,
      title: card_name,
      screenName: 'HomeScreen',
    },
    { category_id: 'new_homepage_action_card', activity: 'visible', values: card_name },
  );
}

/** What the host can do next and how the car does, as cards side by side. */
export function HomeActionCarousal({ items, handleOnPress }: Props) {
  // Names, not indexes or cards, so one dismissal hides all the cards that share the name.
  const [dismissed, setDismissed] = useState<string[]>([]);
  // a newer answer of the server counts more
  const [last, setLast] = useState(items);
  // Sets state during the render, which makes React render again at once, before anything is
  // drawn. An effect would first show the new answer with the old dismissals. The comparison stops
  // the loop, as `last` equals `items` in the second pass.
  if (last !== items) {
    setLast(items);
    setDismissed([]);
  }
  // Leaves 60 of the column free, so that the next card can peek in: a column of 360 gives primary
  // cards of 300. The other cards are 200 wide.
  const width = useColumnWidth() - 60;

  // Hides the card first, without waiting for the server, and ignores a failed request. A card
  // without a name adds an empty name, which the filter below never matches, so it stays.
  function dismiss({ card_name = '' }: ActionCarouselCard) {
    setDismissed((names) => [...names, card_name]);
    // a card that the server still shows comes back with the next refresh
    AcknowledgeActionCard({ key: card_name }).catch(() => {});
    reportOnHome(
      { activity: 'new_homepage_action_card_click', title: card_name },
      { category_id: 'new_homepage_action_card', activity: 'sub_card_click', values: card_name },
    );
  }
  const shown = items.filter(
    (card) => showsSomething(card) && !(card.card_name && dismissed.includes(card.card_name)),
  );
  // The index in the key is the one in `items`, not in `shown`. With two cards 'offer' and one
  // 'price', the last keeps the key 'price 2' after the offers leave; counted among the shown it
  // would become 'price 0' and be mounted anew.
  return (
    <CardRow items={shown} keyOf={(card) => keyOf(card, items.indexOf(card))} onSeen={reportSeen}>
      {(card) => {
        const { type, card_name, bg_color, bg_image, actions } = card;
        // Without a type there is no content, but the card's actions are still drawn.
        const Content = type && cardContents[type];
        const isPrimary = type === 'primary-card';
        // The picture fades into this same colour, so both get it from here. An empty `bg_color`
        // falls back to the dark one too.
        const background = isPrimary ? theme['color-background-white'] : bg_color || dark;
        return (
          <Card
            style={[styles.card, { width: isPrimary ? width : 200, backgroundColor: background }]}
          >
            {bg_image ? <CardPicture address={bg_image} background={background} /> : null}
            {Content && (
              <Content card={card} onNudge={(nudge) => handleOnPress(nudge, card_name)} />
            )}
            {actions.length > 0 && (
              <View style={styles.actions}>
                {actions.map((action, index) => (
                  <CardAction
                    key={index}
                    action={action}
                    onPress={() =>
                      action.type === 'button' || action.app_page
                        ? handleOnPress(action, card_name)
                        : dismiss(card)
                    }
                  />
                ))}
              </View>
            )}
          </Card>
        );
      }}
    </CardRow>
  );
}

/** Of a card that a newer server sends, the app may know neither the texts nor the buttons. */
const showsSomething = ({
  type,
  heading,
  sub_headings,
  todos,
  stats,
  actions,
}: ActionCarouselCard) =>
  actions.length > 0 ||
  Boolean(type && (heading || sub_headings.length || todos.length || stats.length));

/** Several cards can have one name, and some have none. */
const keyOf = ({ card_name = '' }: ActionCarouselCard, index: number) => `${card_name} ${index}`;

/**
 * Declared below its use, which works because the component reads it when it renders, after the
 * module has run to its end.
 */
const dark = theme['color-background-titlebar'];

/**
 * Clips the picture, which is placed absolutely and would otherwise cover the card's corners.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, overflow: 'hidden' },
  actions: { flexGrow: 1, justifyContent: 'flex-end', marginBottom: -8 },
});
