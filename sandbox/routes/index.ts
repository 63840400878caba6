import { join } from 'node:path';

import type { Routes } from '../server/types';

import { bookingRoutes } from './bookings';
import { homeRoutes, photoServiceRoutes } from './home';
import { listingRoutes } from './listings';
import { startUpMainRoutes, startUpServiceRoutes } from './start-up';
import { webPageRoutes } from './web-pages';

const pictures = join(__dirname, '..', 'pictures');

/** The main platform API, with the pictures and web pages that answers point to. */
export const mainRoutes: Routes = {
  'GET /pictures/:name': ({ params }) => ({
    file: join(pictures, params.name.replace(/\W(?!png$)/g, '-')),
  }),
  ...startUpMainRoutes,
  ...photoServiceRoutes,
  ...webPageRoutes,
};

/** The host-programme service API. */
export const serviceRoutes: Routes = {
  ...startUpServiceRoutes,
  ...homeRoutes,
  ...bookingRoutes,
  ...listingRoutes,
};
