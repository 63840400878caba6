import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { setDate } from 'date-fns/setDate';
import { startOfDay } from 'date-fns/startOfDay';

import { latinDigits } from '@/core/utils/digits';

/** As the host typed them. */
export interface LoanCalculatorInput {
  downPayment: string;
  /** Percent a year. */
  interest: string;
  /** Months. */
  tenure: string;
}

export interface LoanCalculatorResult {
  /** What the car earns in a month (A). */
  potentialEarning: number;
  /** The loan's instalment and the car's upkeep (B). */
  monthlyCost: number;
  /** A - B */
  netIncome: number;
  /** "12%", or "NA" when there is no rate. */
  returnText: string;
}

interface LoanCar {
  onRoadPrice: number;
  pricePerDay: number;
  /** Days of sharing in a month. */
  days: number;
}

const YEARS = 10;
const MONTHS = YEARS * 12;
/** Of the on-road price, every year. */
const UPKEEP = 0.02;

/** Keypads have their own digits, and a comma for the point: "9,5" is a number, "12,000" isn't. */
const plain = (typed: string) => latinDigits(typed).replace(/[,٫](?=\d{1,2}$)/, '.');

/** Whether a text is a number within the bounds; of the ways to write zero only "0" counts. */
export function isNumberWithin(typed: string, min: number, max: number): boolean {
  const number = Number(plain(typed));
  const counts = plain(typed) === '0' || (number !== 0 && !Number.isNaN(number));
  return counts && number >= min && number <= max;
}

/** What each input may hold. A car that isn't paid at once takes at least a month to pay. */
export function loanLimits({ downPayment }: LoanCalculatorInput, onRoadPrice: number | undefined) {
  const isPaid = Number(plain(downPayment)) === onRoadPrice;
  return {
    downPayment: { min: 0, max: onRoadPrice ?? -1 },
    interest: { min: 0, max: 100 },
    tenure: { min: isPaid ? 0 : 1, max: MONTHS },
  };
}

/** The worth of payments today, when money earns so much a year elsewhere. */
export function calculateNPV(rate: number, flows: number[], dates: Date[]): number {
  return flows.reduce((sum, flow, index) => {
    const years = differenceInCalendarDays(dates[index], dates[0]) / 365;
    return sum + flow / (1 + rate) ** years;
  }, 0);
}

const CLOSE_ENOUGH = 0.000001;
const MOST_STEPS = 100;

/** The yearly rate at which these payments are worth nothing today, in percent; NaN without one. */
export function calculateXIRR(flows: number[], dates: Date[]): number {
  let [before, rate] = [0.1, 0.2];
  let worthBefore = calculateNPV(before, flows, dates);
  let worth = calculateNPV(rate, flows, dates);
  for (let step = 0; step < MOST_STEPS; step += 1) {
    const next = rate - (worth * (rate - before)) / (worth - worthBefore);
    [before, worthBefore] = [rate, worth];
    [rate, worth] = [next, calculateNPV(next, flows, dates)];
    if (Number.isNaN(rate)) return NaN;
    if (Math.abs(rate - before) <= CLOSE_ENOUGH) return Math.round(rate * 100);
  }
  return NaN;
}

function monthlyInstalment(financed: number, interest: number, tenure: number): number {
  if (!financed) return 0;
  const rate = interest / 1200;
  if (!rate) return financed / tenure;
  const growth = (1 + rate) ** tenure;
  return (financed * rate * growth) / (growth - 1);
}

/** What a car that is bought on a loan brings in, month by month and as a return over ten years. */
export function calculateLoan(
  input: LoanCalculatorInput,
  { onRoadPrice, pricePerDay, days }: LoanCar,
  today = new Date(),
): LoanCalculatorResult {
  const [downPayment, interest, tenure] = [input.downPayment, input.interest, input.tenure]
    .map(plain)
    .map(Number);
  const potentialEarning = pricePerDay * days;
  const upkeep = (UPKEEP * onRoadPrice) / 12;
  const instalment = monthlyInstalment(onRoadPrice - downPayment, interest, tenure);
  const monthlyCost = Math.round(instalment + upkeep);
  const netIncome = potentialEarning - monthlyCost;

  const start = setDate(startOfDay(today), 15);
  const months = Array.from({ length: MONTHS }, (_, month) => month);
  const flows = months.map((month) => (month < tenure ? netIncome : potentialEarning - upkeep));
  const dates = [start, ...months.map((month) => addMonths(start, month + 1))];
  const rate = calculateXIRR([-downPayment, ...flows], dates);
  return {
    potentialEarning,
    monthlyCost,
    netIncome,
    returnText: rate ? `${rate}%` : 'NA',
  };
}
