/*
 * Asks how far a new car's setup has come and reads the data into known fields. Both requests go
 * through one helper and differ in their path and reader; what else the answer holds, such as its
 * status, reaches the caller unchanged.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { anyRecord, flag, id, list, number, oneOf, record, text, type Id } from '@/core/api/read';
import { send } from '@/core/api/send';

const sections = list(record({ icon: text, text }), 'text');

/** The card of the step that comes next. */
const stepCard = record({
  current_step: number,
  total_steps: number,
  heading: text,
  icon: text,
  cta: record({ key: text, label: text }),
});

const progressTab = record({ heading: text, icon: text, active: flag, location_id: id });

const baselineProfileCheck = record({
  is_baseline_complete: flag,
  show_car_selector: flag,
  baseline_homepage: record({ icon: text, heading: text, sub_heading: text, card_data: stepCard }),
  baseline_profile_page: list(progressTab, 'heading'),
  baseline_success_data: record({
    success_data: record({ heading: text, sub_heading: text, icon: text }),
    next_steps_data: record({ heading: text, sections_data: sections }),
    help_data: record({ heading: text, sections_data: sections }),
  }),
});

const onboardingPhase2Status = record({
  user_journey: oneOf('initial', 'location_added', 'listing_created'),
  /** Kept whole: it becomes the place of the car's first listing. */
  listing_location_address: anyRecord,
});

/**
 * The path is added to the profile's base address and the car goes into the query. An answer whose
 * status is false still comes back to be read instead of rejecting.
 */
const get = (path: string, car_id: Id) =>
  send({ url: `${apiEndpoints.BASELINE_PROFILE}/${path}`, query: { car_id }, accept: 'open' });

/** How far a new car has come: its place, its photos, its features. */
export async function GetBaselineProfile(car_id: Id) {
  const answer = await get('baseline_profile_check', car_id);
  // The data that was read must come after the spread, or the raw data would win. Missing data
  // gives undefined beside the answer's own status.
  return { ...answer, data: baselineProfileCheck(answer.data) };
}

export async function GetOnboardingPhase2(car_id: Id) {
  const answer = await get('onboarding_phase2', car_id);
  return { ...answer, data: onboardingPhase2Status(answer.data) };
}
