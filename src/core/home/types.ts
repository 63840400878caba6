import {
  anyRecord,
  flag,
  id,
  ifGiven,
  list,
  number,
  oneOf,
  record,
  screenCode,
  text,
  time,
  variants,
  type Read,
} from '@/core/api/read';

/** The keys that the server orders the dashboard by. */
const homeSectionKeys = [
  'info_banner',
  'action_cards',
  'action_tools',
  'booking_cards',
  'payout_cards',
  'for_you_cards',
  'for_you_videos',
  'banners',
  'multicar_host_carousel',
  'for_you_tips',
  'listing_cards',
  'one_click_listing_suggestions',
  'one_click_listing_extension',
  'host_academy_banners',
  'show_support_number_card',
] as const;
export type HomeSectionKey = (typeof homeSectionKeys)[number];

export const homeConfig = record({
  /** The host's programme: a key of `ownershipConfig`, "whiteboard" when absent. */
  ownership_type: text,
  home_sections_order: ifGiven(list(oneOf(...homeSectionKeys))),
  new_landing_page_enabled: flag,
  refer_and_earn_enabled: flag,
});
export type HomeConfig = Read<typeof homeConfig>;

// The sections of the landing page. An item with an action that the app doesn't know is left out:
// it would be a button that does nothing.

const homeTool = record(
  {
    icon: text,
    title: text,
    tag: record({ text, bg_color: text }),
    /** `target` is the code of the screen that an "app_page" opens. */
    action: record({ type: oneOf('app_page', 'navigate_to_car'), target: screenCode }, 'type'),
  },
  'action',
);
export type HomeTool = Read<typeof homeTool>;

const forYouCard = record(
  {
    title: text,
    cta: text,
    tag: record({ text }),
    bg_image: text,
    /** `target` is a page's address, and for an "image" the picture's as well. */
    action: record(
      { type: oneOf('app_page', 'image'), app_page: screenCode, target: text },
      'type',
    ),
  },
  'action',
);
export type ForYouCard = Read<typeof forYouCard>;

const forYouVideo = record({
  /** Of the public video service. */
  video_id: text,
  benefits: list(record({ icon: text, title: text, caption: text })),
});
export type ForYouVideo = Read<typeof forYouVideo>;

const forYouTip = record(
  {
    title: text,
    image_url: text,
    duration: text,
    cta: text,
    action: record(
      {
        type: oneOf('app_page', 'video'),
        app_page: screenCode,
        target: text,
        video_id: text,
      },
      'type',
    ),
  },
  'action',
);
export type ForYouTip = Read<typeof forYouTip>;

const infoBanner = record({
  icon: text,
  title: text,
  cta: record({ title: text, app_page: screenCode }),
  show_close: flag,
});
export type InfoBanner = Read<typeof infoBanner>;

const section = <Item>(item: (value: unknown) => Item | undefined) =>
  record({ heading: text, items: list(item, 'title') });

const homeSection = variants('section_name', {
  action_tools: section(homeTool),
  for_you_cards: section(forYouCard),
  for_you_videos: section(forYouVideo),
  for_you_tips: section(forYouTip),
  info_banner: section(infoBanner),
});
type HomeSection = Read<typeof homeSection>;
/** The landing page's sections by name, each with its own kind of items. */
export type HomeSections = {
  [Name in HomeSection['section_name']]?: Extract<HomeSection, { section_name: Name }>;
};

export const homeSectionsAnswer = record({
  data: ifGiven((value): HomeSections =>
    Object.fromEntries(
      list(homeSection, 'section_name')(value).map((found) => [found.section_name, found]),
    ),
  ),
});
export type HomeSectionsAnswer = Read<typeof homeSectionsAnswer>;

// What the other sections show

const homeBanner = record({
  /** A banner of another type draws nothing, but keeps its place in the carousel. */
  type: oneOf('image', 'video', 'pdf'),
  url: text,
  app_page: screenCode,
  /** Its query's fields go to the screen that a press opens. */
  link: text,
  /** How a video fits its box; "contain" when absent. */
  resizeMode: text,
});
export type HomeBanner = Read<typeof homeBanner>;

export const bannersAnswer = record({
  banners: list(homeBanner),
  host_academy_banners: list(homeBanner),
  host_academy_milestone_id: id,
});
export type BannersAnswer = Read<typeof bannersAnswer>;

const multicarCarousel = record({
  heading: text,
  ab_test: flag,
  carousel_list: list(
    record({
      host_image: text,
      title: text,
      subtexts: record({ rating: text, desc1: text, desc2: text, earning: text, duration: text }),
      car_images: list(text),
      cta: record({ text }),
    }),
    'title',
  ),
});
export type MulticarCarousel = Read<typeof multicarCarousel>;
export type MulticarHost = MulticarCarousel['carousel_list'][number];

export const multicarAnswer = record({ data: multicarCarousel });
export type MulticarAnswer = Read<typeof multicarAnswer>;

export const homeListing = record(
  { listing_id: id, text, starts: time, ends: time, car: record({ id }, 'id') },
  'listing_id',
);
export type HomeListing = Read<typeof homeListing>;

const suggestion = record(
  {
    start_time: time,
    end_time: time,
    /** Of an extension: the listing that it makes longer, and that listing's own start. */
    listing_id: id,
    original_start_time: text,
  },
  'start_time',
  'end_time',
);
/** A sharing period that one tap takes. Its further fields go on to the confirmation screen. */
const listingSuggestion = (value: unknown) => {
  const found = suggestion(value);
  return found && { ...anyRecord(value), ...found };
};
export type ListingSuggestion = Read<typeof suggestion> & Record<string, unknown>;

export const suggestionsAnswer = record({
  suggestions: list<ListingSuggestion>(listingSuggestion, 'start_time'),
});
export type SuggestionsAnswer = Read<typeof suggestionsAnswer>;

export const pendingFeedback = record({ touch_point: text, source_id: id }, 'touch_point');
export type PendingFeedback = Read<typeof pendingFeedback>;

// The old layout

export const homePromotion = record({
  icon_url: text,
  blocks: list(record({ label: text, value: text }), 'label'),
  action_text: text,
  text,
  car_id: id,
});
export type HomePromotion = Read<typeof homePromotion>;

export const homeBooking = record(
  {
    title: text,
    confirmation_key: text,
    listing_id: id,
    starts: time,
    ends: time,
    car: record({ id, name: text, license: text }),
    booking_tag: oneOf('pickup', 'doorstep', 'airport'),
    delivery_object: record({ locations: record({ lat: number, lng: number, address: text }) }),
    estimated_earning: record({ label: text, value: number, help_text: text }),
    hd_booking: flag,
  },
  'confirmation_key',
);
export type HomeBooking = Read<typeof homeBooking>;
