/*
 * Drives the carousel with fake timers and a mocked `scrollTo`. Each animated move is recorded and
 * played back as a scroll event, because the carousel learns its current slide from such events.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';

import { CarouselWithIndicators } from './carousel-with-indicators';

const WIDTH = 390;

function show(itemsLength: number, autoPlay?: boolean) {
  const scrolled: number[] = [];
  const scrollTo = jest.spyOn(ScrollView.prototype as any, 'scrollTo');
  scrollTo.mockImplementation((target: any) => {
    // The jump to the start after measuring isn't animated, so it stays out of the record.
    if (!target.animated) return;
    scrolled.push(target.x);
    scroll(target.x);
  });
  render(
    <CarouselWithIndicators itemsLength={itemsLength} autoPlay={autoPlay}>
      {({ index, isActive }) => <Text>{isActive ? `slide ${index + 1}` : ''}</Text>}
    </CarouselWithIndicators>,
  );
  const view = screen.UNSAFE_getByType(ScrollView);
  const scroll = (x: number) =>
    fireEvent.scroll(view, {
      nativeEvent: {
        contentOffset: { x },
        contentSize: { width: itemsLength * WIDTH },
        layoutMeasurement: { width: WIDTH },
      },
    });
  // Gives the carousel its content width; while that is 0, every slide's target would be 0 as
  // well.
  fireEvent(view, 'contentSizeChange', itemsLength * WIDTH, 200);
  return { scrolled, scroll };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('slides follow each other every 5 seconds, and a swipe begins the 5 seconds anew', () => {
  const { scrolled, scroll } = show(3);
  wait(2000);
  // One pixel short of the second slide already counts as being there.
  scroll(WIDTH - 1);
  screen.getByText('slide 2');
  wait(4999);
  expect(scrolled).toEqual([]);
  wait(1);
  // A wait of its own, because the interval for the third slide is set up only after React has
  // rendered the move before it.
  wait(5000);
  // The third slide starts at 780, and after the last one the carousel returns to 0.
  expect(scrolled).toEqual([2 * WIDTH, 0]);
});

test('a dot leads to its slide; without auto-play nothing moves by itself', () => {
  const { scrolled } = show(3, false);
  wait(20_000);
  expect(scrolled).toEqual([]);
  fireEvent.press(screen.getByLabelText('Slide 3 of 3'));
  screen.getByText('slide 3');
});

test('a single slide has no dots', () => {
  show(1);
  expect(screen.queryByLabelText(/Slide/)).toBeNull();
});
