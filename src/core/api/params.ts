import { bundleFlavor, tenantSettings } from '@/core/config/tenant-settings';
import { device } from '@/platform/device';

/** The query fields that go with every call. Shared: read when a request is built, never copied. */
export const PARAMS = {
  app: bundleFlavor.flavor === 'pelio' ? 'pelio' : 'qel',
  platform: device.platform,
  version: device.appVersion,
  device_id: device.uniqueId,
  qel_version: '2.0',
  tenant: tenantSettings.TENANT_ID,
  /** The running update's label number, which the store learns at start. */
  codepush_version: '',
};

/** For forms, whose own content type must stand. */
export const ONLY_TENANT_HEADER = { tenant: tenantSettings.TENANT_ID };

export const HEADERS = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  ...ONLY_TENANT_HEADER,
};

/** "v12" gives "12"; a label without its "v" counts as none. */
export function setUpdateLabel(label: string | undefined) {
  PARAMS.codepush_version = label?.split('v')[1] ?? '';
}
