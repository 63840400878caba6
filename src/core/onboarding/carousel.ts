import { flag, list, number, oneOf, record, text, variants, type Read } from '@/core/api/read';

/** What a slide and the page behind it are about. */
export const pageKind = oneOf('welcome', 'map', 'earnings', 'faqs');
export type PageKind = Read<typeof pageKind>;

const centre = record({ latitude: number, longitude: number }, 'latitude', 'longitude');

/** A host's monthly earnings, at the place where he shares his car. */
export const nearbyHost = record(
  { latitude: number, longitude: number, currency: text, earnings: number },
  'latitude',
  'longitude',
);
export type NearbyHost = Read<typeof nearbyHost>;

/** A cover of another type isn't drawn. */
const cover = variants('type', {
  image: record({ src: text }),
  earnings: record({
    title: text,
    img: text,
    currency: text,
    monthlyAmount: number,
    caption: text,
  }),
  map: record({ center: centre, markers_data: list(nearbyHost, 'latitude') }),
});
export type SlideCover = Read<typeof cover>;

const slide = record({ sub_type: pageKind, title: text, caption: text, cover }, 'sub_type');
export type OnboardingSlide = Read<typeof slide>;

export const hostOnboardingData = record({
  slides: list(slide, 'sub_type'),
  meta_data: record({
    login_prefix_text: text,
    add_car_text: text,
    add_car_button_cta: text,
    car_onboarding_exp: flag,
  }),
});
