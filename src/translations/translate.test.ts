/*
 * Compares the translated tables with the English one key by key, then tries the choice of
 * language and the filling of placeholders. The locale is state of the module and lasts from one
 * test to the next, so each test that calls `translate` sets it first.
 */
import { ownTexts } from './own';
import { stringsAr } from './tables/ar';
import { stringsEn } from './tables/en';
import { stringsFil } from './tables/fil';
import { stringsHi } from './tables/hi';
import { stringsId } from './tables/id';
import { stringsVi } from './tables/vi';
import { setCurrentLocale, translate } from './translate';

type Table = Record<string, Record<string, string>>;

const translations: [string, Table][] = [
  ['Arabic', stringsAr],
  ['Vietnamese', stringsVi],
  ['Indonesian', stringsId],
  ['Filipino', stringsFil],
  ['Hindi', stringsHi],
];

/** "{name}" placeholders, and the words in capitals that screens replace. */
const marks = (text: string) =>
  (
    text.match(/\{\w+\}|END_TIME|CHECKLIST_TYPE|MIN_PRICE|MAX_PRICE|N_BOOKINGS|\bPRICE\b/g) ?? []
  ).sort();

/** This one names a fixed amount in rupiah, where the screen would fill in rupees. */
const fixedAmount = 'create-listing-start-earning--amount--per-month';

test.each(translations)(
  'the %s texts hold what the screens fill in, and are whole',
  (name, table) => {
    for (const [section, texts] of Object.entries(stringsEn as Table)) {
      for (const [key, english] of Object.entries(texts)) {
        const text = table[section][key];
        const place = `${section} ${key}: ${text}`;
        // `place` stands on both sides so that a failure names the section and key. A text may be
        // empty only where the English one is.
        expect([place, Boolean(text)]).toEqual([place, Boolean(english)]);
        expect(text).not.toMatch(/[\n\r\t\u200e\u200f\u202a-\u202e\u2066-\u2069]/);
        if (english.includes('N_BOOKINGS')) expect(text).not.toContain(':');
        if (name === 'Indonesian' && key === fixedAmount) continue;
        // The marks are sorted, so a language may order them differently, but each must occur as
        // often as in English.
        expect([place, ...marks(text)]).toEqual([place, ...marks(english)]);
      }
    }
  },
);

test('our own texts hold the same placeholders in every language', () => {
  for (const texts of Object.values(ownTexts)) {
    const { en, ...others } = texts;
    Object.values(others).forEach((text) => expect(marks(text)).toEqual(marks(en)));
  }
});

test('a text follows the language, and unknown ones are English', () => {
  const inLocale = (locale: string) => {
    setCurrentLocale(locale);
    return translate('common', 'yes');
  };
  expect(inLocale('ar')).toBe(stringsAr.common.yes);
  expect(inLocale('fil_PH')).toBe(stringsFil.common.yes);
  // `in` is no key of `tables`, where Indonesian is `id`, so the answer is English.
  expect(inLocale('in_ID')).toBe('Yes');
});

test('placeholders are filled once each, by their exact names', () => {
  setCurrentLocale('en_IN');
  expect(translate('payment', 'pay--amount', { amount: 1200, other: 1 })).toBe('PAY ₹1200');
  expect(translate('payment', 'pay--amount')).toBe('PAY ₹{amount}');
  // In a replacement string `$&` would mean the matched text, here `{amount}`. `fill` passes a
  // function, whose result goes in unchanged.
  expect(translate('payment', 'pay--amount', { amount: '$&' })).toBe('PAY ₹$&');
  expect(translate('common', 'no-such-key' as string)).toBeUndefined();
});
