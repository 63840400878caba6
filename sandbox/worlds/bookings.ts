/*
 * Makes up the bookings of a host: a live one and some to come for the first car, and a run of
 * past ones for each car. `booking` turns offsets in hours into dates and fills the common fields,
 * and the lists add what sets each entry apart. `bookingsOf` builds the result once for a host
 * object and then hands out the same array, so times stay as first worked out and changes to a
 * booking remain. The flags in `host.home` count only at that first reading.
 */
import { areaState } from './area-state';
import { isoTime, localTime, picture } from './content';
import type { Car, Host } from './types';

/**
 * Picked by booking number modulo the length, so booking 7 gets the second name; another name here
 * changes the guests of existing bookings.
 */
const guests = ['Karthik M.', 'Neha G.', 'Arjun R.', 'Sana S.', 'Rohit D.', 'Divya P.'];

/** The times are hours from now. */
function booking(number: number, car: Car, starts: number, ends: number, more: object) {
  // `more` is spread last, so it replaces defaults such as `booking_tag`. The key is made from the
  // number alone and so stays the same between runs: booking 1 gives 46655 + 7919 = 54574, in base
  // 36 "VM163Y".
  return {
    booking_id: 90000 + number,
    confirmation_key: `VM${(46655 + number * 7919).toString(36).toUpperCase()}`,
    booking_tag: 'pickup',
    starts: localTime(starts),
    ends: localTime(ends),
    car: { id: car.id, name: car.name, license: car.license, car_image: car.image_url },
    user_name: guests[number % guests.length],
    delivery_object: {},
    chat_config: { channel_url: `booking-${number}`, label: 'Message', unread_count: number % 3 },
    action_card: false,
    ...more,
  } as Record<string, any>;
}

/**
 * The bonus is a twelfth, rounded: 2480 gives 207. A label is either plain text or an object with
 * a title and a colour.
 */
const earnings = (amount: number) => [
  { label: 'Trip', amount },
  { label: { title: 'Bonus', highlight: '#10A310' }, amount: Math.round(amount / 12) },
];

const indiranagar = {
  lat: 12.9719,
  lng: 77.6412,
  address: '100 Feet Road, Indiranagar, Bangalore',
};
const airport = { lat: 13.1986, lng: 77.7066, address: 'Terminal 2, Kempegowda Airport' };

/** What is going on now and next; the app skips the last one, which comes from a newer server. */
const current = (car: Car, unknown: boolean) => [
  booking(1, car, -22, 8, {
    booking_type: 'ongoing',
    tag: { text: 'Live', bg_color: '#10A310' },
    info: [
      { icon: picture('icon-clock'), message: 'Your guest brings the car back <b>on time</b>.' },
    ],
    earnings: earnings(2480),
  }),
  booking(2, car, 3, 29, {
    booking_type: 'upcoming',
    booking_tag: 'doorstep',
    tag: { text: 'Today', bg_color: '#C77700' },
    message: 'Please wash the car before you hand it over.',
    message_highlight: { text: 'Bring the car to your guest', icon: picture('icon-location') },
    non_kle_otp: { label: 'Code for your guest', otp: '4821' },
    delivery_object: {
      title: { text: 'Bring the car by', timestamp: isoTime(3) },
      todos: ['Fill the tank', 'Take the papers along'],
      locations: indiranagar,
      call_config: {
        cta: 'Call',
        action: { type: 'api_call', url: 'v2/bookings/masked_number', params: { booking: 2 } },
      },
    },
    action_card: true,
    checklist_btn_label: 'Fill checklist',
    checklist_type: 16,
    card_label: 'Start checklist',
    fill_checklist_within: localTime(3),
    earnings: earnings(2950),
  }),
  booking(3, car, 27, 75, {
    booking_type: 'upcoming',
    booking_tag: 'airport',
    jit_booking: {
      image_url: picture('badge-short-notice'),
      values: {
        earning: { percentage: '18%', text: 'more earnings' },
        rank: { percentage: '25%', text: 'more views' },
      },
    },
    delivery_object: { locations: airport },
    earnings: earnings(6120),
  }),
  booking(4, car, 150, 198, {
    booking_type: 'upcoming',
    tag: { text: 'Next week' },
    earnings: earnings(4700),
  }),
  ...(unknown ? [booking(5, car, 5, 9, { booking_type: 'teleported' })] : []),
];

/**
 * Uses the 34 numbers from `first` on. `bookingsOf` starts each car 50 higher (10–43, then 60–93),
 * so ids and keys don't clash; a longer list than 50 would overlap.
 */
const past = (car: Car, first: number) =>
  Array.from({ length: 34 }, (_, index) => {
    // Steps of 60 hours with trips of 26 leave 34 hours between two trips of a car.
    const ended = -30 - index * 60;
    // In each dozen, index 5 is cancelled and index 9 not served; the lookup finds nothing for the
    // others, which makes them completed.
    const kind = { 5: 'cancelled', 9: 'not_served' }[index % 12] ?? 'completed';
    // Spreading `false` adds nothing, so a cancelled booking has neither earnings nor education.
    // Index 8 earns 1900 + 2960 % 2600 = 2260.
    return booking(first + index, car, ended - 26, ended, {
      booking_type: kind,
      ...(kind === 'completed' && {
        earnings: earnings(1900 + ((index * 370) % 2600)),
        show_crediting_in: index === 0,
        crediting_in: { crediting_in: localTime(6), crediting_in_label: 'Credited in' },
      }),
      ...(kind === 'not_served' && {
        dispute_education: [
          { icon: picture('icon-warning'), message: 'The guest found no car at the place.' },
        ],
      }),
    });
  });

/** Every booking of a host's cars, the newest first. */
export const bookingsOf = areaState((host: Host) =>
  host.home.bookings
    ? host.cars.flatMap((car, index) => [
        ...(index === 0 ? current(car, host.home.unknown) : []),
        ...past(car, 10 + index * 50),
      ])
    : [],
);
