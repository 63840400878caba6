import type { RowArrowsProps } from './row-arrows-props';

/** Phones have thumbs. */
export const RowArrows = (_: RowArrowsProps) => null;
