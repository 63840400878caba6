import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';

import { validateNumber } from './validate-number';

/** A phone number that is being typed, without its prefix, and the selected country's pattern. */
export function usePhoneNumber(initial?: string) {
  const { phone_prefix, phone_regex } = useAppSelector(({ App }) => App.selectedPhoneLocale);
  const [typed, setNumber] = useState(initial);
  const number = typed ?? '';
  return {
    number,
    setNumber,
    /** An untouched field is no mistake yet. */
    isTyped: typed !== undefined,
    fits: (text: string) => validateNumber({ regex: phone_regex, number: text }),
    withPrefix: phone_prefix + number,
  };
}
