/*
 * Checks the two steps of a link apart from each other. `cutLink` has to split it into a path and
 * parameters; `handleLinks` has to report it and then open a screen or ask for feedback. The
 * second step runs against recorded visits and a fake for analytics, so one expectation covers all
 * its effects.
 */
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { recordNavigation } from '@/test/navigation';

import { cutLink } from './cut-link';
import { handleLinks } from './handle-links';
import { navigationService } from './navigation-service';

// The broken rows lose a value but keep their path: '%25' decodes to '%', which is no Base64, and
// '%7B' to '{', which is no JSON. '..%2Fx' becomes '../x', so `listing_id` is dropped while
// `checklist_type` stays.
test.each([
  [
    'peliobyvelmora://booking/77/12/KA01',
    '/booking',
    { bookingId: '77', listingId: '12', carLicense: 'KA01' },
  ],
  ['https://host.velmora.example/pelio/listing/55', '/listing', { id: '55' }],
  ['https://host.velmora.example/pelio/listing/bookings/55', '/listing/bookings', { id: '55' }],
  ['/payments/PAYMENT/NTAw/%25', '/payments', { mode: 'PAYMENT', amount: '500', id: undefined }],
  ['/invoices/%7B', '/invoices', { invoiceDetails: undefined }],
  ['/navigate-to-car', '/navigate-to-car', { carId: '' }],
  ['/bookings/5/6', '/bookings/5/6', {}],
  ['/account/fuel?from=mail', '/account/fuel', { from: 'mail' }],
  ['/checklist?listing_id=..%2Fx&checklist_type=16', '/checklist', { checklist_type: '16' }],
])('%s is cut into %s', (link, path, params) => {
  expect(cutLink(link)).toEqual({ path, params });
});

async function follow(path: string, params = {}) {
  const visits = recordNavigation();
  const onFeedback = jest.fn();
  // The fake is shared between calls, and only its first event is read below, so older ones have
  // to go.
  fakeAnalytics.sent = [];
  handleLinks(path, params, navigationService.navigate, onFeedback);
  await new Promise((resolve) => setTimeout(resolve));
  const [event] = fakeAnalytics.sent;
  return { visits, activity: event?.properties.activity, feedback: onFeedback.mock.calls.flat() };
}

test('a link reports itself and opens its screen', async () => {
  expect(await follow('/navigate-to-car')).toEqual({
    visits: [{ name: 'NavigateToCarScreen', params: { carId: '' } }],
    activity: 'app_links_navigate_to_car',
    feedback: [],
  });
  expect(await follow('/feedback', { touchpoint: 'payout', bookingId: 'B7' })).toEqual({
    visits: [],
    activity: 'app_links_feedback_payout_B7',
    feedback: [{ touchPoint: 'payout', bookingId: 'B7', param2: undefined }],
  });
});

test('what a page can’t be opened without keeps it closed', async () => {
  expect((await follow('/checklist')).visits).toEqual([]);
  expect((await follow('/checklist', { listing_id: '7' })).visits).toHaveLength(1);
  // The amount is a number, but `canPay` also wants an `id`.
  expect((await follow('/payments', { mode: 'PAYMENT', amount: '12' })).visits).toEqual([]);
  expect((await follow('/edit-listing', { listingId: undefined })).visits).toEqual([]);
  expect(await follow('/elsewhere')).toEqual({ visits: [], activity: undefined, feedback: [] });
});
