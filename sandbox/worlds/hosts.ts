import { picture } from './content';
import type { Car, HomeKind, Host } from './types';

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

interface HostSeed {
  id: number;
  name: string;
  phone: string;
  cars?: Car[];
  country?: string;
  locale?: string;
  city?: string;
  home?: Partial<HomeKind>;
}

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

const host = ({
  id,
  name,
  phone,
  cars = [],
  country = 'India',
  locale = 'en',
  city = 'Bangalore',
  home = {},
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
  password: 'velmora1',
  country,
  locale,
  cars,
  home: { ...everydayHome, ...home },
});

/** The hosts that exist from the start, by what they are there to show. */
export const startingHosts = () => ({
  'two cars': host({
    id: 1,
    name: 'Asha Rao',
    phone: '+919000000001',
    cars: [car(101, 'Aster VX', 'KA01AB1234'), car(102, 'Nimbus SX', 'KA05CD5678')],
  }),
  'one car, no bookings': host({
    id: 2,
    name: 'Ravi Kumar',
    phone: '+919000000002',
    cars: [car(201, 'Corvo Z', 'KA03EF4321')],
  }),
  'no car yet': host({ id: 3, name: 'Meera Nair', phone: '+919000000003' }),
  Egypt: host({
    id: 4,
    name: 'Omar Hassan',
    phone: '+20100000004',
    cars: [car(401, 'Delfin', 'ABC 1234')],
    country: 'Egypt',
    locale: 'ar',
    city: 'Cairo',
    home: { landingPage: false, carousel: false, alerts: true },
  }),
  'the older home page in India': host({
    id: 11,
    name: 'Farah Khan',
    phone: '+919000000011',
    cars: [car(1101, 'Vireo SX', 'KA51MN7788')],
    home: { landingPage: false, carousel: false, alerts: true },
  }),
  'every popup of the home page': host({
    id: 12,
    name: 'Joseph Mathew',
    phone: '+919000000012',
    cars: [car(1201, 'Lumen XZ', 'KA02JK3344')],
    home: { popups: true },
  }),
  'a home page with things that the app doesn’t know': host({
    id: 13,
    name: 'Pooja Bhat',
    phone: '+919000000013',
    cars: [car(1301, 'Corvid ZX', 'KA04PQ9012')],
    home: { unknown: true, alerts: true },
  }),
});
