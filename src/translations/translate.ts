import { ownTexts } from './own';
import type { Language } from './own/types';
import { stringsAr } from './tables/ar';
import { stringsEn } from './tables/en';
import { stringsFil } from './tables/fil';
import { stringsHi } from './tables/hi';
import { stringsId } from './tables/id';
import type { Strings } from './tables/strings';
import { stringsVi } from './tables/vi';

/** A table is made when it is first read: a host reads one of them. */
const tables: Record<Language, () => Strings> = {
  en: () => stringsEn,
  ar: () => stringsAr,
  vi: () => stringsVi,
  id: () => stringsId,
  fil: () => stringsFil,
  hi: () => stringsHi,
};

export type Section = keyof Strings;
export type OwnKey = keyof typeof ownTexts;
export type TextValues = Record<string, string | number | undefined>;

/** Language, underscore, region, as in "ar_EG". */
export let currentLocale = 'en_IN';

export function setCurrentLocale(locale: string) {
  currentLocale = locale;
}

function currentLanguage(): Language {
  const language = currentLocale.split('_')[0];
  return Object.hasOwn(tables, language) ? (language as Language) : 'en';
}

/** Fills the first "{name}" of each value. */
function fill(text: string, values: TextValues): string {
  return Object.entries(values).reduce(
    (filled, [name, value]) => filled.replace(`{${name}}`, () => String(value ?? '')),
    text,
  );
}

/** A text in the current language. Look it up while drawing, so that it follows the language. */
export function translate<S extends Section>(
  section: S,
  key: keyof Strings[S],
  params?: TextValues,
): string;
export function translate(section: 'own', key: OwnKey, params?: TextValues): string;
/** A key made from data may be one that no table has: then there is no text. */
export function translate(section: string, key: string, params?: TextValues): string | undefined;
export function translate(section: string, key: PropertyKey, params: TextValues = {}) {
  const language = currentLanguage();
  const text =
    section === 'own'
      ? ownTexts[key as OwnKey]?.[language]
      : (tables[language]() as Record<string, Record<string, string>>)[section]?.[key as string];
  return text === undefined ? undefined : fill(text, params);
}

/** A text as each of the languages has it, to recognise what a server has named so. */
export const inEveryLanguage = <S extends Section>(section: S, key: keyof Strings[S]) =>
  Object.values(tables).map((table) => table()[section][key] as string);
