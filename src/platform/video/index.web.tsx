import { useEffect, useRef } from 'react';

import type { VideoProps, Video as VideoType } from './types';

export const Video: VideoType = ({ url, paused, fit, label }: VideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const element = video.current;
    if (!element) return;
    if (paused) return element.pause();
    element.play().catch(() => {
      // a browser lets a page make a sound only once its user has touched it
      element.muted = true;
      element.play().catch(() => {});
    });
  }, [paused]);
  return (
    <video
      ref={video}
      src={url}
      aria-label={label}
      playsInline
      preload="metadata"
      style={{ width: '100%', height: '100%', objectFit: fit }}
    />
  );
};
