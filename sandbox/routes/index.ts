/*
 * Merges the route tables of the sibling modules into two plain objects, one for each API, whose
 * keys are a method and a path pattern. Where spread tables share a key, the later one wins. The
 * order of the keys matters as well, since the router tries patterns with parameters in that
 * order.
 */
import { join } from 'node:path';

import type { Routes } from '../server/types';

import { bookingRoutes } from './bookings';
import { calculatorRoutes } from './calculator';
import { carMainRoutes, carServiceRoutes } from './cars';
import { geoRoutes } from './geo';
import { homeRoutes, photoServiceRoutes } from './home';
import { listingRoutes } from './listings';
import { localeRoutes } from './locale';
import { onboardingRoutes } from './onboarding';
import { shellMainRoutes, shellRoutes } from './shell';
import { signUpRoutes } from './sign-up';
import { startUpMainRoutes, startUpServiceRoutes } from './start-up';
import { userMainRoutes, userServiceRoutes } from './users';
import { videoRoutes } from './videos';
import { webPageRoutes } from './web-pages';

/**
 * Picture and media answers are file paths, which the server streams. In `my flag.png` the space
 * becomes a dash, while the dot stays because `png` follows it to the end.
 */
const folder = (name: string) => join(__dirname, '..', name);

/** The main platform API, with the pictures and web pages that answers point to. */
export const mainRoutes: Routes = {
  'GET /pictures/:name': ({ params }) => ({
    file: join(folder('pictures'), params.name.replace(/\W(?!png$)/g, '-')),
  }),
  'GET /media/:name': ({ params }) => ({
    file: join(folder('media'), params.name.replace(/\W(?!\w+$)/g, '-')),
  }),
  ...startUpMainRoutes,
  ...userMainRoutes,
  ...carMainRoutes,
  ...photoServiceRoutes,
  ...geoRoutes,
  ...webPageRoutes,
  ...shellMainRoutes,
  ...videoRoutes,
};

/** The host-programme service API. */
export const serviceRoutes: Routes = {
  ...startUpServiceRoutes,
  ...calculatorRoutes,
  ...userServiceRoutes,
  ...localeRoutes,
  ...carServiceRoutes,
  ...signUpRoutes,
  ...homeRoutes,
  ...bookingRoutes,
  ...listingRoutes,
  ...shellRoutes,
  ...onboardingRoutes,
};
