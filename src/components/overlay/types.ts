import type { PropsWithChildren } from 'react';

export interface OverlayProps extends PropsWithChildren {
  /** Only the overlay takes touches, keys and a screen reader's attention. */
  active: boolean;
  /** The phone's back button, or Escape. */
  onBack: () => void;
  /** What a screen reader calls the overlay. */
  label?: string;
  /** In a browser the overlay on the higher layer lies in front; else the one opened later. */
  layer?: number;
}
