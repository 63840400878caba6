/*
 * Checks a referral code, hands out the car form and reports on a new car. The status numbers here
 * belong to the body, while HTTP answers 200. Nobody has to be signed in, hence the optional host
 * in create_qel.
 */
import type { Routes } from '../server/types';

/** What a new host fills in beside his account, before or after he signs up. */
export const signUpRoutes: Routes = {
  'POST /pelio_forms/verify_referral_code': ({ query }) =>
    /^friend\d*$/i.test(query.referral_code)
      ? { status: 200, message: 'You and your friend both get ₹500.' }
      : { status: 404, message: 'We don’t know this referral code.' },

  'GET /v2/car_onboardings/get_car_form': () => {
    const form = { alliance_pelio_lead_id: 4712, form_fields: [{ fields: [] }, { fields: [] }] };
    return { status: true, data: { ...form, form } };
  },

  'POST /v2/car_onboardings/create_qel': ({ host }) =>
    host?.cars.length
      ? { status: 1, data: { details: { car_license: host.cars.at(-1)?.license } } }
      : { status: 2, message: 'Your car is being verified.' },
};
