/*
 * Answers the earnings calculator: v1 finds a city by its link name and refuses an unknown one, v2
 * works from a position, brand and model. No handler needs a host, so the table is not wrapped in
 * forHost.
 */
import { Refusal, type Routes } from '../server/types';
import { cityEarnings, countryCities, earningsAt } from '../worlds/earnings';

/** What a car could earn, for hosts and for those who think of becoming one. */
export const calculatorRoutes: Routes = {
  'GET /v1/car_onboardings/country_cities': ({ query }) => ({
    status: true,
    data: countryCities(query.country),
  }),
  'GET /v1/car_onboardings/earning_calculator': ({ query }) => {
    const data = cityEarnings(query.city_link_name, query.locale);
    if (data) return { status: true, data };
    throw new Refusal(404, { status: false, message: 'We are not in this city yet.' });
  },
  'GET /v2/car_onboardings/earning_calculator': ({ query }) => {
    const { location_latitude, location_longitude, brand_name, model_name } = query;
    // Query values are text; a missing coordinate becomes NaN, not 0.
    const [lat, lng] = [Number(location_latitude), Number(location_longitude)];
    return { status: true, data: earningsAt(lat, lng, brand_name, model_name) };
  },
};
