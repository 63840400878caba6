/*
 * Turns what happens in the calculator into analytics events. Each function it returns builds an
 * activity name and a set of fields, and the shared report sends them to two trackers.
 */
import { track, trackCT } from '@/core/analytics/analytics';
import type { MonthlyEarningRange } from '@/core/calculator/earnings';

export type CalculatorField = 'brand' | 'model' | 'city';

interface Choices {
  city: string;
  make: string;
  model: string;
}

/** What the calculator reports; the page before sign-in has names of its own. */
export function calculatorEvents(isOnboarding: boolean) {
  // Goes into the names for days and choices only; the other two names are the same on both pages.
  const prefix = isOnboarding ? 'onboarding_calc' : 'add_car_calc';
  // The first tracker gets just the long name. The second gets the fields, whose own activity is a
  // short word such as 'value_change'.
  const report = (activity: string, fields: Record<string, unknown>) => {
    void track('link_clicked', { activity });
    void trackCT('link_clicked', {
      'Event Screen': isOnboarding ? 'FTU_landing_screen' : 'MulticarDetails',
      ...fields,
    });
  };
  return {
    // With 27 days in Jaipur the name starts with add_car_calc_days_27_city_Jaipur.
    days: (days: number, { city, make, model }: Choices, { min, max }: MonthlyEarningRange) =>
      report(
        `${prefix}_days_${days}_city_${city}_brand_${make}_model_${model}_minEarning_${min}_maxEarning_${max}`,
        { category_id: 'sharing_days', activity: 'value_change', values: days },
      ),
    choice: (field: CalculatorField, value: string, isAdvanced: boolean) =>
      report(`${prefix}_advance_${isAdvanced}_selected_dropdown_${field}_item_${value}`, {
        category_id: field,
        activity: 'value_change',
        values: value,
      }),
    // Takes the view that is being switched to, not the one that is left.
    mode: (toAdvanced: boolean) =>
      report(`${toAdvanced ? 'advance' : 'basic'}_calculator_selected`, {
        category_id: 'calculator_type',
        activity: 'change',
        values: toAdvanced ? 'advance' : 'basic',
      }),
    locationRefused: () =>
      report('location_based_calculator_location_permission_cancel_cta', {
        category_id: 'permission_cancel',
        activity: 'click',
      }),
  };
}
