import type { ReactNode } from 'react';

export interface RefreshableScrollProps {
  refreshing: boolean;
  /** The host has pulled the page down. */
  onRefresh: () => void;
  children: ReactNode;
}
