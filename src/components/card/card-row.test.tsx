/*
 * Checks the card width in a window that is 390 wide and then 500, for several cards and for one.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { useCardWidth } from './card-row';

const turnTo = (width: number) => {
  const size = { width, height: 700, scale: 2, fontScale: 1 };
  Dimensions.set({ window: size, screen: size });
};

test('cards follow the window when the phone is turned, and one alone is wider', () => {
  turnTo(390);
  const several = renderHook(() => useCardWidth(3, 60));
  const single = renderHook(() => useCardWidth(1, 60));
  // Several cards give up their room, 390 - 60 = 330; a single one gives up both edges, 390 - 2 *
  // 16 = 358.
  expect([several.result.current, single.result.current]).toEqual([330, 358]);
  act(() => turnTo(500));
  expect([several.result.current, single.result.current]).toEqual([440, 468]);
});
