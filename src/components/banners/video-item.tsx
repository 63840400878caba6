/*
 * Plays a banner's video while its slide is in view, the host hasn't paused it and the page around
 * it can be seen. `paused` holds the first two conditions, and `useIsOnScreen` adds the third by
 * measuring the pressable.
 */
import { useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { track } from '@/core/analytics/analytics';
import type { HomeBanner } from '@/core/home/types';
import { Video } from '@/platform/video';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { useIsOnScreen } from './use-is-on-screen';

interface Props extends HomeBanner {
  /** Its slide is in view: only then it plays, until the host pauses it. */
  isVisible: boolean;
  style: StyleProp<ViewStyle>;
}

const fits = ['contain', 'cover', 'fill'] as const;

export function VideoItem({ url = '', resizeMode, isVisible, style }: Props) {
  const [paused, setPaused] = useState(!isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Set while rendering, so that no outdated state is painted. Storing `wasVisible` ends the
  // repetition. A slide that comes back plays again, even if the host had paused it.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setPaused(!isVisible);
  }
  const slide = useRef<View>(null);
  // While paused this is false and nothing is measured.
  const isOnScreen = useIsOnScreen(slide, !paused);
  return (
    <Pressable
      ref={slide}
      role="button"
      aria-label={translate('own', paused ? 'play' : 'pause')}
      onPress={() => {
        // The value before the press: pausing a playing video sends `false`.
        track('link_clicked', { activity: `homepage_banner_video_pause_${paused}` });
        setPaused(!paused);
      }}
      style={[styles.slide, style]}
    >
      <View style={styles.video}>
        <Video
          url={url}
          paused={!isOnScreen}
          fit={fits.find((fit) => fit === resizeMode) ?? 'contain'}
          label={translate('own', 'video')}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slide: { backgroundColor: theme['color-background-white'] },
  video: { flex: 1, pointerEvents: 'none' },
});
