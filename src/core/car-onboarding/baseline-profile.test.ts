/*
 * Checks both progress requests against canned answers, including one that reports failure.
 */
import { fakeHttp } from '@/platform/http/fake';

import { GetBaselineProfile, GetOnboardingPhase2 } from './baseline-profile-api';

test("a new car's progress is read whatever the answer's status", async () => {
  const listing_location_address = { id: 3, city_name: 'Pune' };
  fakeHttp.answer('/baseline_profile_check', { status: false });
  fakeHttp.answer('/onboarding_phase2', {
    data: { user_journey: 'location_added', listing_location_address },
  });
  // The false status resolves instead of rejecting, and the missing data is undefined.
  expect(await GetBaselineProfile(42)).toEqual({ status: false, data: undefined });
  expect((await GetOnboardingPhase2('42')).data).toEqual({
    user_journey: 'location_added',
    listing_location_address,
  });
  // The car's id belongs at the end of the query, not in the path.
  expect(fakeHttp.requests[0].url).toMatch(
    /\/v2\/car_onboardings\/baseline_profile_check\?.*&car_id=42$/,
  );
});
