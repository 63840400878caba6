import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useColumnWidth } from '@/components/screen/use-column-width';
import { layoutDirection } from '@/platform/layout-direction';

import { offsetFromStart } from './scroll-offset';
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
  useEffect(() => {
    seen.follow((key) => {
      const item = items.find((each, index) => keyOf(each, index) === key);
      if (item !== undefined) onSeen?.(item);
    });
  });
  useEffect(() => seen.stop, [seen]);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        seen.move({ offset: offsetFromStart(nativeEvent) });
        onScroll?.();
      }}
      onLayout={({ nativeEvent }) => seen.move({ width: nativeEvent.layout.width })}
      onContentSizeChange={(contentWidth) => seen.move({ contentWidth })}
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
  );
}

const styles = StyleSheet.create({
  /** The room above and below is for the cards' shadows. */
  row: { gap: 12, paddingHorizontal: EDGE, paddingTop: 4, paddingBottom: 16 },
  place: { flexDirection: 'row' },
});
