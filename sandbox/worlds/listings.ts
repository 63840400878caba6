import { areaState } from './area-state';
import { isoTime, localTime } from './content';
import type { Car, Host } from './types';

interface Listing {
  id: string;
  car: Car;
  starts: string;
  ends: string;
}

/** Each of a host's cars is listed until the day after tomorrow. */
export const listingsOf = areaState((host: Host): Listing[] =>
  host.cars.map((car) => ({
    id: `${car.id}1`,
    car,
    starts: localTime(-70),
    ends: localTime(50),
  })),
);

/** Periods that one tap shares, after the present listing; the weekday ones are the shorter. */
export const newSuggestions = () =>
  [
    [74, 146],
    [170, 338],
  ].map(([start, end]) => ({
    start_time: isoTime(start),
    end_time: isoTime(end),
    location_id: 1,
  }));

const DAY = 86_400_000;

/** Longer ends for a listing. Its local times are those of India. */
export const extensionsOf = ({ id, starts, ends }: Listing) =>
  [3, 7].map((days) => ({
    listing_id: id,
    original_start_time: starts,
    start_time: new Date(`${ends.replace(' ', 'T')}:00+05:30`).toISOString(),
    end_time: new Date(Date.parse(`${ends.replace(' ', 'T')}:00+05:30`) + days * DAY).toISOString(),
  }));
