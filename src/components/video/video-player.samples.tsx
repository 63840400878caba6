/*
 * Shows players given an id, a link and nothing. Starting one of the first two turns the other
 * back into its preview.
 */
import type { Samples } from '@/components/samples';

import { VideoPlayer } from './video-player';

export const videoPlayerSamples: Samples = {
  'Two videos, of which one plays': () => (
    <>
      <VideoPlayer video="velmora0001" label="Asha's story" style={{ height: 185 }} />
      <VideoPlayer
        video="https://youtu.be/velmora0002"
        label="Vikram's story"
        style={{ height: 185, marginTop: 12 }}
      />
    </>
  ),
  'Without a video': () => <VideoPlayer label="Nothing" style={{ height: 100 }} />,
};
