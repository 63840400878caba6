import type { PhoneLocale } from '@/core/app/types';

interface Check {
  /** A search: only a pattern with "^" and "$" has to cover the whole number. */
  regex?: string;
  /** Without its country prefix. */
  number: string;
}

/** Whether the country's pattern fits. Without one, or with one that can't be read, all numbers do. */
export function validateNumber({ regex = '', number }: Check): boolean {
  try {
    return new RegExp(regex).test(number);
  } catch {
    return true;
  }
}

/** Phones fill in numbers, and hosts paste them, with the prefix that stands beside the field. */
export function localNumber(digits: string, { phone_prefix, phone_regex }: PhoneLocale): string {
  const prefix = phone_prefix.replace('+', '');
  const local = digits.slice(prefix.length);
  const isWhole =
    digits.startsWith(prefix) && !validateNumber({ regex: phone_regex, number: digits });
  return isWhole && validateNumber({ regex: phone_regex, number: local }) ? local : digits;
}
