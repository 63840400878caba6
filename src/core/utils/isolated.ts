import { layoutDirection } from '@/platform/layout-direction';

/**
 * A date or another piece of Latin text inside an Arabic sentence. Without its own bounds the words
 * and figures of both would change places. The mark before it tells a browser which way the sentence runs.
 */
export const isolated = (text: string) =>
  layoutDirection.isRightToLeft() ? `\u200F\u2068${text}\u2069` : text;
