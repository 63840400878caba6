import type { CarEarnings, EarningsCalculatorData, LocationEarnings } from './calculator-api';

export interface MonthlyEarningRange {
  min: number;
  max: number;
}

/** A city's cars, arranged for the pickers and the arithmetic. */
export interface EarningsTable {
  /** Make, then model, in the order of their first rows; of two rows for one model the last counts. */
  makes: Map<string, Map<string, CarEarnings>>;
  topEarners: { id?: string | number; title: string }[];
  /** Models are marked by their name alone, whatever their make. */
  topEarnerModels: Set<string>;
  highDemandModels: Set<string>;
  /** By model name; here the first row counts. */
  onRoadPrices: Map<string, number | undefined>;
}

export function arrangeEarnings({
  calculator_data: rows,
  top_earner_display_count: shownTopEarners = 0,
}: EarningsCalculatorData): EarningsTable {
  const makes: EarningsTable['makes'] = new Map();
  const onRoadPrices: EarningsTable['onRoadPrices'] = new Map();
  for (const row of rows) {
    if (!makes.has(row.brand)) makes.set(row.brand, new Map());
    makes.get(row.brand)?.set(row.model, row);
    if (!onRoadPrices.has(row.model)) onRoadPrices.set(row.model, row.on_road_price);
  }
  const topEarners = rows.filter((row) => row.is_top_earner);
  return {
    makes,
    onRoadPrices,
    topEarners: topEarners
      .slice(0, shownTopEarners)
      .map(({ id, brand, model }) => ({ id, title: `${brand} ${model}` })),
    topEarnerModels: new Set(topEarners.map(({ model }) => model)),
    highDemandModels: new Set(rows.filter((row) => row.is_high_demand).map(({ model }) => model)),
  };
}

/** What a car earns in a month with so many days of sharing, at its place or else in its city. */
export function monthlyEarnings(
  days: number,
  car: CarEarnings | undefined,
  atPlace: LocationEarnings | undefined,
): MonthlyEarningRange {
  const [min, max] = [atPlace?.earnings_min[days - 1], atPlace?.earnings_max[days - 1]];
  if (min !== undefined && max !== undefined) return { min, max };
  if (!car) return { min: 0, max: 0 };
  const total = (car.price_per_day ?? 0) * days;
  return {
    min: car.min_earnings_range[days - 1] || Math.round(0.8 * total),
    max: car.max_earnings_range[days - 1] || total,
  };
}

/** "₹1200": at most two decimals, no grouping. */
export const amountText = (currency: string, amount: number) =>
  `${currency}${Number(amount.toFixed(2))}`;
