/*
 * Shows a row of poster cards and takes the user where a pressed one leads. Each press is reported
 * first; then a card of type `image` opens its picture in a sheet, while any other card navigates
 * straight away. The sheet is driven by one piece of state, the action of the card being shown,
 * and a press on the picture continues to the same navigation step that the other cards use.
 * Without items nothing is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Card } from '@/components/card/card';
import { CardRow } from '@/components/card/card-row';
import { Icon } from '@/components/icon/icon';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { SectionHeading } from '@/components/section-heading/section-heading';
import { reportOnHome } from '@/core/home/report';
import type { ForYouCard, HomeSections } from '@/core/home/types';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { FullWidthPicture } from './full-width-picture';

interface Props {
  sectionData?: HomeSections['for_you_cards'];
  handleNavigationChange: (request: HomeRouteRequest) => void;
}

/**
 * Reports a card that came into view. Spaces in the title become underscores here, so "Wash your
 * car" is sent as "Wash_your_car", whereas a press sends the title unchanged; keep that in mind
 * when matching the two events. A missing title counts as an empty one.
 */
function reportSeen({ title = '', action: { app_page } }: ForYouCard) {
  const name = title.replaceAll(' ', '_');
  reportOnHome(
    { activity: `for_you_card_visible_${app_page ?? ''}`, title: name, screenName: 'HomeScreen' },
    { category_id: 'for_you_card', activity: 'visible', values: name, app_page },
  );
}

function reportPress({ title, action: { app_page } }: ForYouCard) {
  reportOnHome(
    { activity: `for_you_card_click_${app_page ?? ''}`, title },
    { category_id: 'for_you_card', activity: 'click', values: title, app_page },
  );
}

/** What the server thinks this host should know of, as small posters. */
export function ForYouGroup({ sectionData, handleNavigationChange }: Props) {
  // Two posters and 110 units make up the column: at a column width of 390 each poster is (390 -
  // 110) / 2 = 140 wide and at least 1.423 * 140, about 199, high. The height is a minimum, so
  // longer texts stretch the poster instead of being cut.
  const width = (useColumnWidth() - 110) / 2;
  const [shown, setShown] = useState<ForYouCard['action']>();
  const { heading, items = [] } = sectionData ?? {};
  // This return has to stay below the hooks, which must run in the same order on each render,
  // whether or not there are items.
  if (!items.length) return null;

  // Does nothing for an action without `app_page`. The `blog_url` key is added only for a
  // non-empty target, so the handler never gets it with an undefined value.
  const open = ({ app_page, target }: ForYouCard['action']) => {
    if (app_page) handleNavigationChange({ app_page, ...(target && { blog_url: target }) });
  };
  function press(card: ForYouCard) {
    reportPress(card);
    // An image card navigates nowhere yet: keeping its action is what makes the sheet visible, and
    // the way on waits for a press on the picture.
    if (card.action.type === 'image') setShown(card.action);
    else open(card.action);
  }
  return (
    <View>
      {heading ? <SectionHeading heading={heading} /> : null}
      <CardRow items={items} keyOf={(_, index) => String(index)} onSeen={reportSeen}>
        {(card) => (
          <Card onPress={() => press(card)} style={styles.card}>
            <View style={{ width, minHeight: 1.423 * width }}>
              <Image
                source={card.bg_image ? { uri: card.bg_image } : pictures.forYouCard}
                style={styles.picture}
                resizeMode="cover"
              />
              <LinearGradient
                colors={['transparent', 'rgba(0, 0, 0, .78)']}
                locations={[0.2, 0.75]}
                style={StyleSheet.absoluteFill}
              />
              <Text
                style={[typography.captionDefault, styles.tag, !card.tag?.text && styles.noTag]}
              >
                {card.tag?.text}
              </Text>
              <View style={styles.texts}>
                <Text style={[typography.title1Inverse, styles.title]}>{card.title}</Text>
                <View style={styles.cta}>
                  <Text style={[typography.captionInverse, styles.ctaText]}>{card.cta}</Text>
                  <View style={styles.disc}>
                    <Icon name="chevron-right" size={14} color={theme['color-text-default']} />
                  </View>
                </View>
              </View>
            </View>
          </Card>
        )}
      </CardRow>
      <FullWidthPicture
        address={shown?.target}
        isVisible={Boolean(shown)}
        onClose={() => setShown(undefined)}
        onPress={() => {
          // Follows the action and then clears it, which hides the sheet. Closing the sheet
          // through `onClose` clears it too, but without navigating.
          if (shown) open(shown);
          setShown(undefined);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: theme['color-background-base'] },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  tag: {
    alignSelf: 'flex-end',
    margin: 8,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    fontWeight: '500',
    backgroundColor: theme['color-background-white'],
  },
  noTag: { opacity: 0 },
  texts: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, padding: 12 },
  title: { fontSize: 14, lineHeight: 18, letterSpacing: 0 },
  cta: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ctaText: { flexShrink: 1 },
  disc: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: theme['color-background-white'],
  },
});
