import { env } from '@/core/config/env';
import { settings } from '@/core/config/settings';
import { tenantSettings } from '@/core/config/tenant-settings';
import type { PageSetting } from '@/core/config/types';

import { mainPaths, servicePaths } from './endpoint-paths';

type Host = 'VL_API_HOST' | 'SERVICE_API_HOST';
type EndpointName = keyof typeof mainPaths | keyof typeof servicePaths;

/** The host is looked up at each reading, so that the developer menu's choice reaches every call. */
function addTo(table: object, host: Host, paths: Record<string, string>) {
  for (const [name, path] of Object.entries(paths)) {
    Object.defineProperty(table, name, {
      enumerable: true,
      get: () => (env[host] || tenantSettings[host]) + path,
    });
  }
}

const pages = {
  GET_COUNTRY_CITIES_LIST: settings.countryCitiesUrl,
  GET_POLICY_URL: tenantSettings.POLICY_URL as PageSetting | undefined,
  QEL_FAQ_URL: tenantSettings.FAQ_URL as PageSetting | undefined,
  GET_BANK_PAGE_URL: tenantSettings.BANK_PAGE_URL ?? '',
  GET_PAN_PAGE_URL: tenantSettings.PAN_PAGE_URL ?? '',
};

addTo(pages, 'VL_API_HOST', mainPaths);
addTo(pages, 'SERVICE_API_HOST', servicePaths);

/** Every address of the two APIs, and the edition's web pages. */
export const apiEndpoints = pages as typeof pages & Readonly<Record<EndpointName, string>>;
