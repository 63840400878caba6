import { join } from 'node:path';

import type { Routes } from '../server/types';

import { startUpMainRoutes, startUpServiceRoutes } from './start-up';

const pictures = join(__dirname, '..', 'pictures');

/** The main platform API, with the pictures and web pages that answers point to. */
export const mainRoutes: Routes = {
  'GET /pictures/:name': ({ params }) => ({
    file: join(pictures, params.name.replace(/\W(?!png$)/g, '-')),
  }),
  ...startUpMainRoutes,
};

/** The host-programme service API. */
export const serviceRoutes: Routes = {
  ...startUpServiceRoutes,
};
