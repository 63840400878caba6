import { apiEndpoints } from '@/core/api/endpoints';
import { flag, number, record, text } from '@/core/api/read';
import { send } from '@/core/api/send';

import type { HostCar } from './types';

const answer = record({
  /** The car can be located. */
  navigate: flag,
  lat: number,
  lng: number,
  /** "live_booking" while the car serves a guest. */
  status: text,
  popup_details: record({ title: text, message: text, cta: text }),
});

/** Where a car stands now, and what to tell the host about it. */
export async function getNavigationDetails(car: HostCar | undefined) {
  if (!car) throw new Error('There is no such car');
  const body = await send({
    url: `${apiEndpoints.SERVICE_API_V1}/car/{license}/navigation_details`,
    path: { license: car.license },
    token: 'auth-token',
    accept: 'unchecked',
  });
  return answer(body) ?? { navigate: false };
}
