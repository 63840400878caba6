export interface RowArrowsProps {
  /** There is more in front of what shows, and after it. */
  hasEarlier: boolean;
  hasMore: boolean;
  /** Moves the row by what shows at once: 1 forwards, -1 back. */
  onMove: (direction: 1 | -1) => void;
}
