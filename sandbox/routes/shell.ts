/*
 * Serves the script of the support chat and tells a host whether he can be led to his car. The
 * answer depends on the car's place in the host's list, not on a booking.
 */
import { join } from 'node:path';

import { forHost } from '../server/for-host';
import { Refusal, type Routes } from '../server/types';

export const shellMainRoutes: Routes = {
  'GET /assets/share/js/freshbots.min.js': () => ({
    file: join(__dirname, '..', 'pages', 'support-chat.js'),
  }),
};

export const shellRoutes = forHost({
  /** Of several cars the first is always with a guest. */
  'GET /v1/car/:license/navigation_details': ({ host, params }) => {
    // The index is needed rather than the car, since it decides below who is on a trip.
    const index = host.cars.findIndex(({ license }) => license === params.license);
    if (index < 0) throw new Refusal(404, { message: `There is no car ${params.license}` });
    // With two cars the first is on a trip and the second parked; a single car is parked.
    if (index === 0 && host.cars.length > 1) {
      return {
        navigate: false,
        status: 'live_booking',
        popup_details: {
          title: 'Your car is on a trip',
          message: 'You can see where it is once the guest has returned it.',
          cta: 'OK',
        },
      };
    }
    return {
      navigate: true,
      lat: 12.9716,
      lng: 77.5946,
      popup_details: {
        title: 'Your car is parked',
        message: 'It was seen here two minutes ago. The map shows you the way.',
        cta: 'Show the way',
      },
    };
  },
});
