import { cities, type City } from '../cities';
import { cityEarnings } from '../earnings';
import { nearestPlace } from '../places';

/** By country: how numbers are written, and who shares his car there. */
const markets: Record<string, { digits: string; hosts: string[] }> = {
  India: {
    digits: 'en-IN',
    hosts: ['Asha R.', 'Vikram S.', 'Farah K.', 'Arjun R.', 'Meera N.', 'Kiran B.'],
  },
  Egypt: {
    digits: 'en-US',
    hosts: ['Mariam A.', 'Omar H.', 'Nour S.', 'Youssef F.', 'Salma T.', 'Ali N.'],
  },
  Vietnam: {
    digits: 'vi-VN',
    hosts: ['Linh T.', 'Minh N.', 'Thao L.', 'Quang P.', 'Mai V.', 'Duc H.'],
  },
  Indonesia: {
    digits: 'id-ID',
    hosts: ['Sari D.', 'Budi S.', 'Rina P.', 'Agus P.', 'Dewi L.', 'Eko W.'],
  },
  Philippines: {
    digits: 'en-US',
    hosts: ['Maria S.', 'Paolo R.', 'Grace C.', 'Jose R.', 'Bianca G.', 'Mark T.'],
  },
};

/** Some cities have a name of their own in a language. */
const localNames: Record<string, Record<string, string>> = {
  Bangalore: { hi: 'बेंगलुरु', ar: 'بنغالور' },
  Hyderabad: { hi: 'हैदराबाद', ar: 'حيدر أباد' },
  Mumbai: { hi: 'मुंबई', ar: 'مومباي' },
  Cairo: { hi: 'काहिरा', ar: 'القاهرة' },
  Alexandria: { ar: 'الإسكندرية' },
  Jakarta: { hi: 'जकार्ता', ar: 'جاكرتا' },
  'Ho Chi Minh City': { hi: 'हो ची मिन्ह सिटी', ar: 'مدينة هو تشي منه', vi: 'TP. Hồ Chí Minh' },
  Hanoi: { ar: 'هانوي', vi: 'Hà Nội' },
  Manila: { hi: 'मनीला', ar: 'مانيلا' },
};

export const nameIn = (language: string, { name }: City) => localNames[name]?.[language] ?? name;

/** The city of a link name; visitors who have none see Bangalore. */
export const cityCalled = (linkName: string) =>
  cities.find(({ city_link_name }) => city_link_name === linkName.toLowerCase()) ?? cities[0];

/** The city around a position, which an app that doesn't know it leaves empty. */
export const cityAt = (latitude: string, longitude: string) =>
  latitude && longitude ? nearestPlace(Number(latitude), Number(longitude)).city : cities[0];

/** What cars earn in a city in a month, the same as in the calculator. */
export function marketOf({ country, city_link_name }: City) {
  const { digits, hosts } = markets[country];
  const { currency, calculator_data } = cityEarnings(city_link_name, 'en')!;
  return {
    currency,
    hosts,
    price: (amount: number) => currency + amount.toLocaleString(digits),
    cars: calculator_data.map(({ brand, model, max_earnings_range }) => ({
      name: `${brand} ${model}`,
      amount: max_earnings_range.at(-1)!,
    })),
  };
}
