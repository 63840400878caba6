/*
 * Answers requests about a host's cars: the list, the programme, the ratings, and what a new car's
 * profile still needs. A handler that needs a car gets it from carOf, which refuses an id that the
 * host does not have. The car's progress then decides which step baseline_profile_check shows and
 * whether onboarding_phase2 gives a location. These handlers read the host and change nothing in
 * it.
 */
import { forHost } from '../server/for-host';
import { Refusal, type Routes } from '../server/types';
import { picture } from '../worlds/content';
import type { Car, CarProgress, Host } from '../worlds/types';

/**
 * Ids come from the path or the query as text, hence the String. The refusal goes out with code
 * 200, unlike the 404 for a missing booking, so a client learns of it from status: false in the
 * body.
 */
function carOf(host: Host, id: string): Car {
  const found = host.cars.find((car) => String(car.id) === id);
  if (found) return found;
  throw new Refusal(200, { status: false, message: `You have no car ${id}.` });
}

/**
 * A car without an entry counts as complete, so a world has to name just the cars that are still
 * on their way.
 */
const progressOf = (host: Host, car: Car): CarProgress => host.progress[car.id] ?? 'complete';

/**
 * The order counts: baselineProfile picks a step by its index, and its page marks the same index
 * as active.
 */
const profileSteps = [
  {
    heading: 'Pickup location',
    icon: picture('icon-location'),
    cta: { key: 'location', label: 'ADD LOCATION' },
  },
  {
    heading: 'Car photos',
    icon: picture('icon-camera'),
    cta: { key: 'images', label: 'ADD PHOTOS' },
  },
];

/** What the profile of a new car still lacks. */
function baselineProfile(car: Car, progress: CarProgress) {
  // 'initial' gives index 0, shown as step 1 of 2. Any other progress gives index 1, shown as step
  // 2 of 2, even 'complete'; is_baseline_complete is what sets a finished car apart.
  const current = progress === 'initial' ? 0 : 1;
  const icon = picture('icon-car');
  return {
    is_baseline_complete: progress === 'complete',
    show_car_selector: false,
    baseline_homepage: {
      icon: car.image_url,
      heading: `Let’s get your ${car.name} ready`,
      sub_heading: 'Guests book cars that they can picture.',
      card_data: {
        current_step: current + 1,
        total_steps: profileSteps.length,
        ...profileSteps[current],
      },
    },
    baseline_profile_page: profileSteps.map(({ heading, icon }, index) => ({
      heading,
      icon,
      active: index === current,
      location_id: progress === 'initial' ? undefined : car.id + 70_000,
    })),
    baseline_success_data: {
      success_data: { heading: 'Your car is live!', sub_heading: 'Guests can book it now.', icon },
      next_steps_data: {
        heading: 'What is next',
        sections_data: [{ icon, text: 'You hear of your first booking here.' }],
      },
      help_data: {
        heading: 'Need help?',
        sections_data: [{ icon, text: 'Write to us from the menu.' }],
      },
    },
  };
}

/**
 * In cars_list a car in review comes last and without its id. carOf searches host.cars alone, so
 * the other routes do not find that car through its place in the review.
 */
export const carServiceRoutes: Routes = forHost({
  'GET /v1/qels/cars_list': ({ host }) => ({
    status: true,
    cars: [...host.cars, ...(host.carInReview ? [{ ...host.carInReview, id: undefined }] : [])],
    heading: {
      title: 'Have another car?',
      subtext: 'Add it and earn more.',
      icon: picture('car-2'),
      cta: { text: 'ADD CAR', app_page: '38' },
    },
  }),

  'GET /v1/qels/:carId/program_details': ({ host, params }) => {
    const car = carOf(host, params.carId);
    return {
      status: true,
      data: [
        { title: 'Programme', value: 'Host' },
        { title: 'Licence plate', value: car.license },
      ],
      city: host.user.city,
      host_details: `associate_id=${host.user.user_id}`,
      ivr_enabled: true,
      host_name: host.user.name,
      host_bio: '',
      host_bio_placeholder: 'Tell guests about yourself',
      host_bio_min_limit: 20,
      host_bio_max_limit: 300,
      chat_config: { enabled: true, label: 'Chats', unread_count: host.home.bookings ? 2 : 0 },
    };
  },

  'GET /v1/allocations/car_ratings/:carId': ({ host, params }) => {
    const { name, license, image_url } = carOf(host, params.carId);
    return {
      status: true,
      name,
      license,
      img: image_url,
      rating: 4.6,
      ratings_count: 18,
      ratings_title: 'What guests say',
      feedback_sections: [{ header: 'Cleanliness', text: 'Guests praise how clean the car is.' }],
    };
  },

  'GET /v1/allocations/kle_info/:carId': ({ host, params }) => ({
    status: true,
    car_id: carOf(host, params.carId).id,
    kle_enabled: false,
  }),

  'GET /v2/car_onboardings/baseline_profile_check': ({ host, query }) => {
    const car = carOf(host, query.car_id);
    return { status: true, data: baselineProfile(car, progressOf(host, car)) };
  },

  'GET /v2/car_onboardings/onboarding_phase2': ({ host, query }) => {
    const car = carOf(host, query.car_id);
    // A car at 'initial' has no address yet, so the key is left out. Otherwise the location's id
    // is made from the car's: car 12 has 70012, the same sum as in baselineProfile, so change both
    // together.
    const user_journey = progressOf(host, car);
    const { city } = host.user;
    return {
      status: true,
      data: {
        user_journey,
        ...(user_journey !== 'initial' && {
          listing_location_address: {
            id: car.id + 70_000,
            location_id: car.id + 70_000,
            city_name: city,
            location_string: `12 Lake Road, ${city}`,
          },
        }),
      },
    };
  },
});

/**
 * Confirms the command by echoing it; no car is looked up and nothing is kept.
 */
export const carMainRoutes: Routes = forHost({
  'POST /kle/remote_access': ({ query }) => ({ status: true, command: query.command }),
});
