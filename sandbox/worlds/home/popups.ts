/*
 * Supplies the popups and nudges that a host is shown, with their texts, buttons and extra data.
 * `known` builds the full series around the host's first car, `strange` holds the odd ones, and
 * `alertPopups` joins them by the host's flags. A button's action either calls the server, made by
 * `acknowledge`, or leads to a screen, made by `openScreen`. Pause times are local Indian times
 * with seconds and the offset +0530 added, and move along with the clock, as the series is rebuilt
 * at each call.
 */
import { localTime, picture } from '../content';
import type { Host } from '../types';

/**
 * The name goes straight into the address: `rating_reward` gives
 * `/v1/popups/rating_reward/acknowledge`. It has to repeat the `popup_name` of its entry by hand,
 * as no type ties the two together, and a slip would acknowledge another popup. The type is a
 * plain call unless told otherwise; `damage_reported` passes `api_call_deeplink` and names the
 * screen, 58, in its metadata.
 */
const acknowledge = (name: string, type = 'api_call') => ({
  type,
  url: `/v1/popups/${name}/acknowledge`,
  method: 'post',
});

/**
 * Here `url` holds no address but the number of a screen written as text, so 36 becomes "36". The
 * `type` tells a reader which of the two it has, and must be looked at first.
 */
const openScreen = (code: number) => ({ type: 'deeplink', url: String(code) });

/** "2026-03-05 17:30:00 +0530" */
const pauseTime = (hours: number) => `${localTime(hours)}:00 +0530`;

/** Every popup that the app knows, in the order in which they appear. */
const known = ({ cars: [car] }: Host) => [
  {
    popup_name: 'booking_allocation',
    main_text: 'You have a new booking!',
    sub_text: `Your ${car.name} has been booked for tomorrow. Please keep it ready.`,
    cta: { title: 'Got it', action: acknowledge('booking_allocation') },
    show_close_button: true,
  },
  {
    popup_name: 'booking_start_checklist',
    main_text: 'Fill the start checklist',
    sub_text: 'Your guest arrives soon. It takes two minutes.',
    cta: { title: 'Fill it', action: openScreen(36) },
    show_close_button: true,
    metadata: {
      booking_confirmation_key: 'VM4K8T2Q',
      car_license: car.license,
      is_delivery: false,
      car_id: car.id,
    },
  },
  {
    popup_name: 'booking_end_checklist',
    main_text: 'Fill the end checklist',
    sub_text: 'Tell us how the car came back.',
    cta: { title: 'Fill it', action: openScreen(35) },
    show_close_button: true,
    metadata: { booking_confirmation_key: 'VM7R1P5D', car_license: car.license, car_id: car.id },
  },
  {
    popup_name: 'rating_penalty',
    main_text: 'Your rating has dropped',
    heading_color: '#E02D2D',
    sub_text_list: [
      { text: 'Two guests found the car dirty', iconUrl: picture('icon-car') },
      { text: 'One handover was late', iconUrl: picture('icon-clock') },
    ],
    cta: { title: 'See my ratings', action: openScreen(27) },
    show_close_button: true,
    metadata: { car_id: car.id },
  },
  ...(
    [
      ['upload_car_image', 'Add photos of your car', 39],
      ['add_car_info', 'Complete the data of your car', 67],
      ['device_fitment_enable', 'Choose a safety device', 49],
      ['add_rc_details', 'Upload the registration certificate', 77],
      ['update_invalid_email', 'Your e-mail address doesn’t work', 37],
    ] as const
  ).map(([popup_name, main_text, code]) => ({
    popup_name,
    main_text,
    sub_text: 'It takes a minute, and your car stays listed.',
    popup_height: 300,
    cta: { title: 'Do it now', action: openScreen(code) },
    show_close_button: true,
    metadata: { car_id: car.id },
  })),
  {
    popup_name: 'rating_reward',
    main_text: 'Five stars!',
    sub_text: 'Neha loved your car. Your rating is now 4.9.',
    duration: 3,
    cta: { action: acknowledge('rating_reward') },
  },
  {
    popup_name: 'payout_celebration',
    main_text: '₹ 12,450 credited',
    sub_text: 'The earnings of last week are in your account.',
    duration: 4,
    show_close_button: true,
    cta: { action: acknowledge('payout_celebration') },
  },
  {
    popup_name: 'pause_start',
    main_text: 'Your car is paused from today',
    show_close_button: true,
    cta: { title: 'OK, got it', action: acknowledge('pause_start') },
    metadata: { pause_starts: pauseTime(3), pause_ends: pauseTime(54), listing_id: `${car.id}1` },
  },
  {
    popup_name: 'pause_ongoing',
    main_text: 'Your car is paused',
    show_close_button: true,
    cta: { title: 'OK, got it', action: acknowledge('pause_ongoing') },
    meta_data: {
      pause_starts: pauseTime(-20),
      pause_ends: pauseTime(30),
      listing_id: `${car.id}1`,
    },
  },
  {
    popup_name: 'host_booking_denial',
    main_text: 'Why couldn’t you serve the booking?',
    sub_text: 'Your answer helps us to find bookings that suit you.',
    cta: { title: 'Send', action: acknowledge('host_booking_denial') },
    survey_details: {
      tag_category_id: 7,
      questions: [
        {
          id: 1,
          value: 'Choose one reason',
          options: [
            { id: 11, title: 'I needed the car myself' },
            { id: 12, title: 'The car was at the garage' },
            { id: 13, title: 'Another reason', other: { label: 'Reason', placeholder: 'Tell us' } },
          ],
        },
      ],
    },
  },
  {
    popup_name: 'jit_booking_allocation',
    main_text: 'A Plus booking',
    sub_text: 'This guest books at short notice, and you earn more.',
    show_close_button: true,
    cta: { title: 'Great', action: acknowledge('jit_booking_allocation') },
    metadata: {
      image_url: picture('banner-2'),
      values: {
        earning: { percentage: '18%', text: 'more earnings' },
        rank: { percentage: '25%', text: 'more views' },
      },
    },
  },
  {
    popup_name: 'damage_reported',
    main_text: 'A damage was reported',
    sub_text: 'Pause your listing while the car is being repaired.',
    show_close_button: true,
    cta: { title: 'Pause listing', action: acknowledge('damage_reported', 'api_call_deeplink') },
    metadata: { app_page: 58, car_id: car.id, booking_id: 90007 },
  },
  {
    popup_name: 'shadow_ban',
    pre_heading: { icon: picture('icon-warning'), title_text: 'Fewer views' },
    main_text: 'Your car is shown to fewer guests',
    main_text_colour: '#E02D2D',
    sub_text: 'Two bookings were not served in the last month.',
    show_close_button: true,
    cta: { title: 'Know more', icon: picture('icon-arrow'), action: openScreen(66) },
    metadata: { car_id: car.id },
  },
  { popup_name: 'app_rating', cta: { action: acknowledge('app_rating') } },
];

/** Popups of a newer server, which the app passes over, and one whose button does nothing. */
const strange = [
  { popup_name: 'birthday', main_text: 'Happy birthday!' },
  { popup_name: 'host_booking_denial', main_text: 'A survey without questions' },
  {
    popup_name: 'booking_allocation',
    main_text: 'A popup without an action',
    sub_text: 'Its button leads on all the same.',
    cta: { title: 'Go on' },
  },
];

/**
 * The odd popups come first, so the usual ones only appear if the app gets past them. With both
 * flags on there are 3 + 18 = 21, and two names, `booking_allocation` and `host_booking_denial`,
 * occur twice, so a name is no unique key. With both off the list is empty. `known` reads the id,
 * name and license of the first car, so a host with `home.popups` needs at least one car. The
 * entries of `strange` are shared between hosts and calls and must not be changed by a caller.
 */
export const alertPopups = (host: Host) => [
  ...(host.home.unknown ? strange : []),
  ...(host.home.popups ? known(host) : []),
];

/**
 * Needs nothing but a name, so a whole car can be passed. The answer is the same at each call:
 * whether the nudge was closed isn't known here, and a caller that wants it gone afterwards has to
 * leave it out itself. The button's action differs from that of the popups above, with the type
 * `deep_link` and a numeric `app_page` in place of `deeplink` and a `url`. `actions` is sent as an
 * empty list, so that readers can go through it without a check.
 */
export const nudges = ({ name }: { name: string }) => ({
  actions: [],
  popups: [
    {
      type: 'celebratory_popup',
      title: `Your ${name} is a favourite`,
      text: 'Twelve guests saved it this week. Share it for the long weekend.',
      cta: { type: 'deep_link', app_page: 6, text: 'Share car' },
      close: { type: 'api_call', url: 'v1/app_nudges/favourite/close', method: 'POST' },
      metadata: { nudge_id: 31 },
    },
  ],
  labels: [{ type: 'info_label', title: 'Long weekend', text: 'Many guests look for cars.' }],
});
