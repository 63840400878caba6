/*
 * Checks that Arabic, Persian and Hindi digits become Latin ones.
 */
import { latinDigits } from './digits';

test('digits of every keypad count', () => {
  expect(latinDigits('٠٩ ۰۹ ०९ 09')).toBe('09 09 09 09');
});
