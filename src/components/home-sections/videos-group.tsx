/*
 * Shows the section's videos in a carousel that moves only by hand, each with its list of benefits
 * underneath. The carousel tells each slide whether it is the active one; the slide passes that to
 * the player and reports itself as seen. Plays are reported too, and both reports carry the
 * slide's place in the row.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/card/card';
import { CarouselWithIndicators } from '@/components/carousel/carousel-with-indicators';
import { SectionHeading } from '@/components/section-heading/section-heading';
import { VideoPlayer } from '@/components/video/video-player';
import { reportOnHome } from '@/core/home/report';
import type { ForYouVideo, HomeSections } from '@/core/home/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  sectionData?: HomeSections['for_you_videos'];
}

/** Stories of other hosts. */
export function VideosGroup({ sectionData }: Props) {
  const { heading, items = [] } = sectionData ?? {};
  // With no videos the heading goes as well, so no empty card is left on the screen.
  if (!items.length) return null;
  return (
    <View>
      {heading ? <SectionHeading heading={heading} /> : null}
      <Card style={styles.card}>
        <CarouselWithIndicators
          itemsLength={items.length}
          autoPlay={false}
          indicatorColor={theme['color-background-titlebar']}
        >
          {({ index, isActive }) => (
            <VideoComp video={items[index]} number={index + 1} isActive={isActive} />
          )}
        </CarouselWithIndicators>
      </Card>
    </View>
  );
}

interface VideoProps {
  video: ForYouVideo;
  /**
   * Counted from 1, unlike the index: the first video is 1 in the reports.
   */
  number: number;
  isActive: boolean;
}

function VideoComp({ video: { video_id, benefits }, number, isActive }: VideoProps) {
  // For the second video, coming into view gives "video_carousel_swipe_2" and a play gives
  // "video_click_2", both with 2 as the value.
  const report = (activity: string, second: string) =>
    reportOnHome(
      { activity: `${activity}_${number}` },
      { category_id: 'video_carousel', activity: second, values: number },
    );
  // An effect event sees the latest number without being a dependency, so a changed number alone
  // sends no report.
  const reportSeen = useEffectEvent(() => report('video_carousel_swipe', 'visible'));
  useEffect(() => {
    // A slide that is active when first drawn is reported without a swipe, and one that is swiped
    // back to is reported again.
    if (isActive) reportSeen();
  }, [isActive]);
  // Without a video id the slide keeps its benefits and leaves out the player.
  return (
    <View>
      {video_id ? (
        <VideoPlayer
          video={video_id}
          label={benefits[0]?.title ?? translate('own', 'video')}
          isInView={isActive}
          onPlay={() => report('video_click', 'click')}
          style={styles.video}
        />
      ) : null}
      <View style={styles.benefits}>
        {benefits.map(({ icon, title, caption }, index) => (
          <View key={index} style={styles.benefit}>
            <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
            <View style={styles.texts}>
              <Text style={typography.title1Default}>{title}</Text>
              {caption ? <Text style={typography.body2Secondary}>{caption}</Text> : null}
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The card cuts off what reaches past its edge, so the player needs no rounding of its own.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, overflow: 'hidden' },
  video: { height: 216, borderRadius: 0 },
  benefits: { gap: 16, padding: 16, paddingBottom: 4 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 36, height: 36 },
  texts: { flex: 1 },
});
