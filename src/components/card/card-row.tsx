/*
 * Lays cards out in a horizontal scroller, tells which ones have come into view and offers arrows
 * for moving along. Scroll, layout and content-size events all pass through `move`, which forwards
 * them to the tracker of seen cards and updates one shared record. From that record come both the
 * arrows that show and the target of an arrow press.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useColumnWidth } from '@/components/screen/use-column-width';
import { layoutDirection } from '@/platform/layout-direction';

import { RowArrows } from './row-arrows';
import { offsetFromStart, scrollFromStart } from './scroll-offset';
import { seenCards } from './seen-cards';

const EDGE = 16;

/** Of several cards each leaves room for the edge of the next one. */
export function useCardWidth(count: number, room: number) {
  return useColumnWidth() - (count === 1 ? 2 * EDGE : room);
}

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  /** Runs each time a card comes into view. */
  onSeen?: (item: Item) => void;
  onScroll?: () => void;
  style?: StyleProp<ViewStyle>;
  children: (item: Item, index: number) => ReactNode;
}

/** Cards side by side, each as high as the highest, that move under a thumb. */
export function CardRow<Item>({ items, keyOf, onSeen, onScroll, style, children }: Props<Item>) {
  const [seen] = useState(() => seenCards(layoutDirection.isRightToLeft()));
  // Runs after every render on purpose: the tracker lives as long as the row and would otherwise
  // go on using the first `items`, `keyOf` and `onSeen`.
  useEffect(() => {
    seen.follow((key) => {
      const item = items.find((each, index) => keyOf(each, index) === key);
      if (item !== undefined) onSeen?.(item);
    });
  });
  useEffect(() => seen.stop, [seen]);

  const view = useRef<ScrollView>(null);
  const [sides, setSides] = useState({ hasEarlier: false, hasMore: false });
  // A ref, because scroll events come often and needn't render anything; only a change in `sides`
  // does.
  const row = useRef({ offset: 0, width: 0, contentWidth: 0 });
  function move(change: Partial<typeof row.current>) {
    seen.move(change);
    const { offset, width, contentWidth } = Object.assign(row.current, change);
    // A pixel of slack absorbs fractional offsets. At offset 303.6, with a width of 320 and
    // content of 624, the sum 623.6 isn't below 623, so the end counts as reached.
    const hasEarlier = offset > 1;
    const hasMore = offset + width < contentWidth - 1;
    if (hasEarlier !== sides.hasEarlier || hasMore !== sides.hasMore) {
      setSides({ hasEarlier, hasMore });
    }
  }
  function turn(direction: 1 | -1) {
    const { offset, width, contentWidth } = row.current;
    // A step is a little less than what shows, so that part of it stays in view: 358 in a row that
    // is 390 wide.
    const wanted = offset + direction * (width - 2 * EDGE);
    const room = contentWidth - width;
    // The target is held between the start and the furthest scroll. From offset 200, with a width
    // of 320 and content of 624, a step forwards wants 488 but goes to 304.
    scrollFromStart(view.current, Math.min(Math.max(wanted, 0), room), room);
  }

  return (
    <View>
      <ScrollView
        ref={view}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          move({ offset: offsetFromStart(nativeEvent) });
          onScroll?.();
        }}
        onLayout={({ nativeEvent }) => move({ width: nativeEvent.layout.width })}
        onContentSizeChange={(contentWidth) => move({ contentWidth })}
        contentContainerStyle={[styles.row, style]}
      >
        {items.map((item, index) => {
          const key = keyOf(item, index);
          return (
            <View
              key={key}
              onLayout={({ nativeEvent }) => seen.place(key, nativeEvent.layout)}
              style={styles.place}
            >
              {children(item, index)}
            </View>
          );
        })}
      </ScrollView>
      <RowArrows {...sides} onMove={turn} />
    </View>
  );
}

/**
 * `place` is a row so that the card in it stretches to its full height, which the scroller's own
 * row has already made that of the highest card.
 */
const styles = StyleSheet.create({
  /** The room above and below is for the cards' shadows. */
  row: { gap: 12, paddingHorizontal: EDGE, paddingTop: 4, paddingBottom: 16 },
  place: { flexDirection: 'row' },
});
