import { type NativeScrollEvent, Platform, type ScrollView } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';

type Sizes = Pick<NativeScrollEvent, 'contentSize' | 'layoutMeasurement'>;

/** What a right-to-left phone has to the left of the window; a browser counts below zero instead. */
const room = ({ contentSize, layoutMeasurement }: Sizes) =>
  Math.max(0, contentSize.width - layoutMeasurement.width);

/** How far a row has been scrolled from where reading starts. */
export function offsetFromStart({ contentOffset, ...sizes }: NativeScrollEvent): number {
  if (!layoutDirection.isRightToLeft()) return contentOffset.x;
  return Platform.OS === 'web' ? -contentOffset.x : room(sizes) - contentOffset.x;
}

export function scrollFromStart(view: ScrollView | null, offset: number, sizes: Sizes) {
  const mirrored = Platform.OS === 'web' ? -offset : room(sizes) - offset;
  view?.scrollTo({ x: layoutDirection.isRightToLeft() ? mirrored : offset, animated: true });
}
