import type { ComponentType } from 'react';

export interface VideoProps {
  /** The address of a video file. */
  url: string;
  paused: boolean;
  fit: 'contain' | 'cover' | 'fill';
  /** What a screen reader calls it. */
  label: string;
}

/** Fills its parent and shows no controls. What has been loaded is kept for the next time. */
export type Video = ComponentType<VideoProps>;
