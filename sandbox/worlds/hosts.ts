/*
 * Creates the sandbox's hosts, each with a user, an account, cars, progress and switches for the
 * home page. A short seed goes into host, which fills the gaps with defaults; car does the same
 * for a car, and newCarHost joins the two for a car that is still being set up. Overrides are
 * spread last, so they win over the defaults. startingHosts builds new hosts on each call, so a
 * change to one result's account or cars doesn't reach the next.
 */
import { picture } from './content';
import type { Account, Car, CarProgress, HomeKind, Host } from './types';

/**
 * The picture's number follows from the id and runs from 1 to 6: 101 % 6 is 5, so car 101 gets
 * car-6, while car 102 gets car-1. Its qel id is 5000 higher, here 5101. Fields in more replace
 * the defaults whole, so passing qel also replaces the derived id.
 */
export const car = (id: number, name: string, license: string, more: Partial<Car> = {}): Car => ({
  id,
  name,
  license,
  image_url: picture(`car-${(id % 6) + 1}`),
  status: 1,
  qel: { id: id + 5000 },
  onboarding_phase_2_enable: false,
  ...more,
});

/**
 * What a caller of host has to say about one. Only id, name and phone are required; host has a
 * default for the rest except abTest, which stays undefined.
 */
interface HostSeed {
  /**
   * Has to differ between hosts, because the auth token is made from it alone.
   */
  id: number;
  name: string;
  phone: string;
  cars?: Car[];
  country?: string;
  locale?: string;
  city?: string;
  home?: Partial<HomeKind>;
  account?: Partial<Account>;
  /**
   * Keyed by the id of the car, not of the host: newCarHost with id 25 makes car 2501 and stores
   * the progress under 2501.
   */
  progress?: Record<number, CarProgress>;
  abTest?: Record<string, boolean>;
}

/**
 * The switches a host gets where its seed says nothing. A seed of { popups: true } changes that
 * one and keeps the other five. The merge makes a new object, so these defaults stay as they are.
 */
const everydayHome: HomeKind = {
  landingPage: true,
  carousel: true,
  bookings: true,
  popups: false,
  alerts: false,
  unknown: false,
};

/** Every host's one-time password is 123456 and every password "velmora1". */
export const OTP = '123456';
/**
 * Goes into the account before the seed's own account fields, so a seed that names a password
 * would replace it.
 */
export const PASSWORD = 'velmora1';

/**
 * The defaults in the parameter list step in for undefined, not for null. The avatar's number runs
 * from 1 to 4: id 1 gives portrait-2 and id 4 gives portrait-1. The email uses only the first word
 * of the name, in lower case, so two hosts who share that word get the same email.
 */
export const host = ({
  id,
  name,
  phone,
  cars = [],
  country = 'India',
  locale = 'en',
  city = 'Bangalore',
  home = {},
  account = {},
  progress = {},
  abTest,
}: HostSeed): Host => ({
  user: {
    user_id: id,
    auth_token: `token-${id}`,
    name,
    email: `${name.split(' ')[0].toLowerCase()}@example.com`,
    phone,
    avatar_url: picture(`portrait-${(id % 4) + 1}`),
    city,
  },
  account: {
    password: PASSWORD,
    verified: true,
    blocked: false,
    wantsCaptcha: false,
    ...account,
  },
  country,
  locale,
  cars,
  progress,
  abTest,
  home: { ...everydayHome, ...home },
});

/** A host whose first car has an onboarding of its own. */
const newCarHost = (id: number, name: string, progress: CarProgress) =>
  host({
    id,
    name,
    phone: `+9190000000${id}`,
    cars: [car(id * 100 + 1, 'Vireo SX', `KA11XY${id}00`, { onboarding_phase_2_enable: true })],
    progress: { [id * 100 + 1]: progress },
  });

/** The hosts that exist from the start, by what they are there to show. */
export const startingHosts = () => ({
  'two cars': host({
    id: 1,
    name: 'Asha Velari',
    phone: '+919000000001',
    cars: [
      car(101, 'Aster VX', 'KA01AB1234'),
      car(102, 'Nimbus SX', 'KA05CD5678', {
        ratings: 4.6,
        ratings_count: 18,
        menu_actions: { lock: true, unlock: true },
      }),
    ],
  }),
  'one car, no bookings': host({
    id: 2,
    name: 'Ravi Tamboru',
    phone: '+919000000002',
    cars: [car(201, 'Corvo Z', 'KA03EF4321')],
    home: { bookings: false },
  }),
  'no car yet': host({ id: 3, name: 'Meera Kansoli', phone: '+919000000003' }),
  Egypt: host({
    id: 4,
    name: 'Omar Hasrawi',
    phone: '+20100000004',
    cars: [car(401, 'Delfin', 'ABC 1234')],
    country: 'Egypt',
    locale: 'ar',
    city: 'Cairo',
    home: { landingPage: false, carousel: false, alerts: true },
  }),
  'the older home page in India': host({
    id: 11,
    name: 'Farah Imrazi',
    phone: '+919000000011',
    cars: [car(1101, 'Vireo SX', 'KA51MN7788'), car(1102, 'Lumen XZ', 'KA51MN7799')],
    home: { landingPage: false, carousel: false, alerts: true },
  }),
  'every popup of the home page': host({
    id: 12,
    name: 'Joseph Thekkavar',
    phone: '+919000000012',
    cars: [car(1201, 'Lumen XZ', 'KA02JK3344')],
    home: { popups: true },
  }),
  'a home page with things that the app doesn’t know': host({
    id: 13,
    name: 'Pooja Sorevan',
    phone: '+919000000013',
    cars: [car(1301, 'Corvid ZX', 'KA04PQ9012')],
    home: { unknown: true, alerts: true },
  }),

  // where a host lands who has more to do before his first car is live
  'no car, and its certificate comes first': host({
    id: 21,
    name: 'Nisha Gavanti',
    phone: '+919000000021',
    abTest: { rc_in_onboarding_form: true },
  }),
  'no car, in Indonesia': host({
    id: 22,
    name: 'Budi Santorejo',
    phone: '+62810000022',
    country: 'Indonesia',
    locale: 'id',
    city: 'Jakarta',
  }),
  'a car that is being reviewed': {
    ...host({ id: 23, name: 'Kiran Dhavira', phone: '+919000000023' }),
    carInReview: { ...car(2301, 'Aster VX', 'KA09RS1200'), status: 0 },
  },
  'a car without its profile': host({
    id: 24,
    name: 'Leela Mundavar',
    phone: '+919000000024',
    cars: [car(2401, 'Corvo Z', 'KA03TU4500')],
    progress: { 2401: 'listing_created' },
  }),
  'a new car without a place': newCarHost(25, 'Manoj Ilavur', 'initial'),
  'a new car without dates': newCarHost(26, 'Neha Jorvani', 'location_added'),
  'a new car with its first listing': newCarHost(27, 'Omkar Patavri', 'listing_created'),

  // who is not let in at once
  'a captcha before each one-time password': host({
    id: 31,
    name: 'Priya Darosh',
    phone: '+919000000031',
    cars: [car(3101, 'Nimbus SX', 'KA05VW6600')],
    account: { wantsCaptcha: true },
  }),
  'a blocked number': host({
    id: 32,
    name: 'Quentin Diavaz',
    phone: '+919000000032',
    account: { blocked: true },
  }),
});
