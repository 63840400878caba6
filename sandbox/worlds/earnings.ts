/*
 * Works out what a car could earn, either for a whole city with all models or for one model at a
 * point on the map. Both ways start from a model's daily price in rupees, multiply it by the
 * country's scale and the city's demand, and let `byDay` spread it into totals for 1 to 30 days.
 * The point on the map adds a factor for its distance from the nearest city. Nothing is random or
 * stored, so the same question gets the same answer.
 */
import { cities, countries, type City } from './cities';

interface Model {
  brand: string;
  model: string;
  /** In rupees; other countries follow by their `scale`. */
  pricePerDay: number;
  /**
   * In rupees too, but converted by the country's scale alone; the demand in a city doesn't touch
   * it.
   */
  onRoadPrice: number;
  isTopEarner?: boolean;
  isHighDemand?: boolean;
}

/**
 * The position in this list becomes the `id` in `cityEarnings`, so a model put in the middle
 * shifts the ids after it.
 */
const models: Model[] = [
  { brand: 'Aster', model: 'Pico', pricePerDay: 940, onRoadPrice: 620_000, isHighDemand: true },
  { brand: 'Aster', model: 'VX', pricePerDay: 1280, onRoadPrice: 980_000, isTopEarner: true },
  { brand: 'Aster', model: 'Talus', pricePerDay: 1960, onRoadPrice: 1_640_000 },
  { brand: 'Corvo', model: 'Z', pricePerDay: 1120, onRoadPrice: 840_000 },
  { brand: 'Corvo', model: 'Ridge', pricePerDay: 1830, onRoadPrice: 1_480_000, isTopEarner: true },
  { brand: 'Delfin', model: 'Coral', pricePerDay: 890, onRoadPrice: 560_000 },
  {
    brand: 'Delfin',
    model: 'Reef',
    pricePerDay: 1410,
    onRoadPrice: 1_120_000,
    isHighDemand: true,
  },
  { brand: 'Helix', model: 'Arc', pricePerDay: 1720, onRoadPrice: 1_560_000, isHighDemand: true },
  {
    brand: 'Nimbus',
    model: 'SX',
    pricePerDay: 1340,
    onRoadPrice: 1_020_000,
    isTopEarner: true,
    isHighDemand: true,
  },
  {
    brand: 'Nimbus',
    model: 'Summit',
    pricePerDay: 2380,
    onRoadPrice: 2_150_000,
    isTopEarner: true,
  },
  { brand: 'Nimbus', model: 'Drift', pricePerDay: 1010, onRoadPrice: 690_000 },
];

/**
 * Keyed by the country names of cities.ts, letter for letter. Some currencies end in a space
 * because they are letters that stand before the amount.
 */
const money: Record<string, { currency: string; scale: number }> = {
  India: { currency: '₹', scale: 1 },
  Egypt: { currency: 'EGP ', scale: 0.6 },
  Vietnam: { currency: '₫', scale: 300 },
  Indonesia: { currency: 'Rp', scale: 190 },
  Philippines: { currency: '₱', scale: 0.7 },
};

/**
 * Looked up by the exact locale; one that has no entry here gets the English texts.
 */
const texts: Record<string, { desc1: string; desc2: string; messages: string[] }> = {
  en: {
    desc1: 'Based on what hosts in your city earned last month',
    desc2: 'Most hosts share their car for 18 days a month',
    messages: [
      'These earnings are for the place where your car is parked.',
      'Cars near stations and airports are booked more often.',
    ],
  },
  ar: {
    desc1: 'استنادًا إلى ما كسبه المضيفون في مدينتك الشهر الماضي',
    desc2: 'يشارك معظم المضيفين سياراتهم 18 يومًا في الشهر',
    messages: [
      'هذه الأرباح محسوبة للمكان الذي تقف فيه سيارتك.',
      'السيارات القريبة من المحطات والمطارات تُحجز أكثر.',
    ],
  },
  vi: {
    desc1: 'Dựa trên thu nhập tháng trước của các chủ xe trong thành phố bạn',
    desc2: 'Hầu hết chủ xe chia sẻ xe 18 ngày mỗi tháng',
    messages: [
      'Thu nhập này tính cho nơi bạn đỗ xe.',
      'Xe gần nhà ga và sân bay được đặt thường xuyên hơn.',
    ],
  },
  id: {
    desc1: 'Berdasarkan penghasilan host di kota Anda bulan lalu',
    desc2: 'Kebanyakan host membagikan mobilnya 18 hari sebulan',
    messages: [
      'Penghasilan ini untuk tempat mobil Anda diparkir.',
      'Mobil di dekat stasiun dan bandara lebih sering dipesan.',
    ],
  },
  fil: {
    desc1: 'Batay sa kinita ng mga host sa lungsod mo noong nakaraang buwan',
    desc2: 'Karamihan ng host ay nagbabahagi ng kotse 18 araw bawat buwan',
    messages: [
      'Ang kitang ito ay para sa lugar kung saan nakaparada ang kotse mo.',
      'Mas madalas i-book ang mga kotseng malapit sa istasyon at paliparan.',
    ],
  },
  hi: {
    desc1: 'आपके शहर के होस्ट की पिछले महीने की कमाई पर आधारित',
    desc2: 'ज़्यादातर होस्ट महीने में 18 दिन अपनी कार शेयर करते हैं',
    messages: [
      'यह कमाई उस जगह की है जहाँ आपकी कार खड़ी रहती है।',
      'स्टेशन और एयरपोर्ट के पास की कारें ज़्यादा बुक होती हैं।',
    ],
  },
};

/**
 * Sets both the length of the lists from `byDay` and the `max_day` that is sent along, so the two
 * can't drift apart.
 */
const DAYS = 30;

/** Big cities earn more: from 90 % to 120 % of the usual. */
const demandIn = ({ areas }: City) => 0.8 + areas.length * 0.05;

/** The first days of a month earn most: they are the weekends. */
function byDay(pricePerDay: number, part: number): number[] {
  // Each entry is the total for that many days and not the gain of a single day: index 0 is one
  // day, index 29 the whole month.
  return Array.from({ length: DAYS }, (_, index) => {
    const days = index + 1;
    // The last factor falls evenly from 1.145 at one day to 1 at thirty. With a price of 1128 and
    // a part of 1, one day gives 1291.56, rounded to 1290, and thirty give 33840.
    const amount = pricePerDay * days * part * (1.15 - (0.15 * days) / DAYS);
    return Math.round(amount / 10) * 10;
  });
}

/**
 * Without a country it lists them all; an unknown one gives an empty list. Capitals don't matter.
 */
export const countryCities = (country?: string) =>
  countries
    .filter(({ name }) => !country || name.toLowerCase() === country.toLowerCase())
    .map(({ name, cities: all }) => ({
      name,
      cities: all.map(({ name: city, city_link_name }) => ({ name: city, city_link_name })),
    }));

export function cityEarnings(linkName: string, locale: string) {
  const wanted = linkName.toLowerCase();
  const city = cities.find(({ city_link_name }) => city_link_name === wanted);
  // An unknown city is answered with `undefined`, which the caller has to handle.
  if (!city) return undefined;
  const { currency, scale } = money[city.country];
  // Bangalore has 8 areas and a scale of 1, so 1 × (0.8 + 0.4) = 1.2.
  const factor = scale * demandIn(city);
  return {
    currency,
    min_day: 1,
    max_day: DAYS,
    ...(texts[locale] ?? texts.en),
    top_earner_display_count: 4,
    calculator_data: models.map((car, index) => {
      // Rounded before it goes into `byDay`, so that both ranges follow from the price that is
      // shown: 940 × 1.2 = 1128.
      const pricePerDay = Math.round(car.pricePerDay * factor);
      return {
        id: index + 1,
        brand: car.brand,
        model: car.model,
        is_top_earner: Boolean(car.isTopEarner),
        is_high_demand: Boolean(car.isHighDemand),
        on_road_price: Math.round(car.onRoadPrice * scale),
        price_per_day: pricePerDay,
        min_earnings_range: byDay(pricePerDay, 0.8),
        max_earnings_range: byDay(pricePerDay, 1),
      };
    }),
  };
}

/** Every place has its own demand, which a car's distance from the centre lowers. */
export function earningsAt(lat: number, lng: number, brand: string, model: string) {
  const car = models.find((one) => one.brand === brand && one.model === model);
  // Measured in degrees as on a flat map, which is enough to compare cities but is no distance in
  // kilometres.
  const distance = (city: City) => Math.hypot(city.lat - lat, city.lng - lng);
  // Some city is always found, however far away the point lies.
  const city = cities.reduce((near, one) => (distance(one) < distance(near) ? one : near));
  if (!car) return undefined;
  // 1.15 in the centre, 1 at 0.05 degrees, and no lower than 0.7, which is reached at 0.15
  // degrees.
  const closeness = Math.max(0.7, 1.15 - distance(city) * 3);
  const pricePerDay = car.pricePerDay * money[city.country].scale * demandIn(city) * closeness;
  // For the first model in the centre of Bangalore the price is 940 × 1.2 × 1.15 = 1297.2, so
  // thirty days give 33080 to 40860.
  return { earnings_min: byDay(pricePerDay, 0.85), earnings_max: byDay(pricePerDay, 1.05) };
}
