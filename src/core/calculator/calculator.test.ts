/*
 * Checks the calculator's arithmetic, which needs neither store nor server: arranging a city's
 * rows, choosing a month's earnings, and working out a loan from typed text. The expected numbers
 * can be followed by hand from the inputs beside them.
 */
import type { CarEarnings } from './calculator-api';
import { amountText, arrangeEarnings, monthlyEarnings } from './earnings';
import { calculateLoan, isNumberWithin } from './loan';

/**
 * Without fields of its own a row has no earnings table, so monthlyEarnings falls back to the
 * price of a day.
 */
const car = (fields: Partial<CarEarnings>): CarEarnings => ({
  brand: 'Aster',
  model: 'Pico',
  is_top_earner: false,
  is_high_demand: false,
  min_earnings_range: [],
  max_earnings_range: [],
  ...fields,
});

test('the last row of a model earns, its first row names the price, marks go by the name alone', () => {
  const { makes, onRoadPrices, topEarners, topEarnerModels } = arrangeEarnings({
    messages: [],
    top_earner_display_count: 1,
    calculator_data: [
      car({ on_road_price: 500, price_per_day: 10, is_top_earner: true }),
      car({ brand: 'Corvo', on_road_price: 700, price_per_day: 30, is_top_earner: true }),
      car({ model: '320' }),
      car({ on_road_price: 900, price_per_day: 20 }),
    ],
  });
  // "320" must stay second. A plain object would list such an integer-like key first, while a Map
  // keeps the order of insertion.
  expect([...makes.get('Aster')!.keys()]).toEqual(['Pico', '320']);
  expect(makes.get('Aster')?.get('Pico')?.price_per_day).toBe(20);
  expect(onRoadPrices.get('Pico')).toBe(500);
  // The display count of 1 cuts this list after the first row, but it doesn't limit the set of
  // marked models.
  expect(topEarners.map(({ title }) => title)).toEqual(['Aster Pico']);
  expect([...topEarnerModels]).toEqual(['Pico']);
});

// 30 days at 45.5 make 1365, and 80% of that is 1092. For 2 days the table's 0 gives way to 91.
// For 3 days the place has no entry, so the city's 136.5 counts, with 109.2 rounded to 109; the
// maximum isn't rounded.
test.each([
  ['computed from the price of a day', 30, {}, undefined, [1092, 1365]],
  ['as the table says, unless it says 0', 2, { max: [50, 0], min: [40, 80] }, undefined, [80, 91]],
  ['at the car’s own place', 2, {}, { min: [1, 2], max: [3, 4] }, [2, 4]],
  ['of the city when the place has no such day', 3, {}, { min: [1, 2], max: [3, 4] }, [109, 136.5]],
])('a month’s earnings: %s', (_, days, table: any, place: any, [min, max]) => {
  const row = car({
    price_per_day: 45.5,
    min_earnings_range: table.min ?? [],
    max_earnings_range: table.max ?? [],
  });
  const atPlace = place && { earnings_min: place.min, earnings_max: place.max };
  expect(monthlyEarnings(days, row, atPlace)).toEqual({ min, max });
});

test('amounts show no rounding errors', () => {
  expect(amountText('₹', 45.55 * 7)).toBe('₹318.85');
});

/**
 * Upkeep is 2% of 600,000 over 12 months, so 1000 is part of every monthly cost. Without interest,
 * 480,000 over 48 months adds 10,000, which makes 11,000. With nothing paid down every flow is
 * positive, so no rate brings their worth to zero.
 */
const loanCar = { onRoadPrice: 600_000, pricePerDay: 1000, days: 30 };
test.each([
  ['a usual loan', ['100000', '9', '48'], 13443, 16557, '534%'],
  ['paid at once', ['600000', '9', '0'], 1000, 29000, '76%'],
  ['without interest', ['120000', '0', '48'], 11000, 19000, '488%'],
  ['nothing paid down: no return can be found', ['0', '9', '48'], 15931, 14069, 'NA'],
  ['typed on an Arabic keypad', ['٦٠٠٠٠٠', '٩', '٠'], 1000, 29000, '76%'],
])('%s', (_, [downPayment, interest, tenure], monthlyCost, netIncome, returnText) => {
  // A fixed day keeps the result repeatable, as the return depends on the days between payments.
  const today = new Date(2026, 0, 31);
  expect(calculateLoan({ downPayment, interest, tenure }, loanCar, today)).toEqual({
    potentialEarning: 30_000,
    monthlyCost,
    netIncome,
    returnText,
  });
});

// A comma before one or two final digits is a decimal point, so "12,000" stays unreadable. "00"
// and the empty text both convert to 0, yet only "0" may stand for zero.
test.each([
  ['0', true],
  [' 7', true],
  ['100', true],
  ['٩٫٥', true],
  ['9,5', true],
  ['12,000', false],
  ['00', false],
  ['', false],
  ['100.5', false],
  ['-1', false],
  ['12a', false],
])('"%s" is a number from 0 to 100: %s', (typed, valid) => {
  expect(isNumberWithin(typed, 0, 100)).toBe(valid);
});
