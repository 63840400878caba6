import type { ComponentType, PropsWithChildren } from 'react';

export interface LayoutDirection {
  isRightToLeft(): boolean;
  /** Takes effect at the next start of the app, and lasts. */
  forceRightToLeft(rightToLeft: boolean): void;
  /** Wraps the whole app, so that everything in it follows the direction. */
  Root: ComponentType<PropsWithChildren>;
}
