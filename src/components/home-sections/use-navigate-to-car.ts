/*
 * Gives a component a function that asks for the selected car's position and opens a map there,
 * plus a flag to draw while that runs. One run goes through the request, then the map or an alert,
 * and then frees the hook for the next press.
 */
import { useRef, useState } from 'react';

import { track } from '@/core/analytics/analytics';
import { selectCurrentCar } from '@/core/cars/current-car';
import { getNavigationDetails } from '@/core/cars/navigation-details';
import { mapLink } from '@/core/maps/map-link';
import { useAppSelector } from '@/core/store/hooks';
import { alerts } from '@/platform/alerts';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

const report = (activity: string) => void track('link_clicked', { activity });

const refuse = (reason: 'issues-serving-booking' | 'issues-vehicle-tracking') =>
  alerts.show({
    title: translate('drawer', 'cant-navigate'),
    message: translate('drawer', reason),
    buttons: [{ text: translate('common', 'ok') }],
  });

/** Asks where the selected car stands, and opens the way there. */
export function useNavigateToCar() {
  const car = useAppSelector(selectCurrentCar);
  const [isAsking, setIsAsking] = useState(false);
  // read at once, before anything is drawn: a second press comes that soon
  const asking = useRef(false);

  async function navigateToCar() {
    if (asking.current) return;
    asking.current = true;
    setIsAsking(true);
    report('Navigate_car');
    try {
      // What is left after these two fields is passed on as the place for the map link.
      const { navigate, status, ...place } = await getNavigationDetails(car);
      if (navigate) {
        const label = car?.name ?? translate('booking-card', 'your-car');
        // Thrown inside the try on purpose: a map that doesn't open ends in the same alert as a
        // failed request.
        if (!(await app.open(mapLink(place, label)))) throw new Error('There is no map to open');
      } else if (status === 'live_booking') {
        refuse('issues-serving-booking');
      } else {
        report('Navigate_car_failed');
        refuse('issues-vehicle-tracking');
      }
    } catch {
      // Differs from the activity above only in its first letter, which keeps errors apart from
      // refusals by the server.
      report('navigate_car_failed');
      refuse('issues-vehicle-tracking');
    }
    // Reached after success, refusal and error alike; left set, it would make the next press
    // return at once.
    asking.current = false;
    setIsAsking(false);
  }
  return { navigateToCar, isAsking };
}
