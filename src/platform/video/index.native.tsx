import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';

import type { VideoProps, Video as VideoType } from './types';

export const Video: VideoType = ({ url, paused, fit, label }: VideoProps) => {
  const player = useVideoPlayer({ uri: url, useCaching: true });
  useEffect(() => {
    if (paused) return player.pause();
    // one that has ended stays at its end
    if (player.duration > 0 && player.currentTime >= player.duration - 0.1) player.replay();
    player.play();
  }, [player, paused]);
  return (
    <VideoView
      // the library's browser types, which count in one of the checks, want another player
      player={player as never}
      nativeControls={false}
      contentFit={fit}
      accessibilityLabel={label}
      style={{ flex: 1 }}
    />
  );
};
