import { settings } from '@/core/config/settings';

export interface SupportedCountry {
  /** The language's own name, as the pickers show it. */
  country: string;
  /** What choosing the language sets. */
  locale: string;
  /** The English name, by which everything that differs by country is found. */
  name: string;
  country_code: string;
  phone_code: string;
  /** Digits of a national mobile number. */
  phone_number_length: number;
  currencyPrefix: string;
  currencySuffix: string;
  currency: string;
  /** The support telephone line. */
  IVRNUMBER: string | number;
}

const india = {
  name: 'India',
  country_code: 'IN',
  phone_code: '+91',
  phone_number_length: 10,
  currencyPrefix: '₹',
  currencySuffix: '',
  currency: 'INR',
  IVRNUMBER: Number(settings.supportLineIndia),
};

export const supportedCountries: readonly SupportedCountry[] = [
  {
    country: 'عربى',
    locale: 'ar_EG',
    name: 'Egypt',
    country_code: 'EG',
    phone_code: '+20',
    phone_number_length: 9,
    currencyPrefix: 'LE',
    currencySuffix: 'EGP',
    currency: 'EGP',
    IVRNUMBER: settings.supportLineEgypt,
  },
  {
    country: 'Tiếng Việt',
    locale: 'vi_VN',
    name: 'Vietnam',
    country_code: 'VN',
    phone_code: '+84',
    phone_number_length: 10,
    currencyPrefix: '₫',
    currencySuffix: '',
    currency: 'VND',
    IVRNUMBER: settings.supportLineVietnam,
  },
  {
    country: 'Indonesia',
    locale: 'id_ID',
    name: 'Indonesia',
    country_code: 'ID',
    phone_code: '+62',
    phone_number_length: 10,
    currencyPrefix: 'Rp',
    currencySuffix: '',
    currency: 'IDR',
    IVRNUMBER: settings.supportLineIndonesia,
  },
  {
    country: 'Pilipiniko',
    locale: 'fil_PH',
    name: 'Philippines',
    country_code: 'PH',
    phone_code: '+63',
    phone_number_length: 9,
    currencyPrefix: '₱',
    currencySuffix: '',
    currency: 'PHP',
    IVRNUMBER: settings.supportLinePhilippines,
  },
  { country: 'हिंदी', locale: 'hi_IN', ...india },
  { country: 'English', locale: 'en_IN', ...india },
];

/**
 * Countries whose weekend isn't Saturday and Sunday; days count from Sunday, 0.
 * @public
 */
export const weekendDays = [{ country: 'Egypt', days: [5, 6] }];

/** The first row of a country, whose name may come in any letter case. */
export const findCountry = (name: string | null | undefined) =>
  supportedCountries.find((row) => row.name.toLowerCase() === name?.toLowerCase());
