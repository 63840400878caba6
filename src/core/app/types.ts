/** A country whose phone numbers can sign in. */
export interface PhoneLocale {
  country: string;
  phone_prefix: string;
  /** A pattern that the number must match; absent or broken accepts every number. */
  phone_regex?: string;
  flag_url?: string;
}

export interface OnboardingCarouselSlide {
  title: string;
  subtext: string;
  mweb_url: string;
  position: number;
  show_timer: boolean;
  end_date: string;
}

export interface AbTest {
  host_onboarding?: boolean;
  car_onboarding?: boolean;
  rc_in_onboarding_form?: boolean;
  guest_details?: boolean;
  new_image_module?: boolean;
  [experiment: string]: unknown;
}
