/*
 * Builds the answer with a host's next steps: a plain list of cards and, beside it, the richer
 * cards of a carousel. `actionCards` puts both together for one car, and its name goes into the
 * texts. The cards are made afresh at each call and nothing is remembered here, so the caller has
 * to keep the names of dismissed cards and pass them in every time.
 */
import { picture } from '../content';
import type { Car, Host } from '../types';

/**
 * One `app_page` is a number and the other a string, so whatever reads the cards has to cope with
 * both.
 */
const list = ({ name }: Car) => [
  {
    app_page: 39,
    icon: picture('icon-camera'),
    title: 'Add photos',
    text: `Your ${name} has no photo of its boot`,
    action_icon: picture('icon-arrow'),
  },
  {
    app_page: '37',
    icon: picture('icon-profile'),
    title: 'Complete your profile',
    text: 'Guests like to know whose car they drive',
    action_icon: picture('icon-arrow'),
  },
];

/**
 * Gives the help texts of the carousel one shape, an icon with a text; the stats, the `info` lines
 * and the weekend offer share it.
 */
const tooltip = (text: string) => ({ icon: picture('icon-help'), text });

/**
 * The cards differ in shape on purpose of variety in the data: a stat's value may be a number or a
 * string, `sub_headings` a list or a single text, and an action may have no `app_page`. With
 * `host.home.unknown` two more follow, one with a card type and one with an action type that the
 * other cards don't use.
 */
const carousel = (host: Host, { name }: Car) => [
  {
    type: 'primary-card',
    card_name: 'view_search_rank_ctr_new',
    heading: `${name} is in demand`,
    sub_headings: ['This is how guests found it in the last 7 days'],
    stats: [
      {
        value: 1234,
        label: 'Views',
        tooltip: tooltip('How often your car was seen in a search'),
        insight: { value: '12%', type: 'great', remark: 'more' },
      },
      { value: '4th', label: 'Search rank', insight: { value: '2', type: 'good', remark: 'up' } },
      {
        value: 0.8,
        label: 'Bookings a day',
        insight: { value: '5%', type: 'poor', remark: 'less' },
      },
    ],
    info: { text: 'Cars with fair prices stand higher', tooltip: tooltip('Fair for your area') },
    nudge_actions: {
      type: 'warning',
      icon: picture('icon-coins'),
      text: 'Look at your price',
      app_page: 40,
    },
  },
  {
    type: 'primary-card',
    card_name: 'get_ready',
    heading: 'Get ready for the weekend',
    bg_image: picture('cover-welcome'),
    todos: [
      { text: 'Share your car', checked: true },
      { text: 'Add photos', checked: false },
      { text: 'Set your pick-up place', checked: false },
    ],
    actions: [{ type: 'button', text: 'Add photos', app_page: 39 }],
  },
  {
    type: 'primary-card',
    card_name: 'view_search_rank_ctr',
    heading: 'Your ratings',
    stats: [
      { type: 'great', value: '4.8', label: 'Stars' },
      {
        type: 'poor',
        value: 2,
        label: 'Trips not served',
        tooltip: tooltip('In the last 90 days'),
      },
    ],
    info: { text: 'One more, and your car is shown less', type: 'critical' },
    nudge_actions: { type: 'danger', text: 'How it is counted', app_page: 62 },
  },
  {
    type: 'sub-card',
    card_name: 'weekend_offer',
    heading: 'Weekend offer',
    heading_icon: picture('icon-calendar'),
    sub_headings: ['Give 10% off', 'Get twice the bookings'],
    tooltip: tooltip('You can end it at any time'),
    bg_color: '#1F3A93',
    actions: [{ type: 'cta-text', text: 'Set offer', app_page: 51 }],
  },
  {
    type: 'sub-card-v2',
    card_name: 'home_delivery_tip',
    heading: 'Bring the car to your guests',
    heading_icon: picture('icon-location'),
    sub_headings: 'Hosts who do earn a third more',
    info: { label: 'Extra for a trip', text: '₹ 350' },
    bg_color: '#0B6E4F',
    actions: [{ type: 'cta-text-v2', text: 'Not now' }],
  },
  ...(host.home.unknown
    ? [
        { type: 'sub-card-v9', card_name: 'from_the_future', heading: 'A new kind of card' },
        {
          ...{ type: 'sub-card', card_name: 'new_action' },
          actions: [{ type: 'slider', text: '?' }],
        },
      ]
    : []),
];

/**
 * Dismissing works on `data` alone, by the exact `card_name`; the plain list stays whole. With
 * `get_ready` dismissed, four of the five usual cards remain, and `view_search_rank_ctr` doesn't
 * take `view_search_rank_ctr_new` with it. Both layouts are filled whatever `new_homepage_enabled`
 * says, so the flag only tells which one is wanted.
 */
export const actionCards = (host: Host, car: Car, dismissed: string[]) => ({
  status: true,
  new_homepage_enabled: host.home.carousel,
  title: `Next steps for your ${car.name}`,
  action_cards: list(car),
  data: carousel(host, car).filter(({ card_name }) => !dismissed.includes(card_name)),
});
