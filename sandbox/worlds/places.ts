/*
 * Lays out made-up places around each city and answers searches over them by id, by text or by
 * position. The list is built once from `cities` when the module loads, and the lookups read it
 * without changing it. A position is first matched to its nearest place, whose city then supplies
 * the state, country and names for the addresses. The same input gives the same answer, since
 * nothing here is random or stored between calls.
 */
import { cities, type City } from './cities';

export interface Place {
  id: string;
  title: string;
  city: City;
  lat: number;
  lng: number;
}

const streets = ['Park Road', 'Lake View Road', 'Station Road'];
const landmarks = ['Airport', 'Central Station', 'City Mall'];

/** The areas lie around their city's centre on a spiral, streets and landmarks further out. */
function placesOf(city: City): Place[] {
  // The order matters: a place's index decides both its id and its position. Adding an area to a
  // city shifts the streets and landmarks after it, so an id kept from before may then mean
  // another place.
  const names = [...city.areas, ...streets, ...landmarks.map((name) => `${city.name} ${name}`)];
  return names.map((title, index) => {
    const turn = index * 2.4;
    // In degrees, growing with the index so that places don't pile up. The turn of 2.4 radians,
    // about 137 degrees, sends neighbours in different directions. Index 1 has a reach of 0.021
    // and lies about 0.014 north and 0.015 west of the centre.
    const reach = 0.012 + index * 0.009;
    return {
      id: `${city.city_link_name}-${index}`,
      title,
      city,
      lat: city.lat + Math.sin(turn) * reach,
      lng: city.lng + Math.cos(turn) * reach,
    };
  });
}

const places = cities.flatMap(placesOf);

export const placeById = (id: string) => places.find((place) => place.id === id);

/** Places whose name has the text, those of the given city first. */
export function findPlaces(text: string, cityName: string): Place[] {
  // An empty text is contained in every name, so it finds the first eight places, led by those of
  // the given city.
  const wanted = text.trim().toLowerCase();
  const near = cityName.trim().toLowerCase();
  const isNear = ({ city }: Place) =>
    [city.name, city.city_link_name, city.geoName].some((name) => name?.toLowerCase() === near);
  const found = places.filter(({ title, city }) =>
    `${title} ${city.name}`.toLowerCase().includes(wanted),
  );
  // The limit comes after the reordering; cutting first could drop places of the given city.
  // Within both groups the order of the list is kept.
  return [...found.filter(isNear), ...found.filter((place) => !isNear(place))].slice(0, 8);
}

/**
 * Measures in degrees as on a flat sheet, which serves to compare places but gives no length in
 * metres. It takes the point first, so that one point can be held against many places.
 */
const distance = (lat: number, lng: number) => (place: Place) =>
  Math.hypot(place.lat - lat, place.lng - lng);

export function nearestPlace(lat: number, lng: number): Place {
  const far = distance(lat, lng);
  // There is no largest distance, so a point in mid-ocean gets a place too. On a tie the earlier
  // place stays, and with NaN no comparison holds, which leaves the first place of the first city.
  return places.reduce((nearest, place) => (far(place) < far(nearest) ? place : nearest));
}

/**
 * `vl_city` keeps the city's own name, while `city` prefers `geoName` and falls back to the name
 * when there is none.
 */
const cityFields = ({ name, geoName = name, country }: City) => ({
  vl_city: { name },
  city: geoName,
  country,
});

export const placeDetails = ({ title, city, lat, lng }: Place) => ({
  lat,
  lng,
  title,
  sub_title: `${city.geoName ?? city.name}, ${city.state}, ${city.country}`,
  display_name: `${title}, ${city.geoName ?? city.name}, ${city.state}, ${city.country}`,
  ...cityFields(city),
});

/** What lies at a point, from the house to the country, as geocoders answer. */
export function addressesAt(lat: number, lng: number) {
  const nearest = nearestPlace(lat, lng);
  const { title, city } = nearest;
  // About 55 metres in latitude. This close, the first address names the place itself and not a
  // house.
  const isThere = distance(lat, lng)(nearest) < 0.0005;
  const name = city.geoName ?? city.name;
  // A number from 1 to 180 that stays the same for a point; `Math.abs` keeps it positive south of
  // the equator or west of Greenwich. For 12.9716, 77.5946 the sum is 905662, the remainder 82 and
  // the house 83, which leads to 'Market Road' because 83 % 5 is 3.
  const house = (Math.abs(Math.round(lat * 10_000) + Math.round(lng * 10_000)) % 180) + 1;
  const street = ['Lake', 'Garden', 'Temple', 'Market', 'Station'][house % 5] + ' Road';
  const [inState, inCity] = [
    [city.state, city.country],
    [name, city.state, city.country],
  ];
  // Runs from the narrowest to the widest, so the order carries meaning. The first two parts
  // become the title and the rest the subtitle, which is empty for the last two entries.
  return [
    isThere ? [title, ...inCity] : [`${house}`, street, title, ...inCity],
    [`${house} Residency`, street, title, ...inCity],
    [street, title, ...inCity],
    [title, ...inCity],
    ['560000', ...inCity],
    inCity,
    [`${name} Urban`, ...inState],
    [`${name} Division`, ...inState],
    inState,
    [city.country],
  ].map((parts) => ({
    lat,
    lon: lng,
    title: parts.slice(0, 2).join(', '),
    sub_title: parts.slice(2).join(', '),
    display_name: parts.join(', '),
    ...cityFields(city),
  }));
}
