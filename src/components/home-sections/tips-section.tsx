/*
 * Lists tips as rows with a thumbnail, a title and a call to action. Pressing a video tip plays it
 * in a sheet on this screen; any other tip becomes a navigation request for the caller. The tip
 * being watched is the only state of the list: setting it gives the sheet its video and label, and
 * closing the sheet clears it. Without items nothing is drawn, not even the heading.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { SectionHeading } from '@/components/section-heading/section-heading';
import { previewOf } from '@/components/video/player-page';
import type { ForYouTip, HomeSections } from '@/core/home/types';
import type { HomeRouteRequest } from '@/navigation/routes/home-page-codes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { VideoSheet } from './video-sheet';

interface Props {
  sectionData?: HomeSections['for_you_tips'];
  handleNavigationChange: (request: HomeRouteRequest) => void;
}

/** Short reads and videos that make better hosts. */
export function TipsSection({ sectionData, handleNavigationChange }: Props) {
  const [watched, setWatched] = useState<ForYouTip>();
  const { heading, items = [] } = sectionData ?? {};
  // Must come after `useState`, as hooks may not be skipped when the items arrive or go away.
  if (!items.length) return null;

  // Any type but `video` is handed to the caller, with `app_page` passed on as it is, even when
  // undefined. A tip with a target of "a" gives a `blog_url` of "a"; one with no target or an
  // empty one gives a request without that key.
  function press(tip: ForYouTip) {
    const { type, app_page, target } = tip.action;
    if (type === 'video') setWatched(tip);
    else handleNavigationChange({ app_page, ...(target && { blog_url: target }) });
  }
  return (
    <View>
      {heading ? <SectionHeading heading={heading} customStyles={styles.heading} /> : null}
      {items.map((tip, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={() => press(tip)}
          style={[styles.row, index > 0 && styles.next]}
        >
          <Thumbnail {...tip} />
          <View style={styles.texts}>
            <Text style={typography.title1Default}>{tip.title}</Text>
            <View style={styles.foot}>
              <Text style={typography.captionSecondary}>{tip.duration}</Text>
              <View style={styles.cta}>
                <Text style={[typography.overlineTintedPrimary, styles.ctaText]}>{tip.cta}</Text>
                <Icon name="chevron-right" size={16} color={theme['color-icon-primary']} />
              </View>
            </View>
          </View>
        </TouchableOpacity>
      ))}
      <VideoSheet
        video={watched?.action.video_id}
        label={watched?.title}
        onClose={() => setWatched(undefined)}
      />
    </View>
  );
}

/** Of a video its own picture, or the tip's when that can't be had. */
function Thumbnail({ image_url, action: { type, video_id } }: ForYouTip) {
  // Belongs to the single thumbnail, so one preview that can't be loaded doesn't affect the other
  // rows.
  const [failed, setFailed] = useState(false);
  // The preview is tried only for a video with an id. When it fails, `failed` turns true and the
  // next render falls back to `image_url`. Should that fail as well, the state is already true and
  // nothing changes, so there is no endless retrying.
  const preview = type === 'video' && video_id && !failed ? previewOf(video_id) : undefined;
  return (
    <View style={styles.thumbnail}>
      <Image
        source={{ uri: preview ?? image_url }}
        onError={() => setFailed(true)}
        style={styles.picture}
        resizeMode="cover"
      />
      {type === 'video' && <TenantAssets.Play width={24} height={24} />}
    </View>
  );
}

/**
 * `next` goes to rows after the first, so three tips have two lines between them and none on top.
 * In the thumbnail the picture is taken out of the layout and fills the box, which leaves the play
 * icon, drawn later, centred above it.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 0 },
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 16, paddingVertical: 16 },
  next: { borderTopWidth: 1, borderColor: theme['color-border'] },
  thumbnail: {
    width: '35%',
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: theme['color-background-section'],
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { flex: 1, justifyContent: 'space-between', gap: 8 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  cta: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto' },
  ctaText: { textTransform: 'uppercase', textDecorationLine: 'underline' },
});
