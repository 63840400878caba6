import { Children, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { offsetFromStart } from '@/components/card/scroll-offset';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { useDebounced } from '@/core/utils/use-debounced';

const GAP = 12;

/** The browser's way to let slides come to rest in the middle, which the toolkit's types don't know. */
const browser = Platform.OS === 'web';
const snapping: object | false = browser && { scrollSnapType: 'x mandatory' };
const atRest: object | false = browser && { scrollSnapAlign: 'center' };

/** Whoever goes through the slides with the keyboard sees each one whole. */
function showWhole({ currentTarget }: { currentTarget: unknown }) {
  const { scrollIntoView } = currentTarget as Partial<Element>;
  scrollIntoView?.call(currentTarget, { inline: 'center', block: 'nearest' });
}

interface Props {
  slideWidth: number;
  /** Another slide has come to rest in the middle. */
  onFront: (index: number) => void;
  children: ReactNode;
}

/** One slide in the middle, between pieces of its neighbours, which a swipe brings there. */
export function SlideRow({ slideWidth, onFront, children }: Props) {
  const room = useColumnWidth() - slideWidth;
  const [passing, setPassing] = useState(0);
  const front = useDebounced(passing, 150);

  const report = useEffectEvent(onFront);
  useEffect(() => report(front), [front]);

  return (
    <ScrollView
      horizontal
      // a mouse needs the bar; phones show it for a moment only
      showsHorizontalScrollIndicator={browser}
      snapToInterval={slideWidth + GAP}
      decelerationRate="fast"
      onScroll={({ nativeEvent }) =>
        setPassing(Math.round(offsetFromStart(nativeEvent) / (slideWidth + GAP)))
      }
      scrollEventThrottle={100}
      style={snapping}
      contentContainerStyle={[styles.slides, { paddingHorizontal: room / 2 }]}
    >
      {Children.toArray(children).map((slide, index) => (
        <View key={index} onFocus={showWhole} style={[{ width: slideWidth }, atRest]}>
          {slide}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ slides: { columnGap: GAP, paddingVertical: 8 } });
