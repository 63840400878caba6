import { type NativeScrollEvent, Platform, type ScrollView } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';

/**
 * From right to left a phone still counts from the left: there `room`, all the way that a row can be
 * scrolled, is the start. A browser counts below zero instead.
 */
const mirrored = (offset: number, room: number) =>
  Platform.OS === 'web' ? -offset : room - offset;

/** How far a row has been scrolled from where reading starts. */
export function offsetFromStart({
  contentOffset: { x },
  contentSize,
  layoutMeasurement,
}: NativeScrollEvent): number {
  const room = contentSize.width - layoutMeasurement.width;
  return layoutDirection.isRightToLeft() ? mirrored(x, room) : x;
}

export function scrollFromStart(
  view: ScrollView | null,
  offset: number,
  room: number,
  animated = true,
) {
  const x = layoutDirection.isRightToLeft() ? mirrored(offset, room) : offset;
  view?.scrollTo({ x, animated });
}
