import { sameId, type Id } from '@/core/api/read';
import { appActions } from '@/core/app/app-actions';
import {
  GetBaselineProfile,
  GetOnboardingPhase2,
} from '@/core/car-onboarding/baseline-profile-api';
import type { HostCar } from '@/core/cars/types';
import { keyValueStore } from '@/core/storage/key-value-store';
import type { AppDispatch } from '@/core/store/store';
import type { RouteName } from '@/navigation/routes/params';

/** Where a signed-in host begins; what isn't given stays as it is. */
interface FirstRoute {
  screenName?: RouteName | '';
  isOnboarding?: boolean;
  locationData?: Record<string, unknown>;
}

export interface Switches {
  car_onboarding?: unknown;
  rc_in_onboarding_form?: unknown;
}

/** Two countries have their own way, whatever the server's experiment says. */
const ofCountry: Record<string, Switches> = {
  indonesia: { car_onboarding: false, rc_in_onboarding_form: false },
  egypt: { car_onboarding: true, rc_in_onboarding_form: false },
};

/** A host without a car goes on with its form. */
export async function routeWithoutCar(options: Switches, country = ''): Promise<FirstRoute> {
  const { car_onboarding, rc_in_onboarding_form } = ofCountry[country.toLowerCase()] ?? options;
  if (rc_in_onboarding_form) return { screenName: 'RCUpload' };
  if (!car_onboarding) return { screenName: 'AddCarDetails' };
  const [licenceDone, detailsDone] = await Promise.all(
    ['fp2Submitted', 'fp3Submitted'].map((key) => keyValueStore.get(key)),
  );
  const isHalfDone = licenceDone === 'true' && (!detailsDone || detailsDone === 'false');
  return { screenName: isHalfDone ? 'CarDetailsNewForm2' : 'CarDetailsNewForm' };
}

const routeOfJourney: Record<string, RouteName> = {
  initial: 'AddListingLocationNewNew',
  location_added: 'DateTimeSelectionScreen',
  listing_created: 'BaselineProfileStack',
};

async function routeOfNewCar(id: Id): Promise<FirstRoute> {
  const { data } = await GetOnboardingPhase2(id);
  const { user_journey = '', listing_location_address } = data ?? {};
  return {
    isOnboarding: true,
    screenName: routeOfJourney[user_journey],
    ...(user_journey === 'location_added' && { locationData: { ...listing_location_address } }),
  };
}

/**
 * Selects the car that the host used last, and goes on where that car stands. What the server holds
 * of its profile is asked for beside the list of cars, since it is nearly always still there.
 */
export function startWithLastCar(dispatch: AppDispatch) {
  const lastUsed = keyValueStore.get('CAR_ID');
  const itsProfile = lastUsed.then((id) => (id ? GetBaselineProfile(id) : undefined));
  itsProfile.catch(() => {});

  return async function routeWithCars(cars: HostCar[]): Promise<FirstRoute> {
    const lastId = await lastUsed;
    const isLastUsed = ({ id }: HostCar) => id !== undefined && sameId(id, lastId);
    const car = cars.find(isLastUsed) ?? cars.at(-1);
    if (!car?.id) return { screenName: 'ThankYouScreen' };
    dispatch(appActions.selectCar(car.id));
    if (car.onboarding_phase_2_enable) return routeOfNewCar(car.id);
    const profile = await (isLastUsed(car) ? itsProfile : GetBaselineProfile(car.id));
    return profile?.data?.is_baseline_complete
      ? { isOnboarding: false }
      : { screenName: 'BaselineProfileStack' };
  };
}
