import { findCountry } from './supported-countries';

type Amount = number | string | null;

/** Commas before every three digits of the whole part. */
function grouped(amount: string): string {
  const [whole, ...decimals] = amount.split('.');
  return [whole.replace(/\B(?=(\d{3})+(?!\d))/g, ','), ...decimals].join('.');
}

/** "₹ 1,250.00". An amount that is nothing, or zero, is blank; a text is written as it came. */
export function getAmountStringWithCurrency(
  amount?: Amount,
  countryName?: string | null,
  fixed = true,
): string {
  if (!amount) return '';
  const { currencyPrefix, currencySuffix } = getRow(countryName);
  const fixedAmount = typeof amount === 'number' ? grouped(amount.toFixed(2)) : amount;
  const number = fixed ? fixedAmount : grouped(String(amount));
  return [currencyPrefix, number, currencySuffix].filter(Boolean).join(' ');
}

/** "₹1250". The locale takes no part; decimals count only for a country that we don't know. */
export function getAmountStringBasedOnLocale(
  amount?: Amount,
  countryName?: string | null,
  _locale?: string,
  decimals = 2,
): string {
  const given = amount ?? 0;
  const value = Number(given);
  const { currencyPrefix, currencySuffix } = getRow(countryName);
  if (currencySuffix) return `${given}${currencySuffix}`;
  if (currencyPrefix && value < 0) return `-${currencyPrefix}${Math.abs(value)}`;
  if (currencyPrefix) return `${currencyPrefix}${given}`;
  return Number.isNaN(value) ? String(given) : value.toFixed(decimals || 0);
}

/** The marks that stand before and after an amount. */
export function getCurrencySymbol(countryName?: string | null) {
  const { currencyPrefix: prefix, currencySuffix: suffix } = getRow(countryName);
  return { prefix, suffix };
}

function getRow(countryName: string | null | undefined) {
  return findCountry(countryName || 'India') ?? { currencyPrefix: '', currencySuffix: '' };
}
