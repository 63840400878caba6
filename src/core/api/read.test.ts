/*
 * Runs the readers over values a server might send, good and bad, and checks both what they give
 * and what a list logs about the items it drops.
 */
import { crashLines } from '@/platform/crash-log/fake';

import { flag, id, ifGiven, list, number, oneOf, record, screenCode, text, time } from './read';

// After the reader come pairs of a value and what it must give: 0 is an id but no screen code, and
// ' ' is no number although Number(' ') is 0.
test.each<[string, (value: unknown) => unknown, ...[value: unknown, found: unknown][]]>([
  ['text', text, [12, '12'], ['', undefined], [null, undefined], [{}, undefined]],
  ['id', id, [0, 0], ['7', '7'], ['', undefined]],
  ['number', number, ['1.5', 1.5], [0, 0], [' ', undefined], ['4th', undefined]],
  ['screen code', screenCode, [8, '8'], ['8', '8'], [0, undefined], ['', undefined]],
  ['time', time, ['2026-03-05 17:30', '2026-03-05 17:30'], ['soon', undefined]],
  ['one of two', oneOf('a', 'b'), ['b', 'b'], ['c', undefined]],
  ['list that may be missing', ifGiven(list(text)), [[], []], [undefined, undefined]],
  ['record', record({ text }), [{}, undefined], [[], undefined], [{ text: 1 }, { text: '1' }]],
])('reads a %s', (_, read, ...cases) => {
  expect(cases.map(([value]) => read(value))).toEqual(cases.map(([, found]) => found));
});

test('an item without what it needs is logged and left out', () => {
  crashLines.length = 0;
  // flag turns a missing isNew into false, so only a missing id drops a record here; 'name' is the
  // field that the log quotes.
  const cars = list(record({ id, isNew: flag }, 'id'), 'name');
  expect(cars([{ id: 1 }, { name: 'Aster' }, null])).toEqual([{ id: 1, isNew: false }]);
  expect(crashLines).toEqual([
    expect.stringContaining('item 1 of a server'),
    expect.stringContaining('null'),
  ]);
});
