/*
 * Checks the pattern test and the removal of a repeated prefix with tables of typed text and
 * results.
 */
import { localNumber, validateNumber } from './validate-number';

test.each([
  ['^[0-9]{10}$', '9000000001', true],
  ['^[0-9]{10}$', '900000001', false],
  ['^[0-9]{10}$', '90000 00001', false],
  ['[0-9]{3}', 'call 123', true],
  [undefined, 'anything', true],
  ['^[0-9', 'anything', true],
])('the pattern %s and "%s"', (regex, number, fits) => {
  expect(validateNumber({ regex, number })).toBe(fits);
});

const india = { country: 'India', phone_prefix: '+91', phone_regex: '^[0-9]{10}$' };

// The first loses its 91 because twelve digits don't fit and the remaining ten do; the second fits
// already.
test.each([
  ['919000000001', '9000000001'],
  ['9190000000', '9190000000'],
  ['91900', '91900'],
])('of %s the field keeps %s', (typed, kept) => {
  expect(localNumber(typed, india)).toBe(kept);
});
