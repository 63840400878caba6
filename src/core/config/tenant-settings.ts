import { device } from '@/platform/device';
import { editionFlavor, tenantWord } from '@/platform/device/tenant-word';

import { krTenantConfigs } from './kr-tenant-configs';
import { operatorTenantConfigs } from './operator-tenant-configs';
import { settings } from './settings';
import type { OwnershipConfig, TenantSettings } from './types';

const tables: Record<string, Record<string, TenantSettings>> = {
  krmotor: krTenantConfigs,
  velmora: operatorTenantConfigs,
};

export const bundleFlavor = { tenant: tenantWord, flavor: editionFlavor };

/** The running edition's record in the tenant's table. */
export function tenantConfig(tenant: string): TenantSettings | undefined {
  return tables[tenant]?.[device.bundleId];
}

function runningEdition(): TenantSettings {
  const found = tenantConfig(tenantWord);
  if (!found) throw new Error(`No edition has the bundle identifier "${device.bundleId}".`);
  // no edition is a debug one by itself: a build setting makes it one, for tests
  return settings.debugEdition ? { ...found, isDebug: true } : found;
}

export const tenantSettings: Readonly<TenantSettings> = runningEdition();

/** The edition's settings as each type of ownership programme sees them. */
export const ownershipConfig: OwnershipConfig =
  tenantWord === 'krmotor'
    ? { subscription: { ...tenantSettings } }
    : {
        subscription: { ...tenantSettings },
        whiteboard: { ...tenantSettings },
        purchase: { ...tenantSettings, showLumapay: false },
      };
