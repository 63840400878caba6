export interface HostUser {
  user_id: number;
  auth_token: string;
  name: string;
  email: string;
  phone: string;
  avatar_url?: string;
  city: string;
  gender?: string;
}

export interface Car {
  id: number;
  license: string;
  name: string;
  image_url: string;
  status: number;
  qel: { id: number };
  onboarding_phase_2_enable: boolean;
  ratings?: number;
  ratings_count?: number;
  /** What the host can do with the car from afar. */
  menu_actions?: { lock: boolean; unlock: boolean };
}

/** How far a new car has come: its place, its first listing, its photos and features. */
export type CarProgress = 'initial' | 'location_added' | 'listing_created' | 'complete';

/** What the server holds of a host's way in. */
export interface Account {
  password: string;
  /** The phone number has been proved; until then the account can't sign in. */
  verified: boolean;
  /** Too many failed attempts. */
  blocked: boolean;
  /** Gets a one-time password only for a solved captcha. */
  wantsCaptcha: boolean;
}

/** What a host's dashboard shows. */
export interface HomeKind {
  /** The newer layout with its sections; without it the older header and cards. */
  landingPage: boolean;
  /** The next steps as a carousel, not as a list. */
  carousel: boolean;
  bookings: boolean;
  /** Every popup that there is, one after the other; then a nudge and two surveys. */
  popups: boolean;
  /** A car that is being delivered, and one that is blocked. */
  alerts: boolean;
  /** One of each kind that the app doesn't know yet. */
  unknown: boolean;
}

/** One account, with everything that belongs to it. Areas keep more about it: see `areaState`. */
export interface Host {
  user: HostUser;
  account: Account;
  /** The country's name, and the language that the server holds for the host. */
  country: string;
  locale: string;
  cars: Car[];
  /** Of cars that aren't live yet, by their ids. */
  progress: Record<number, CarProgress>;
  /** A car that has been sent in and has no id yet. */
  carInReview?: Omit<Car, 'id'>;
  /** Switches that hold on a device once this host signs in there. */
  abTest?: Record<string, boolean>;
  home: HomeKind;
}

/** What a social service answers: an account, or why there is none. */
export type SocialAnswer = Record<string, string>;

/** All that one device sees: its hosts, what it sent, and what was scripted for it. */
export interface World {
  hosts: Host[];
  abTest: Record<string, boolean>;
  /** By service: google, facebook, apple. `{"failure": "cancelled"}` ends the sign-in. */
  socialAccounts: Record<string, SocialAnswer>;
  minimumVersion: string;
  /** What the store offers. */
  storeVersion: string;
}
