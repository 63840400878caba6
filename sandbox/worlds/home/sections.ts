/*
 * Builds the content of a host's home page: the order of its sections, the sections themselves,
 * the banners and a carousel about hosts with several cars. Small builders such as tool and
 * openPage feed the lists, and landingPage sets those lists beside section names that also occur
 * in sectionsOrder. Where a text or a link concerns a car, the caller passes that car in. One
 * flag, host.home.unknown, adds entries of unfamiliar kinds to the order, the tools, the landing
 * page and the banners, so a section name added under it has to agree in sectionsOrder and
 * landingPage.
 */
import { media, picture } from '../content';
import type { Car, Host } from '../types';

/** The order of the newer landing page. The server may name keys that an older app doesn't know. */
export const sectionsOrder = (host: Host) => [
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
  ...(host.home.unknown ? ['festival_offers'] : []),
];

/**
 * The icon is given without its prefix: 'fuel' asks picture for 'tool-fuel'. Without a tag the key
 * is still there with the value undefined, which JSON.stringify leaves out.
 */
const tool = (icon: string, title: string, action: object, tag?: object) => ({
  icon: picture(`tool-${icon}`),
  title,
  tag,
  action,
});

/**
 * Puts the page number in target, whereas the cards, tips and banners below put theirs in app_page
 * and use target, if at all, for a picture or a link. A reader of one shape won't find the number
 * in the other.
 */
const openPage = (target: number) => ({ type: 'app_page', target });

/**
 * Unlocking and locking lead to the same page, 64, so only icon and title tell them apart. With
 * host.home.unknown the list grows from five entries to seven: a tool with an action type of its
 * own and a bare string, so code that walks the list can't assume that each entry is an object.
 */
const tools = (host: Host) => [
  tool('unlock', 'Unlock Car', openPage(64)),
  tool('lock', 'Lock Car', openPage(64)),
  tool('navigate', 'Navigate to Car', { type: 'navigate_to_car' }),
  tool('fuel', 'Fuel Settings', openPage(55)),
  tool('toll-tag', 'FASTag', openPage(53), { text: 'New', bg_color: '#10A310' }),
  ...(host.home.unknown ? [tool('fuel', 'Wash Car', { type: 'book_car_wash' }), 'broken'] : []),
];

/**
 * Takes name out of the car at once, so it throws if car is undefined. A host with an empty cars
 * list has no first car to pass.
 */
const forYouCards = ({ name }: Car) => [
  {
    title: `Set the price of your ${name}`,
    cta: 'Pricing control',
    tag: { text: 'Earn more' },
    bg_image: picture('cover-earnings'),
    action: { type: 'app_page', app_page: 40 },
  },
  {
    title: 'How we keep your car safe',
    cta: 'Have a look',
    bg_image: picture('cover-safety'),
    action: { type: 'image', app_page: 54, target: picture('cover-safety') },
  },
  {
    title: 'Welcome your guests',
    cta: 'Write a message',
    bg_image: picture('cover-welcome'),
    action: { type: 'app_page', app_page: 45 },
  },
];

/**
 * Built once when the module loads and handed out by reference, so a change to an entry would show
 * in every later result of landingPage.
 */
const videos = [
  {
    video_id: 'aqz-KE-bpKQ',
    benefits: [
      { icon: picture('icon-coins'), title: 'Steady income', caption: 'Paid out every week' },
      { icon: picture('icon-policy'), title: 'Covered', caption: 'Every trip is insured' },
    ],
  },
  {
    video_id: 'ScMzIvxBSi4',
    benefits: [
      { icon: picture('icon-clock'), title: 'Your hours', caption: 'Share when it suits you' },
    ],
  },
];

/**
 * Shared between calls like videos. The action's type decides its other fields: 'app_page' carries
 * a page number and a link, 'video' carries a video_id instead.
 */
const tips = [
  {
    title: 'Five photos that bring more bookings',
    image_url: picture('story-1'),
    duration: '2 min read',
    cta: 'Read',
    action: { type: 'app_page', app_page: 65, target: 'https://example.com/photos' },
  },
  {
    title: 'Handing over your car, step by step',
    image_url: picture('story-2'),
    duration: '3 min',
    cta: 'Watch',
    action: { type: 'video', video_id: 'aqz-KE-bpKQ' },
  },
];

/**
 * A list even for one banner, because landingPage puts it into items just like the longer lists.
 */
const infoBanners = ({ name }: Car) => [
  {
    icon: picture('icon-warning'),
    title: `The pollution certificate of your ${name} ends soon.`,
    cta: { title: 'update it', app_page: 77 },
    show_close: true,
  },
];

/**
 * Gives five sections, or six with host.home.unknown, in the same relative order as in
 * sectionsOrder. That order also names sections without an entry here, such as 'booking_cards'.
 * The sixth section has no heading, and its item has only a title.
 */
export const landingPage = (host: Host, car: Car) => [
  { section_name: 'info_banner', heading: '', items: infoBanners(car) },
  { section_name: 'action_tools', heading: 'Quick Tools', items: tools(host) },
  { section_name: 'for_you_cards', heading: 'For You', items: forYouCards(car) },
  { section_name: 'for_you_videos', heading: 'Hosts Like You', items: videos },
  { section_name: 'for_you_tips', heading: 'Tips', items: tips },
  ...(host.home.unknown ? [{ section_name: 'festival_offers', items: [{ title: 'Diwali' }] }] : []),
];

/**
 * The listing_id is the car's id with a 1 appended as text, just as listingsOf forms its ids: car
 * 101 gives ?listing_id=1011. Change one and the link no longer matches the listing.
 */
export const banners = (host: Host, car: Car) => ({
  status: true,
  banners: [
    { type: 'image', url: picture('banner-1'), app_page: 13 },
    { type: 'image', url: picture('banner-2'), app_page: 58, link: `?listing_id=${car.id}1` },
    ...(host.home.unknown ? [{ type: 'hologram', url: picture('banner-3'), app_page: 13 }] : []),
  ],
  host_academy_banners: [
    { type: 'image', url: picture('story-1'), app_page: 50 },
    { type: 'video', url: media('drive.webm'), app_page: 50 },
    { type: 'pdf', url: media('handover.pdf'), app_page: 50 },
    { type: 'image', url: picture('story-3'), app_page: 51 },
  ],
  host_academy_milestone_id: 3,
});

/**
 * The same for every host, as it depends on no argument. Ratings and amounts are finished strings,
 * so currency sign and digit grouping are fixed here. Each entry has as many car_images as desc1
 * counts cars, three and then two.
 */
export const multicarCarousel = {
  heading: 'Hosts who share more than one car',
  ab_test: true,
  carousel_list: [
    {
      host_image: picture('portrait-3'),
      title: 'Vikram S.',
      subtexts: {
        rating: '4.9',
        desc1: 'Shares 3 cars in Bangalore',
        desc2: 'Host since 2021',
        earning: '₹ 1,42,000',
        duration: 'a month',
      },
      car_images: [picture('car-1'), picture('car-3'), picture('car-5')],
      cta: { text: 'Know how' },
    },
    {
      host_image: picture('portrait-4'),
      title: 'Lakshmi I.',
      subtexts: {
        rating: '4.8',
        desc1: 'Shares 2 cars in Chennai',
        desc2: 'Host since 2022',
        earning: '₹ 86,500',
        duration: 'a month',
      },
      car_images: [picture('car-2'), picture('car-4')],
      cta: { text: 'Know how' },
    },
  ],
};
