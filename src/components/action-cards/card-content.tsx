/*
 * Holds the inner part of a carousel card, one component for each card type, behind the lookup
 * `cardContents`. The carousel picks a component by the card's `type` and draws the frame, the
 * picture and the actions itself. A primary card looks up once more, by `card_name`, whether
 * figures belong below its texts. A press on a nudge in those figures travels up through
 * `onNudge`.
 */
import type { ComponentType } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { TooltipIcon } from '@/components/tooltip/tooltip-icon';
import type { ActionCarouselCard, CardNudge } from '@/core/home/card-types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { StatsCardV1, StatsCardV2 } from './card-statistics';

/**
 * All the contents share these props, so that the carousel can draw whichever it finds without
 * telling them apart. The sub-cards have no nudge and leave `onNudge` unused.
 */
interface Props {
  card: ActionCarouselCard;
  onNudge: (nudge: CardNudge) => void;
}

/** Of the primary cards, two show figures. */
const statistics: Record<string, ComponentType<Props>> = {
  view_search_rank_ctr: StatsCardV1,
  view_search_rank_ctr_new: StatsCardV2,
};

/**
 * Shows the first sub-heading and leaves out the others. With a background picture the texts
 * narrow to 70%, to keep them mostly clear of it.
 */
function PrimaryCard({ card, onNudge }: Props) {
  const { card_name = '', heading, sub_headings, todos, bg_image } = card;
  // The name comes from the answer. Without the `hasOwn` check a name such as 'toString' would
  // find a function inherited from Object and be drawn as a component.
  const Statistics = Object.hasOwn(statistics, card_name) ? statistics[card_name] : undefined;
  return (
    <View style={styles.primary}>
      <View style={[styles.texts, bg_image ? styles.besidePicture : null]}>
        {heading ? <Text style={typography.subheadDefault}>{heading}</Text> : null}
        {sub_headings[0] ? <Text style={typography.body2Secondary}>{sub_headings[0]}</Text> : null}
        {todos.map(({ text, checked }, index) => (
          <View key={index} style={styles.todo}>
            <View style={[styles.mark, checked && styles.checked]}>
              <Icon name="check" size={12} color="white" />
            </View>
            <Text style={[typography.body2Default, styles.todoText]}>{text}</Text>
          </View>
        ))}
      </View>
      {Statistics && <Statistics card={card} onNudge={onNudge} />}
    </View>
  );
}

/**
 * The empty view keeps the start of the row occupied: with 'space-between' a lone tooltip would
 * otherwise move to the start. The row is at least 34 high, like the icon, so headings begin at
 * the same height with or without one.
 */
const SubCardTop = ({ heading_icon, tooltip }: ActionCarouselCard) => (
  <View style={styles.top}>
    {heading_icon ? (
      <Image source={{ uri: heading_icon }} style={styles.headingIcon} resizeMode="contain" />
    ) : (
      <View />
    )}
    {tooltip?.text ? <TooltipIcon {...tooltip} text={tooltip.text} size={16} /> : null}
  </View>
);

/**
 * A missing heading colour becomes white, while a missing sub-heading colour gives no style at
 * all, so the colour of the typography stays.
 */
const coloursOf = ({ heading_color = 'white', subheading_color }: ActionCarouselCard) => ({
  heading: { color: heading_color },
  subHeading: subheading_color ? { color: subheading_color } : undefined,
});

/**
 * Puts each sub-heading in a text of its own, on its own line.
 */
function SubCard({ card }: Props) {
  const colours = coloursOf(card);
  return (
    <View style={styles.texts}>
      <SubCardTop {...card} />
      <Text style={[typography.subheadInverse, colours.heading]}>{card.heading}</Text>
      {card.sub_headings.map((line, index) => (
        <Text key={index} style={[typography.body2Inverse, colours.subHeading]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * Joins the sub-headings with spaces into one running text, so ['Up', 'today'] reads 'Up today',
 * and adds the labelled `info` below when there is one.
 */
function SubCardV2({ card }: Props) {
  const colours = coloursOf(card);
  const { heading, sub_headings, info } = card;
  return (
    <View style={styles.texts}>
      <SubCardTop {...card} />
      <Text style={[typography.title1Inverse, colours.heading]}>{heading}</Text>
      <Text style={[typography.captionInverse, colours.subHeading]}>{sub_headings.join(' ')}</Text>
      {info && (
        <View style={styles.info}>
          <Text style={[typography.captionInverse, colours.subHeading]}>{info.label}</Text>
          <Text style={[typography.subheadInverse, colours.heading]}>{info.text}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * `satisfies` makes the compiler demand an entry for each card type, yet keeps the exact keys. A
 * type added to the card's union fails to compile until it has a content here.
 */
export const cardContents = {
  'primary-card': PrimaryCard,
  'sub-card': SubCard,
  'sub-card-v2': SubCardV2,
} satisfies Record<NonNullable<ActionCarouselCard['type']>, ComponentType<Props>>;

/**
 * The radius of 9 is half of the mark's 18, which makes it a circle. An unchecked mark keeps its
 * white tick and differs by its grey ground alone.
 */
const styles = StyleSheet.create({
  primary: { gap: 16 },
  texts: { gap: 4 },
  besidePicture: { width: '70%' },
  todo: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  todoText: { flex: 1 },
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: theme['color-border'],
  },
  checked: { backgroundColor: theme['color-background-primary'] },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    minHeight: 34,
    marginBottom: 8,
  },
  headingIcon: { width: 34, height: 34 },
  info: { marginTop: 8 },
});
