import { device } from '@/platform/device';

const [, tenant = '', flavor = ''] = device.bundleId.split('.');

/** "velmora" or "krmotor": chooses the palette, the pictures and the table of editions. */
export const tenantWord = tenant;

/** "pelio" in the host app. */
export const editionFlavor = flavor;
