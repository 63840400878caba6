import { flag, list, number, record, text, type Read } from '@/core/api/read';

/** A country whose phone numbers can sign in. */
const phoneLocale = record(
  {
    country: text,
    phone_prefix: text,
    /** A pattern that the number must match; absent or broken accepts every number. */
    phone_regex: text,
    flag_url: text,
  },
  'country',
  'phone_prefix',
);

export type PhoneLocale = Read<typeof phoneLocale>;
export const phoneLocales = list(phoneLocale, 'country');

const slide = record(
  {
    title: text,
    subtext: text,
    mweb_url: text,
    position: number,
    show_timer: flag,
    end_date: text,
  },
  'title',
);

export type OnboardingCarouselSlide = Read<typeof slide>;
export const slides = list(slide, 'title');

export interface AbTest {
  host_onboarding?: boolean;
  car_onboarding?: boolean;
  rc_in_onboarding_form?: boolean;
  guest_details?: boolean;
  new_image_module?: boolean;
  [experiment: string]: unknown;
}
