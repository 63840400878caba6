import { apiEndpoints } from '@/core/api/endpoints';
import { flag, id, list, number, record, text, type Read } from '@/core/api/read';
import { send } from '@/core/api/send';

const city = record({ name: text, city_link_name: text }, 'name', 'city_link_name');
const country = record({ name: text, cities: list(city, 'name') }, 'name');

export type CalculatorCity = Read<typeof city>;

/** The entry of a day count has its place, so one that can't be read becomes 0, which counts as none. */
const amountsByDay = (value: unknown) =>
  Array.isArray(value) ? value.map((amount) => number(amount) ?? 0) : [];

const car = record(
  {
    id,
    brand: text,
    model: text,
    is_top_earner: flag,
    is_high_demand: flag,
    /** What the car costs when it is new. */
    on_road_price: number,
    /** What a day of sharing earns. */
    price_per_day: number,
    /** A month's earnings by its days of sharing: the first entry is for one day. */
    min_earnings_range: amountsByDay,
    max_earnings_range: amountsByDay,
  },
  'brand',
  'model',
);

export type CarEarnings = Read<typeof car>;

const earningsCalculatorData = record({
  /** Stands before every amount; until it is known no earnings are shown. */
  currency: text,
  min_day: number,
  max_day: number,
  desc1: text,
  desc2: text,
  /** About the earnings at the car's own place. */
  messages: list(text),
  top_earner_display_count: number,
  calculator_data: list(car, 'model'),
});

/** What cars earn in one city. */
export type EarningsCalculatorData = Read<typeof earningsCalculatorData>;

const locationEarnings = record({ earnings_min: amountsByDay, earnings_max: amountsByDay });

/** What one model earns in a month at one place, by its days of sharing. */
export type LocationEarnings = Read<typeof locationEarnings>;

/** The countries whose cities the calculator knows; all of them without a name. */
export async function GetCountryCities(name: string) {
  const { data } = await send({ url: apiEndpoints.GET_COUNTRY_CITIES, query: { country: name } });
  return list(country, 'name')(data);
}

export async function GetEarningsData(city_link_name: string, language: string) {
  const { data } = await send({
    url: apiEndpoints.GET_EARNINGS_DETAILS,
    query: { city_link_name, locale: language || 'en' },
  });
  return earningsCalculatorData(data) ?? { messages: [], calculator_data: [] };
}

export async function GetEarningsDataV2(query: {
  location_latitude: number;
  location_longitude: number;
  location_string?: string;
  brand_name: string;
  model_name: string;
}) {
  const { data } = await send({
    url: apiEndpoints.GET_EARNINGS_DETAILS_V2,
    query,
    accept: 'open',
  });
  return locationEarnings(data);
}
