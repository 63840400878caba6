/*
 * Shows hosts' stories as a row of cards, each with a video, a heading with some words
 * highlighted, and the host's details. The section reports once that it has loaded, and each card
 * reports when its video is played, together with its position in the list.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/card/card';
import { CardRow } from '@/components/card/card-row';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { VideoPlayer } from '@/components/video/video-player';
import type { SectionOf, Testimonial } from '@/core/onboarding/landing';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { SectionTitle } from './section-title';
import { useLandingEvents } from './use-landing-events';

export function TestimonialsSection({ section }: { section: SectionOf<'testimonials'> }) {
  const { report, videoPlayed } = useLandingEvents();
  const reportLoad = useEffectEvent(() => report('testimonial_load'));
  // The empty list makes this run on mounting only. The effect event still sees the current report
  // function, which is why it need not be listed.
  useEffect(() => reportLoad(), []);
  // A card without a video is left out, but positions still count the whole list: if the first
  // card has none, the second one is reported as 2.
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <SectionTitle>{section.title}</SectionTitle>
      </View>
      <CardRow items={section.cards} keyOf={(_, index) => String(index)}>
        {(card, index) =>
          card.video_url && <Story {...card} onPlay={() => videoPlayed(index + 1)} />
        }
      </CardRow>
    </View>
  );
}

function Story({
  video_url,
  video_heading = '',
  highlighted_texts_index: highlighted,
  user_dp_url,
  user_details,
  onPlay,
}: Testimonial & { onPlay: () => void }) {
  // At 80% of the column, a card in a column of 400 is 320 wide, which leaves room for the edge of
  // the next.
  const width = useColumnWidth() * 0.8;
  // The heading is split at spaces, and highlighted holds word positions from 0. With "Earn while
  // you sleep" and [0, 3], "Earn" and "sleep" are coloured. Each word gets its space back, as
  // splitting removes it.
  return (
    <Card style={[styles.card, { width }]}>
      <VideoPlayer video={video_url} label={video_heading} onPlay={onPlay} style={styles.video} />
      <View style={styles.words}>
        <Text style={[typography.subheadDefault, styles.heading]}>
          {video_heading.split(' ').map((word, index) => (
            <Text
              key={index}
              style={highlighted.includes(index) && { color: theme['color-text-primary'] }}
            >
              {`${word} `}
            </Text>
          ))}
        </Text>
        {user_dp_url && <Image source={{ uri: user_dp_url }} style={styles.portrait} />}
      </View>
      <Text style={typography.title1Default}>{user_details?.name}</Text>
      <Text style={typography.body2Secondary}>{user_details?.info}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 32 },
  title: { marginHorizontal: 16 },
  card: { padding: 12 },
  video: { height: 185 },
  words: { flexDirection: 'row', columnGap: 12, marginVertical: 12 },
  heading: { flex: 1 },
  portrait: { width: 48, height: 48, borderRadius: 24 },
});
