import { View } from 'react-native';

import type { VideoProps, Video as VideoType } from './types';

/** Says whether it plays. */
export const Video: VideoType = ({ paused, label }: VideoProps) => (
  <View accessibilityLabel={label} accessibilityValue={{ text: paused ? 'paused' : 'playing' }} />
);
