/*
 * Answers what can be asked before anyone signs in: versions, phone countries, carousels, device
 * registration and switches. Some answers are fixed, the others come from the world of the calling
 * device.
 */
import type { Routes } from '../server/types';

/**
 * The port falls back to 4010 only if the variable is unset. India gives the picture
 * `flag-india.png`.
 */
const flag = (country: string) =>
  `http://localhost:${process.env.SANDBOX_PORT ?? 4010}/pictures/flag-${country}.png`;

export const startUpMainRoutes: Routes = {
  'GET /store/version': ({ world }) => ({ version: world.storeVersion }),
  'GET /v4/phone_countries': () => ({
    status: true,
    phone_countries: [
      ['India', '+91', '^[0-9]{10}$'],
      ['Egypt', '+20', '^[0-9]{9,10}$'],
      ['Vietnam', '+84', '^[0-9]{9,10}$'],
      ['Indonesia', '+62', '^[0-9]{9,12}$'],
      ['Philippines', '+63', '^[0-9]{9,10}$'],
    ].map(([country, phone_prefix, phone_regex]) => ({
      country,
      phone_prefix,
      phone_regex,
      flag_url: flag(country.toLowerCase()),
    })),
  }),
};

/**
 * The world is read at each call, so a version or switch set through the sandbox's control shows
 * in the next answer.
 */
export const startUpServiceRoutes: Routes = {
  'GET /home_carousels.json': () => ({ status: true, data: [] }),
  'GET /v1/devices/minimum_supported_version': ({ world }) => ({
    status: true,
    minimum_supported_version: world.minimumVersion,
  }),
  'POST /v4/qels/device': () => ({ status: true }),
  'POST /v4/qels/device/notification_token': () => ({ status: true }),
  'GET /v1/feature_config/control': ({ world }) => ({ status: true, options: world.abTest }),
};
