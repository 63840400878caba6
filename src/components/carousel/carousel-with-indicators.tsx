/*
 * Shows slides in a horizontal scroller that moves on by itself, with dots to jump to a slide. The
 * scroll position leads: a dot or the timer only asks the scroller to move, and `follow` works out
 * the current slide from the scroll events, as it does after a swipe. `measure` must have run
 * first, because the page width and with it each target come from the content width.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { offsetFromStart, scrollFromStart } from '@/components/card/scroll-offset';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

export interface Slide {
  /** From 0. */
  index: number;
  /** The number of the slide in view, from 1. */
  currentSlide: number;
  isActive: boolean;
}

interface Props {
  itemsLength: number;
  /** Draws one slide. */
  children: (slide: Slide) => ReactNode;
  indicatorColor?: string;
  autoPlay?: boolean;
}

const STAY = 5000;

/** Slides as wide as the carousel, of which one is in view, over a dot for each. */
export function CarouselWithIndicators({
  itemsLength,
  children,
  indicatorColor = theme['color-background-primary'],
  autoPlay = true,
}: Props) {
  const view = useRef<ScrollView>(null);
  const [contentWidth, setContentWidth] = useState(0);
  const [currentSlide, setCurrentSlide] = useState(1);
  const pageWidth = contentWidth / itemsLength;
  const slides = Array.from({ length: itemsLength }, (_, index) => index);

  function show(index: number) {
    // The last argument is how far the content can scroll, which is needed from right to left.
    // Three slides of 390 give 1170 - 390 = 780.
    scrollFromStart(view.current, index * pageWidth, contentWidth - pageWidth);
  }
  function follow({ nativeEvent }: { nativeEvent: NativeScrollEvent }) {
    const page = nativeEvent.contentSize.width / itemsLength;
    // A slide counts once it has reached the start, give or take a pixel. With pages of 390,
    // offset 389 gives slide 2 and offset 388 still slide 1.
    const passed = Math.floor((offsetFromStart(nativeEvent) + 1) / page);
    // A bounce past either end gives a page outside the range, so the number is held between 1 and
    // `itemsLength`.
    setCurrentSlide(Math.min(Math.max(passed, 0) + 1, itemsLength));
  }
  function measure(width: number) {
    if (width === contentWidth) return;
    // After a change of width, as when the device is turned, the old offset could lie between two
    // slides, so the carousel jumps back to the first one.
    setContentWidth(width);
    setCurrentSlide(1);
    scrollFromStart(view.current, 0, width - width / itemsLength, false);
  }

  // Counted from 1, the current slide's number is also the index of the next one. After the last
  // slide it goes back to index 0.
  const advance = useEffectEvent(() => show(currentSlide === itemsLength ? 0 : currentSlide));
  // A change of slide starts the interval anew, so a slide reached by a swipe or a dot also stays
  // its full five seconds.
  useEffect(() => {
    if (!autoPlay) return;
    // again and again: under another screen a move can come to nothing
    const moving = setInterval(advance, STAY);
    return () => clearInterval(moving);
  }, [autoPlay, currentSlide, contentWidth]);

  // The percentages cancel out: three slides make the content 300% wide, and each takes a third of
  // that, which is the carousel's own width.
  return (
    <View>
      <ScrollView
        ref={view}
        horizontal
        pagingEnabled={Platform.OS !== 'web'}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={follow}
        onContentSizeChange={measure}
        style={snapping}
        contentContainerStyle={{ width: `${100 * itemsLength}%` }}
      >
        {slides.map((index) => (
          <View key={index} style={[{ width: `${100 / itemsLength}%` }, snapped]}>
            {children({ index, currentSlide, isActive: index + 1 === currentSlide })}
          </View>
        ))}
      </ScrollView>
      {itemsLength > 1 && (
        <View style={styles.dots}>
          {slides.map((index) => (
            <Pressable
              key={index}
              role="button"
              aria-label={translate('own', 'slide', { number: index + 1, count: itemsLength })}
              aria-current={index + 1 === currentSlide}
              onPress={() => show(index)}
              style={styles.target}
            >
              <View
                style={[
                  styles.dot,
                  {
                    backgroundColor: indicatorColor,
                    opacity: index + 1 === currentSlide ? 1 : 0.2,
                  },
                ]}
              />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

// The toolkit's own paging puts a box around every slide in a browser, which then has no width.
const inBrowser = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);
const snapping = inBrowser({ scrollSnapType: 'x mandatory' });
/**
 * `scrollSnapStop` keeps one fast swipe from passing over several slides.
 */
const snapped = inBrowser({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });

/**
 * The dot is 8 wide, but the area that takes the press around it is at least 24 by 44.
 */
const styles = StyleSheet.create({
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  target: { minWidth: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
