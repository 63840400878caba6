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
  password: string;
  /** The country's name, and the language that the server holds for the host. */
  country: string;
  locale: string;
  cars: Car[];
  home: HomeKind;
}

/** All that one device sees: its hosts, what it sent, and what was scripted for it. */
export interface World {
  hosts: Host[];
  abTest: Record<string, boolean>;
  minimumVersion: string;
  /** What the store offers. */
  storeVersion: string;
}
