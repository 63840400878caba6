import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Entrance = 'rise' | 'fade' | 'none';

export interface RevealProps {
  /** Turning it off plays the way out. */
  shown: boolean;
  /** "rise" springs up from below its place. */
  entrance: Entrance;
  /** Milliseconds before it begins to appear: what ends sooner never flickers. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** How long the way out takes, in milliseconds. */
export const leavingTime = 100;
