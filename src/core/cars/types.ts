import { flag, id, list, number, record, screenCode, text, type Read } from '@/core/api/read';

const place = record({ id, type: text, address: text }, 'id');

/** A car that is still being added may have no id. */
export const hostCar = record({
  id,
  name: text,
  license: text,
  image_url: text,
  /** 1 is active; 2 is inactive: the car can't be picked. */
  status: number,
  /** The enrolment in the host programme. */
  qel: record({ id }),
  onboarding_phase_2_enable: flag,
  ratings: id,
  ratings_count: id,
  seats: id,
  highlight: record({ text }),
  menu_actions: record({ lock: flag, unlock: flag }),
  locations: list(place),
});

export type HostCar = Read<typeof hostCar>;

/** The banner over the list that invites to add another car. */
export const carListHeading = record({
  title: text,
  icon: text,
  subtext: text,
  cta: record({ text, app_page: screenCode }),
});

export type CarListHeading = Read<typeof carListHeading>;

/** How guests rate a car. */
export const carRatings = record({
  name: text,
  license: text,
  rating: id,
  ratings_count: id,
  feedback_sections: list(record({ header: text, text }), 'header'),
  img: text,
  ratings_edu_url: text,
  ratings_title: text,
});
