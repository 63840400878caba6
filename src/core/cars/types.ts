export interface HostCar {
  /** A car that is still being added may have none. */
  id?: number;
  name?: string;
  license?: string;
  image_url?: string;
  /** 1 is active; 2 is inactive: the car can't be picked. */
  status?: number;
  /** The enrolment in the host programme. */
  qel?: { id?: number | string };
  onboarding_phase_2_enable?: boolean;
  ratings?: number | string;
  ratings_count?: number | string;
  seats?: number | string;
  highlight?: { text?: string };
  menu_actions?: { lock?: boolean; unlock?: boolean };
  locations?: { id: number | string; type?: string; address?: string }[];
  [field: string]: unknown;
}

/** The banner over the list that invites to add another car. */
export interface CarListHeading {
  title?: string;
  icon?: string;
  subtext?: string;
  cta?: { text?: string; app_page?: string };
}
