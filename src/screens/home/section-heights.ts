import { keyValueStore } from '@/core/storage/key-value-store';

const HEIGHTS = 'HOME_SECTION_HEIGHTS';

/** By the sections' places on the page, in points. */
let heights: (number | null)[] = [];

const read = async () => {
  const stored: unknown = JSON.parse((await keyValueStore.get(HEIGHTS)) ?? '[]');
  if (Array.isArray(stored)) heights = stored;
};
read().catch(() => {});

/**
 * How high a section was the last time, also before the app was started: what stands in for it while it
 * loads takes neither more nor less, and nothing jumps when it comes.
 */
export const lastHeight = (place: number): number | undefined => {
  const height = heights[place];
  return typeof height === 'number' ? height : undefined;
};

export function keepHeight(place: number, height: number) {
  if (heights[place] === height) return;
  heights[place] = height;
  void keyValueStore.set(HEIGHTS, JSON.stringify(heights));
}
