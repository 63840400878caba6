/*
 * Plays install conversions through the fake attribution service, once the handler is registered,
 * and checks the event that goes out, if one does.
 */
import { fakeAttribution } from '@/platform/attribution/fake';
import { device } from '@/platform/device/fake';

import { startAttribution } from './attribution';

// The organic row brings a campaign that must not be reported, and the row without a status must
// still send the event, only without install_type.
test.each([
  [{ is_first_launch: false, af_status: 'Organic' }, undefined],
  [{ is_first_launch: 'true', af_status: 'Organic', campaign: 'x' }, { install_type: 'organic' }],
  [
    { is_first_launch: true, af_status: 'Non-organic', media_source: 'm', campaign: 'x' },
    { install_type: 'non-organic', media_source: 'm', campaign: 'x' },
  ],
  [{ is_first_launch: true }, {}],
])('an install that came about by %j', (conversion, reported) => {
  startAttribution();
  fakeAttribution.convert(conversion);
  const common = {
    date: expect.any(String),
    time: expect.any(String),
    device_id: device.uniqueId,
  };
  expect(fakeAttribution.events).toEqual(
    reported ? [{ name: 'install_event', values: { ...common, ...reported } }] : [],
  );
});
