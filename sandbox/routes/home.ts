/*
 * Answers the dashboard's requests by combining the host's world with what the host has done so
 * far. The builders in worlds/home make the cards, banners, popups and rows, while host.home
 * switches parts on or off. Dismissed cards, acknowledged popups and the support number are kept
 * per host in done: the POST routes write them, and later GET routes read them.
 */
import { forHost } from '../server/for-host';
import type { Routes } from '../server/types';
import { areaState } from '../worlds/area-state';
import { actionCards } from '../worlds/home/action-cards';
import { alerts, bookingRows, payouts, promotions } from '../worlds/home/old-layout';
import { alertPopups, nudges } from '../worlds/home/popups';
import { banners, landingPage, multicarCarousel, sectionsOrder } from '../worlds/home/sections';
import type { Host } from '../worlds/types';

/** What a host has told the server from the dashboard. */
const done = areaState((_: Host) => ({
  dismissedCards: [] as string[],
  acknowledgedPopups: [] as string[],
  supportNumber: '',
}));

/**
 * Unlike carOf in cars.ts, this falls back to the host's first car when the id is missing or
 * unknown. It gives undefined just when the host has no cars, and its callers then answer without
 * car data.
 */
const carOf = (host: Host, id: string) =>
  host.cars.find((car) => String(car.id) === id) ?? host.cars[0];

/**
 * The answer is spread last, so a status of its own would replace true.
 */
const ok = (answer: object) => ({ status: true, ...answer });

/**
 * Some answers depend on small sums. Payouts are cut to per_page, and without that number the list
 * is empty. Home earnings add the car's id to 12000, so car 7 shows 12007 and two cars can be told
 * apart; a host without bookings shows 0.
 */
export const homeRoutes: Routes = forHost({
  'GET /v1/homepage/config_data': ({ host }) =>
    ok({
      ownership_type: 'whiteboard',
      home_sections_order: host.home.landingPage ? sectionsOrder(host) : undefined,
      new_landing_page_enabled: host.home.landingPage,
      refer_and_earn_enabled: true,
    }),

  // the parts of the dashboard
  'GET /v1/homepage/promotions': ({ host }) => ok({ promotion_cells: promotions(host) }),
  'GET /v1/homepage/payouts': ({ host, query }) =>
    ok({ invoices: payouts(host).slice(0, Number(query.per_page)) }),
  'GET /v1/homepage/alerts': ({ host }) => ok(alerts(host, done(host).supportNumber)),
  'GET /v1/homepage/bookings': ({ host }) => ok({ booking_cells: bookingRows(host) }),
  'GET /v1/homepage/earnings': () => ok({ total: 43250 }),
  'GET /v1/homepage/action_cards': ({ host, query }) => {
    const car = carOf(host, query.car_id);
    return car ? actionCards(host, car, done(host).dismissedCards) : ok({ data: [] });
  },
  'GET /v1/homepage/landing_page': ({ host, query }) => {
    const car = carOf(host, query.car_id);
    return ok({ data: car ? landingPage(host, car) : [] });
  },
  'GET /v1/qels/:qelId/banners': ({ host, params }) => {
    // This path carries the id of the car's qel, not of the car itself, so carOf does not fit. An
    // unknown id gets a plain ok without banners, not those of the first car.
    const car = host.cars.find(({ qel }) => String(qel.id) === params.qelId);
    return ok(car ? banners(host, car) : {});
  },
  'GET /v1/multicar_hosts/home_carousels': () => ok({ data: multicarCarousel }),
  // the dashboard only counts the form's pages
  'GET /v1/car_onboardings/get_car_form': () =>
    ok({ data: { alliance_pelio_lead_id: 4711, form_fields: [{ fields: [] }, { fields: [] }] } }),
  'GET /v1/qels/:carId/incentive_details': ({ params }) => ok({ car_id: params.carId, week: 9 }),
  'GET /v1/performance_dashboards/home_earnings': ({ host, query }) => ({
    heading: 'This month',
    items: [{ main_title: host.home.bookings ? 12000 + Number(query.car_id) : 0, currency: '₹' }],
  }),
  'POST /v1/homepage/save_action_cards': ({ host, query }) => {
    // The push changes the kept list in place, so it counts on done giving the same object for
    // this host at the next call.
    done(host).dismissedCards.push(query.key);
    return ok({});
  },

  // what lies over it
  'GET /associate_popups': ({ host }) =>
    ok({
      popups: alertPopups(host).filter(
        ({ popup_name }) => !done(host).acknowledgedPopups.includes(popup_name),
      ),
    }),
  'POST /v1/popups/:name/acknowledge': ({ host, params }) => {
    // A name sent twice is stored twice, which changes nothing: the popup filter just asks whether
    // it is included.
    done(host).acknowledgedPopups.push(params.name);
    return ok({});
  },
  'GET /v1/app_nudges/host_nudges': ({ host, query }) => {
    // Nudges need both the popups switch and a car. Otherwise the answer is an empty object,
    // without even a status.
    const car = carOf(host, query.car_id);
    return host.home.popups && car ? { data: { payload: nudges(car) }, ab_test: true } : {};
  },
  'POST /v1/app_nudges/:name/close': () => ok({}),
  'GET /feedback/pending_feedbacks': ({ host }) =>
    ok({
      pending_feedbacks: host.home.popups
        ? [
            { touch_point: 'payout', source_id: 7001 },
            { touch_point: 'booking_end', source_id: 7002 },
          ]
        : [],
    }),

  // the number under which guests reach the host
  'GET /associates/support_phone_details': ({ host }) =>
    ok({ support_phone: done(host).supportNumber }),
  'POST /associates/set_support_phone': ({ host }) => {
    // The number is the host's own phone; nothing is read from the request. From then on
    // support_phone_details returns it and the alerts are built with it.
    done(host).supportNumber = host.user.phone;
    return ok({});
  },
});

/** The car-photo service, which stands outside both APIs. */
export const photoServiceRoutes: Routes = {
  'POST /api/pv1/deep-link/create-short-link': ({ body }) => ({
    shortUrl: `https://example.com/photos/${body.skuName}`,
  }),
};
