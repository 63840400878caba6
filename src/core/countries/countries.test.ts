/*
 * Pins down how amounts are written in full and in short, where the currency marks stand, and how
 * the host's country is named.
 */
import { createStore } from '@/core/store/store';

import {
  getAmountStringBasedOnLocale,
  getAmountStringWithCurrency,
  getCurrencySymbol,
} from './amounts';
import { selectHostCountry } from './host-country';

// 1234567.5 becomes "1234567.50", then gets its commas. A text such as "2500.5" stays ungrouped
// unless `fixed` is false, and NaN is blank because it is falsy.
test.each([
  [[1234567.5], '₹ 1,234,567.50'],
  [[-1500, 'India'], '₹ -1,500.00'],
  [[1234.567, 'EGYPT'], 'LE 1,234.57 EGP'],
  [[1000000, 'India', false], '₹ 1,000,000'],
  [['2500', 'Vietnam', false], '₫ 2,500'],
  [['2500.5', 'Vietnam'], '₫ 2500.5'],
  [[999, 'Nepal'], '999.00'],
  [[0, 'India'], ''],
  [[null], ''],
  [[NaN], ''],
] as const)('an amount in full: %j', (args, text) => {
  expect(getAmountStringWithCurrency(...(args as [number]))).toBe(text);
});

// A suffix wins over a prefix, so Egypt shows only "EGP"; with a prefix alone, the minus moves in
// front of it.
test.each([
  [[], '₹0'],
  [[1250.5, 'india'], '₹1250.5'],
  [[-20.5, 'Indonesia'], '-Rp20.5'],
  [[-1500, 'Egypt'], '-1500EGP'],
  [[1500, 'Nepal'], '1500.00'],
  [[1500, 'Nepal', 'en', 0], '1500'],
] as const)('an amount in short: %j', (args, text) => {
  expect(getAmountStringBasedOnLocale(...(args as unknown as [number]))).toBe(text);
});

test("a country's marks are found in any letter case", () => {
  expect(getCurrencySymbol('vietnam')).toEqual({ prefix: '₫', suffix: '' });
  expect(getCurrencySymbol('Nepal')).toEqual({ prefix: '', suffix: '' });
});

// An unknown country such as Nepal keeps the server's spelling.
test.each([
  [{}, 'India'],
  [{ country: 'EGYPT' }, 'Egypt'],
  [{ country: 'Nepal' }, 'Nepal'],
])('the server says %j, the country is %s', (info, country) => {
  const store = createStore();
  store.dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info });
  expect(selectHostCountry(store.getState())).toBe(country);
});
