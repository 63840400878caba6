import { cities, countries, type City } from '../cities';
import { nearestPlace } from '../places';

interface Market {
  currency: string;
  /** How the country writes numbers. */
  digits: string;
  /** What the owners of a car earn with it in a month. */
  cars: Record<string, number>;
  hosts: string[];
}

const markets: Record<string, Market> = {
  India: {
    currency: '₹',
    digits: 'en-IN',
    cars: {
      'Maruti Suzuki Swift': 32400,
      'Maruti Suzuki Baleno': 33800,
      'Hyundai Creta': 46800,
      'Hyundai i20': 34900,
      'Tata Nexon': 41200,
      'Kia Seltos': 47500,
      'Honda City': 39900,
      'Mahindra XUV700': 62300,
      'Toyota Innova Crysta': 71500,
    },
    hosts: ['Asha Rao', 'Vikram Shetty', 'Farah Khan', 'Arjun Reddy', 'Meera Nair', 'Kiran Bhat'],
  },
  Egypt: {
    currency: 'LE',
    digits: 'en-US',
    cars: {
      'Hyundai Elantra': 14200,
      'Hyundai Accent': 11900,
      'Nissan Sunny': 11200,
      'Toyota Corolla': 16800,
      'Kia Sportage': 21500,
      'Chevrolet Optra': 10900,
    },
    hosts: [
      'Mariam Adel',
      'Omar Hassan',
      'Nour Samir',
      'Youssef Fathy',
      'Salma Tarek',
      'Ali Nabil',
    ],
  },
  Vietnam: {
    currency: '₫',
    digits: 'vi-VN',
    cars: {
      'Toyota Vios': 9200000,
      'Hyundai Accent': 9600000,
      'VinFast VF 5': 10400000,
      'Mitsubishi Xpander': 13800000,
      'Mazda CX-5': 16500000,
      'Kia Seltos': 13200000,
    },
    hosts: ['Linh Tran', 'Minh Nguyen', 'Thao Le', 'Quang Pham', 'Mai Vo', 'Duc Hoang'],
  },
  Indonesia: {
    currency: 'Rp',
    digits: 'id-ID',
    cars: {
      'Toyota Avanza': 6800000,
      'Daihatsu Xenia': 6400000,
      'Honda Brio': 5200000,
      'Mitsubishi Xpander': 8100000,
      'Toyota Innova Zenix': 11900000,
      'Suzuki Ertiga': 7000000,
    },
    hosts: [
      'Sari Wulandari',
      'Budi Santoso',
      'Dewi Lestari',
      'Agus Pratama',
      'Rina Putri',
      'Eko Wijaya',
    ],
  },
  Philippines: {
    currency: '₱',
    digits: 'en-US',
    cars: {
      'Toyota Vios': 21500,
      'Mitsubishi Mirage G4': 18900,
      'Toyota Innova': 34200,
      'Honda City': 23800,
      'Ford Territory': 31400,
      'Suzuki Ertiga': 26700,
    },
    hosts: [
      'Maria Santos',
      'Paolo Reyes',
      'Grace Cruz',
      'Jose Ramos',
      'Bianca Garcia',
      'Mark Torres',
    ],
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

/** What cars earn in a city: a little more or less than elsewhere in the country. */
export function marketOf(city: City) {
  const { currency, digits, cars, hosts } = markets[city.country];
  const place = countries
    .find(({ name }) => name === city.country)!
    .cities.findIndex(({ name }) => name === city.name);
  const inCity = (amount: number) => Math.round((amount * (1 - place * 0.04)) / 100) * 100;
  return {
    currency,
    hosts,
    price: (amount: number) => `${currency} ${amount.toLocaleString(digits)}`,
    cars: Object.entries(cars).map(([name, amount]) => ({ name, amount: inCity(amount) })),
  };
}
