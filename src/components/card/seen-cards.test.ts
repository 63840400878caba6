/*
 * Feeds a tracker with card positions and offsets by hand and moves fake time on, to check when
 * cards count as seen in both reading directions.
 */
import { seenCards } from './seen-cards';

const cards = { first: 0, second: 212, third: 424 };

test.each([
  ['left to right', false],
  ['right to left', true],
])('%s, a card is seen when half of it stays for 200 ms', (_, isRightToLeft) => {
  jest.useFakeTimers();
  const seen: string[] = [];
  const row = seenCards(isRightToLeft);
  row.follow((key) => seen.push(key));
  row.move({ width: 320, contentWidth: 624 });
  for (const [key, start] of Object.entries(cards)) {
    row.place(key, { x: isRightToLeft ? 624 - start - 200 : start, width: 200 });
  }
  jest.advanceTimersByTime(199);
  expect(seen).toEqual([]);
  jest.advanceTimersByTime(1);
  // The second card shows from 212 to 320, which is 108 of its 200; the third begins beyond the
  // edge.
  expect(seen).toEqual(['first', 'second']);

  // Here the first card leaves while the second keeps 108 in view, so only the first can be seen
  // again. The third gets 100 ms, which is too short.
  row.move({ offset: 304 });
  jest.advanceTimersByTime(100);
  row.move({ offset: 0 });
  jest.advanceTimersByTime(500);
  expect(seen).toEqual(['first', 'second', 'first']);
  jest.useRealTimers();
});
