/*
 * Writes an amount as text, with the currency of the country in the store.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { getAmountStringWithCurrency } from '@/core/countries/amounts';
import { selectHostCountry } from '@/core/countries/host-country';
import { useAppSelector } from '@/core/store/hooks';
import { typography } from '@/theme/typography';

interface Props {
  amount?: number | null;
  textStyle?: StyleProp<TextStyle>;
}

/** "₹ 1,250": an amount as it is written in the host's country, never broken over two lines. */
export function PriceBlock({ amount, textStyle }: Props) {
  // Hooks have to run in each render, so this stays above the early return.
  const country = useAppSelector(selectHostCountry);
  // Tested against undefined and null, as a plain falsy test would hide 0 too.
  if (amount === undefined || amount === null) return null;
  // 1250 stays "1250", while -99.5 becomes "-99.50".
  const figures = Number.isInteger(amount) ? String(amount) : amount.toFixed(2);
  const text = getAmountStringWithCurrency(figures, country, false);
  return (
    <Text style={[typography.title1Default, textStyle]}>{text.replaceAll(' ', '\u00a0')}</Text>
  );
}
