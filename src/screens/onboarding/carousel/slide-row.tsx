import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { RowArrows } from '@/components/card/row-arrows';
import { offsetFromStart, scrollFromStart } from '@/components/card/scroll-offset';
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
  const step = slideWidth + GAP;
  const slides = Children.toArray(children);
  const last = slides.length - 1;
  const view = useRef<ScrollView>(null);
  const [passing, setPassing] = useState(0);
  const front = useDebounced(passing, 150);

  const report = useEffectEvent(onFront);
  useEffect(() => report(front), [front]);

  return (
    <View>
      <ScrollView
        ref={view}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        onScroll={({ nativeEvent }) => setPassing(Math.round(offsetFromStart(nativeEvent) / step))}
        scrollEventThrottle={100}
        style={snapping}
        contentContainerStyle={[styles.slides, { paddingHorizontal: room / 2 }]}
      >
        {slides.map((slide, index) => (
          <View key={index} onFocus={showWhole} style={[{ width: slideWidth }, atRest]}>
            {slide}
          </View>
        ))}
      </ScrollView>
      <RowArrows
        hasEarlier={passing > 0}
        hasMore={passing < last}
        onMove={(direction) =>
          scrollFromStart(view.current, (passing + direction) * step, last * step)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ slides: { columnGap: GAP, paddingVertical: 8 } });
