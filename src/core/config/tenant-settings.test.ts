/*
 * Loads the configuration afresh for one bundle identifier after another, because the edition is
 * chosen once, while the settings module loads.
 */
import { device } from '@/platform/device/fake';

import editions from './editions.json';

/** The configuration as a build with this bundle identifier loads it. */
function load(bundleId: string) {
  let loaded!: typeof import('./tenant-settings') & typeof import('../api/params');
  jest.isolateModules(() => {
    // The isolated registry has its own copy of the fake device, so it is required here; changing
    // the imported one wouldn't reach the settings.
    const fake = require('@/platform/device/fake').device as typeof device;
    // Must come before the settings are required, since they read it while loading.
    fake.bundleId = bundleId;
    loaded = { ...require('./tenant-settings'), ...require('../api/params') };
  });
  return loaded;
}

test('every edition that can be built has its settings, and none is a debug edition', () => {
  for (const bundleId of Object.keys(editions)) {
    expect(load(bundleId).tenantSettings.isDebug ?? false).toBe(false);
  }
  expect(() => load('com.velmora.unknown')).toThrow('No edition has the bundle identifier');
});

test('the host app and the debug build of another edition', () => {
  const host = load('com.velmora.pelio');
  expect(host.PARAMS.app).toBe('pelio');
  expect(host.tenantSettings.FAQ_URL).toMatchObject({
    Egypt: {
      ar: expect.stringContaining('/eg/host/ar/faq?hideLayout=true&hidechatbot=true&city=cairo'),
    },
    India: { hi: expect.stringContaining('/in/host/en/faq') },
  });
  const plain = load('com.velmora.qelflexi');
  const debug = load('com.velmora.qelflexi.debug');
  expect(debug.PARAMS.app).toBe('qel');
  expect(debug.tenantSettings.TENANT_ID).not.toBe(plain.tenantSettings.TENANT_ID);
  // The shared record turns this switch on; only the purchase programme overrides it.
  expect(debug.ownershipConfig.purchase?.showLumapay).toBe(false);
  expect(debug.ownershipConfig.whiteboard?.showLumapay).toBe(true);
});
