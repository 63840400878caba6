import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useId, useState, useSyncExternalStore } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { settings } from '@/core/config/settings';
import { webViews } from '@/platform/web-view';
import { translate } from '@/translations/translate';

import { playerPage, type PlayerOptions, previewOf } from './player-page';
import { playing } from './playing';
import { videoIdOf } from './video-id';

interface Props extends PlayerOptions {
  /** A YouTube video's id or a link to it; without one the box stays dark. */
  video?: string;
  /** What the video is about, for screen readers. */
  label: string;
  /** Plays at once, without a press on the preview. */
  autoplay?: boolean;
  /** False for one that has been swiped away. */
  isInView?: boolean;
  /** The video has begun to play, or goes on after a pause. */
  onPlay?: () => void;
  /** Its size above all. */
  style?: StyleProp<ViewStyle>;
}

/**
 * An embedded video. It is a picture until the host starts it, so that a page with many videos loads
 * at once. It stops when another is started, and when the host goes on to something else.
 */
export function VideoPlayer({
  video,
  label,
  autoplay = false,
  isInView = true,
  onPlay,
  style,
  ...options
}: Props) {
  const id = videoIdOf(video);
  const key = useId();
  const isOpen = useSyncExternalStore(playing.subscribe, playing.get) === key;
  const [hasPreview, setHasPreview] = useState(true);

  useEffect(() => {
    if (autoplay) playing.set(key);
    return () => playing.clear(key);
  }, [autoplay, key]);

  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => playing.clear(key)), [navigation, key]);
  useEffect(() => {
    if (!isInView) playing.clear(key);
  }, [isInView, key]);

  return (
    <View style={[styles.box, style]}>
      {id && isOpen ? (
        <webViews.View
          source={{ html: playerPage(id, options), baseUrl: settings.site }}
          label={label}
          onMessage={(text) => {
            if (text === 'playing') onPlay?.();
          }}
        />
      ) : null}
      {id && !isOpen ? (
        <Pressable
          role="button"
          aria-label={translate('own', 'play-video', { title: label })}
          onPress={() => playing.set(key)}
          style={styles.preview}
        >
          {hasPreview && (
            <Image
              source={{ uri: previewOf(id) }}
              onError={() => setHasPreview(false)}
              style={StyleSheet.absoluteFill}
            />
          )}
          <View style={styles.disc}>
            <Icon name="play" size={36} color="white" />
          </View>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: 8, backgroundColor: '#1f1f1f' },
  preview: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 10, borderRadius: 28, backgroundColor: 'rgba(0, 0, 0, .6)' },
});
