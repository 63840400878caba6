/*
 * Holds the building blocks that the detail pages share: the cover, the band with the title,
 * section headings and rows of media cards. They keep no state and draw what the page's data gives
 * them, leaving out a cover that isn't an image and a heading without text. The card rows also
 * tell the page's reporter when they are scrolled.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/card/card';
import { CardRow } from '@/components/card/card-row';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { VideoPlayer } from '@/components/video/video-player';
import type { MediaCard, OnboardingDetailData } from '@/core/onboarding/details';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

export type Report = (activity: string, fields?: object) => void;

export interface PageProps {
  data: OnboardingDetailData;
  /** Of the band with the title. */
  color: string | undefined;
}

/**
 * Covers of another type than an image draw nothing, not even an empty space.
 */
export const Cover = ({ data: { cover } }: Pick<PageProps, 'data'>) =>
  cover?.type === 'image' ? <Image source={{ uri: cover.src }} style={styles.cover} /> : null;

/**
 * Without a colour for the kind of page, the band takes the theme's base background, as the
 * inverse text needs something behind it.
 */
export const TitleBand = ({ data, color }: PageProps) => (
  <View style={[styles.band, { backgroundColor: color ?? theme['color-background-base'] }]}>
    <Text role="heading" style={typography.h6Inverse}>
      {data.title}
    </Text>
    <Text style={typography.body2Inverse}>{data.caption}</Text>
  </View>
);

/**
 * An empty string counts as no heading, so the margins vanish with the text. MediaCards relies on
 * this for rows without a title.
 */
export const PageHeading = ({ children }: { children?: string }) =>
  children ? (
    <Text role="heading" style={[typography.subheadDefault, styles.heading]}>
      {children}
    </Text>
  ) : null;

interface CardsProps {
  title?: string;
  cards: MediaCard[];
  pictureHeight: number;
  report: Report;
}

/** A titled row of pictures and videos. */
export function MediaCards({ title = '', cards, pictureHeight, report }: CardsProps) {
  // A card takes 70% of the column: at 400 it is 280 wide, which leaves part of the next card in
  // view.
  const width = useColumnWidth() * 0.7;
  // The activity's name comes from the title, so a changed title changes what is reported: "Safety
  // Tips" gives "safety_tips_carousel_scrolled".
  const activity = `${title.toLowerCase().replaceAll(' ', '_')}_carousel_scrolled`;
  return (
    <>
      <PageHeading>{title}</PageHeading>
      <CardRow items={cards} keyOf={(_, index) => String(index)} onScroll={() => report(activity)}>
        {(card) => (
          <Card style={[styles.card, { width }]}>
            {card.type === 'image' && (
              <Image source={{ uri: card.url }} style={{ height: pictureHeight }} />
            )}
            {card.type === 'video' && (
              <VideoPlayer video={card.url} label={card.title ?? title} style={styles.video} />
            )}
            <View style={styles.texts}>
              <Text style={typography.title1Default}>{card.title}</Text>
              {card.caption && <Text style={typography.body2Secondary}>{card.caption}</Text>}
            </View>
          </Card>
        )}
      </CardRow>
    </>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', aspectRatio: 1.75, maxHeight: 260 },
  band: { padding: 16, rowGap: 4 },
  heading: { marginHorizontal: 16, marginTop: 24, marginBottom: 12 },
  card: { overflow: 'hidden' },
  video: { height: 160, borderRadius: 0 },
  texts: { padding: 12, rowGap: 4 },
});
