/*
 * Drives the slider through raw touch events and reads the value back from what it tells screen
 * readers. `Sample` holds the value, so a change goes through `onChange` and a new render as in a
 * real screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { fakeDirection } from '@/platform/layout-direction/fake';

import { Slider } from './slider';

/** 200 points for 0 to 100; the thumb is 40 wide. */
function Sample({ onSlide }: { onSlide?: (sliding: boolean) => void }) {
  const [value, setValue] = useState(50);
  return (
    <Slider
      label="Days"
      valueText={`${value} days`}
      value={value}
      min={0}
      max={100}
      length={200}
      thumbWidth={40}
      onChange={setValue}
      onSlide={onSlide}
    >
      <Text>thumb</Text>
    </Slider>
  );
}

const slider = () => screen.getByRole('slider');
/**
 * `x` counts from the track's start: the 20 in `locationX` is the half thumb that stands out
 * before it, the 500 an arbitrary place of the slider in the window.
 */
const touch = (x: number) => ({ nativeEvent: { pageX: 500 + x, locationX: 20 + x } });
const value = () => slider().props['aria-valuenow'];

// The direction is shared by all tests here, so it goes back to left-to-right after each.
afterEach(() => {
  fakeDirection.now = false;
});

// Start, moves and expected value; 2 points are worth 1. The thumb stands at 100: taken at 110 it
// keeps those 10 points of distance, so a move to 130 puts it at 120, which is 60. A move of 2
// points counts as none, or the value would be 51.
test.each([
  ['taken by the thumb', 110, [130], 60],
  ['taken elsewhere', 20, [40], 20],
  ['past the end', 100, [900], 100],
  ['hardly moved', 100, [102], 50],
  ['tapped', 20, [], 10],
])('%s', (_, start, moves, expected) => {
  render(<Sample />);
  fireEvent(slider(), 'responderGrant', touch(start));
  moves.forEach((x) => fireEvent(slider(), 'responderMove', touch(x)));
  fireEvent(slider(), 'responderRelease', touch(start));
  expect(value()).toBe(expected);
});

// 20 points to the left add 10 to the 50.
test('in a right-to-left language it grows to the left', () => {
  fakeDirection.now = true;
  render(<Sample />);
  fireEvent(slider(), 'responderGrant', touch(100));
  fireEvent(slider(), 'responderMove', touch(80));
  expect(value()).toBe(60);
});

test('a touch that becomes a scroll of the page changes nothing', () => {
  const onSlide = jest.fn();
  render(<Sample onSlide={onSlide} />);
  fireEvent(slider(), 'responderGrant', touch(20));
  // The slider lets the page take the touch over. Had it counted as a tap, the value would be 10.
  expect(slider().props.onResponderTerminationRequest()).toBe(true);
  fireEvent(slider(), 'responderTerminate');
  expect(value()).toBe(50);
  expect(onSlide).not.toHaveBeenCalled();
});
