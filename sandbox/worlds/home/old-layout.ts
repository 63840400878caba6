/*
 * Builds the parts of a dashboard: promotions, booking rows, alerts and payouts, each from the
 * host alone or nearly so. Texts are picked by the host's locale, Arabic for `ar` and English for
 * any other. The parts are independent and keep no state, but they tell one story: the live
 * booking's key and hours come back in the alerts. Times are counted from the moment of the call,
 * so the live booking is live whenever it is asked for.
 */
import { stringsAr } from '../../../src/translations/tables/ar';
import { stringsEn } from '../../../src/translations/tables/en';
import { date, isoTime, localTime, picture } from '../content';
import type { Host } from '../types';

/** The server writes in the language that it holds for the host. */
const inLanguageOf =
  ({ locale }: Host) =>
  (english: string, arabic: string) =>
    locale === 'ar' ? arabic : english;

export function promotions(host: Host) {
  const say = inLanguageOf(host);
  // A host without cars still gets the promotion; its `car_id` is then undefined.
  return [
    {
      icon_url: picture('banner-2'),
      blocks: [
        { label: say('For you', 'لك'), value: say('500', '٥٠٠') },
        { label: say('For your friend', 'لصديقك'), value: say('250', '٢٥٠') },
      ],
      action_text: say('Refer a friend', 'ادعُ صديقًا'),
      text: 'refer-a-friend',
      car_id: host.cars[0]?.id,
    },
  ];
}

export function bookingRows(host: Host) {
  const [car] = host.cars;
  // The rows describe the first car, so without one there is nothing to list.
  if (!car) return [];
  const say = inLanguageOf(host);
  // The live row's title comes from the app's own string tables, so it matches the app's wording
  // to the letter, even after that wording changes.
  const { home } = host.locale === 'ar' ? stringsAr : stringsEn;
  // The listing's id is the car's id with a 1 written after it, as text: car 42 has listing "421".
  // The pause popups in popups.ts build it the same way.
  const row = {
    listing_id: `${car.id}1`,
    car: { id: car.id, name: car.name, license: car.license },
  };
  // The first row began 20 hours ago and ends in 9; the second starts in 28. Only the second has a
  // delivery place, as the first is a pick-up.
  return [
    {
      ...row,
      title: home['live-booking'],
      confirmation_key: 'VM2H9C4X',
      starts: localTime(-20),
      ends: localTime(9),
      booking_tag: 'pickup',
      estimated_earning: {
        label: say('Estimated earning', 'الربح المتوقع'),
        value: 1850,
        help_text: say('Paid out two days after the trip.', 'يُدفع بعد يومين من انتهاء الرحلة.'),
      },
    },
    {
      ...row,
      title: say('UPCOMING BOOKING', 'حجز قادم'),
      confirmation_key: 'VM6L3W8N',
      starts: localTime(28),
      ends: localTime(52),
      booking_tag: 'doorstep',
      delivery_object: {
        locations: { lat: 30.0626, lng: 31.2497, address: say('12 Zamalek St', '١٢ شارع الزمالك') },
      },
      hd_booking: true,
    },
  ];
}

/** The dashboard's alerts; those of the newer app are passed over by this one. */
export function alerts(host: Host, supportNumber: string) {
  const [car] = host.cars;
  const say = inLanguageOf(host);
  // Without a car even the profile alert is left out, and the answer has no `messages`.
  if (!car) return { alert_cells: [], misc_alerts: [] };
  // Belongs to the live booking of `bookingRows`, by the same confirmation key; change both
  // together.
  const checklist = {
    app_page: 10,
    text: say('Fill the end checklist of your last trip', 'املأ قائمة نهاية رحلتك الأخيرة'),
    action_text: say('Fill checklist', 'املأ القائمة'),
    icon_url: picture('icon-policy'),
    metadata: { car_id: car.id, checklist_type: 12, confirmation_key: 'VM2H9C4X' },
  };
  // Its `app_page` is a string, unlike the others here. The hours are those of the live row, but
  // written as ISO times in UTC and not as local ones.
  const arrival = {
    app_page: '111',
    metadata: {
      dropoff_status: { title: say('Drop-off', 'التسليم'), status: say('On the way', 'في الطريق') },
      booking: {
        id_title: say('Booking', 'الحجز'),
        id: 'VM2H9C4X',
        starts: isoTime(-20),
        ends: isoTime(9),
      },
      delivery_partner: {
        name_title: say('Driver', 'السائق'),
        name: say('Suresh B.', 'محمود س.'),
        phone_title: say('Phone', 'الهاتف'),
        phone: '98450 12345',
      },
      eta: { title: say('Arrives in', 'يصل خلال'), value: say('25 min', '٢٥ دقيقة') },
    },
  };
  // A block of 48 hours that began 4 hours ago, so it is in force at any call.
  const block = {
    app_page: 28,
    metadata: {
      title: say('Your car is blocked', 'سيارتك محظورة مؤقتًا'),
      title_color: '#e02d2d',
      start_time: localTime(-4),
      end_time: localTime(44),
      impact: {
        label: say('Impact', 'الأثر'),
        text: say(
          'No new bookings until the repair is done.',
          'لا حجوزات جديدة حتى انتهاء الإصلاح.',
        ),
      },
    },
  };
  // The checklist gives way to the landing page. The profile alert is always there, and asks for
  // the support card only when the caller passes no number; the flags `alerts` and `unknown` add
  // theirs after it.
  return {
    alert_cells: host.home.landingPage ? [] : [checklist],
    misc_alerts: [
      { app_page: 37, show_support_number_card: !supportNumber },
      ...(host.home.alerts ? [arrival, block] : []),
      ...(host.home.unknown ? [{ app_page: 999, metadata: {} }] : []),
    ],
    messages: {
      full_tank: say('The guest got a full tank.', 'استلم الضيف السيارة بخزان ممتلئ.'),
      not_full_tank: say('Note the level that you see.', 'سجّل المستوى الذي تراه.'),
    },
  };
}

export function payouts(host: Host) {
  const say = inLanguageOf(host);
  // Two payouts for each car, with 01 and 02 written after its id: car 42 gives "4201" and "4202".
  // The month is that of the period's first day, turned from "2026-03-05 17:30" into "03/2026".
  // The second payout is still being processed and lacks the period, the month and the pictures,
  // so readers must treat these as optional.
  return host.cars.flatMap((car) => [
    {
      invoice_id: `${car.id}01`,
      car_id: car.id,
      license: car.license,
      car_image: car.image_url,
      net_amount: 12450,
      payout_period: `${date(-9)} - ${date(-3)}`,
      month: localTime(-9 * 24).replace(/^(\d+)-(\d+).*/, '$2/$1'),
      payment_status: 4,
      payment_imps_status: { title: say('Credited', 'أُودع'), highlight: '#10A310' },
      title: say('Weekly payout', 'الدفعة الأسبوعية'),
      subtitle: say('4 trips', '٤ رحلات'),
      icon_url: picture('icon-coins'),
    },
    {
      invoice_id: `${car.id}02`,
      car_id: car.id,
      license: car.license,
      net_amount: 2310,
      payment_status: 5,
      payment_imps_status: { title: say('Processing', 'قيد المعالجة'), highlight: '#C77700' },
      title: say('One trip', 'رحلة واحدة'),
      booking_id: 'VM8Q2Z1B',
    },
  ]);
}
