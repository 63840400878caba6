/*
 * Plays key sequences and whole pasted texts against editCode, with six boxes throughout. Each
 * result is the input of the next key, so the tables also cover how a picked box moves between
 * keys.
 */
import { editCode, type Entry } from './edit-code';

/** Plays what a keyboard does to a field whose cursor stands at its end. */
function press(entry: Entry, keys: string): Entry {
  return [...keys].reduce((now, key) => {
    const text = key === '<' ? now.code.slice(0, -1) : now.code + key;
    // Hands on the picked box too: from box 2 of "123456", "<<" gives "12 456" and then "1  456",
    // and 9 and 8 fill those gaps in turn.
    return editCode(now, text, 6);
  }, entry);
}

test.each([
  // code, tapped box, keys ("<" deletes), code afterwards
  ['', undefined, '123456', '123456'],
  ['123456', undefined, '<<', '1234'],
  ['123456', 2, '<', '12 456'],
  ['123456', 2, '<9', '129456'],
  ['123456', 2, '<<98', '198456'],
  ['123456', 5, '<', '12345'],
  ['12', 4, '<', '1'],
  ['12', 4, '3', '123'],
  ['123456', 2, '9', '129456'],
  ['123456', undefined, '9', '123456'],
  ['1 34', undefined, '2', '1234'],
  ['', undefined, '१२٣٤a۵', '12345'],
])('"%s", box %s, keys %s', (code, selected, keys, after) => {
  expect(press({ code, selected }, keys).code).toBe(after);
});

test.each([
  ['', '123456'],
  ['98', '98123456'],
  ['98 76', '123456'],
  ['98', '123 456'],
  ['12345', '123456'],
  ['', 'Your code is 123456.'],
])('a whole code replaces "%s"', (code, fieldText) => {
  expect(editCode({ code }, fieldText, 6).code).toBe('123456');
});
