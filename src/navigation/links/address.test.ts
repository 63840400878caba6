/*
 * Tests both directions between an address and a place in the app. `opened` shortens what
 * `readAddress` finds to the last two routes and the parameters, while `addressOf` wraps a stack's
 * routes in the tabs and asks `writeAddress` for the address. The last test checks the navigation
 * state that `stateFor` builds from a target.
 */
import type { InitialState } from '@react-navigation/native';

import { readAddress, stateFor, writeAddress } from './address';

/**
 * Only the outermost names are given. Below them `readAddress` asks for the routes mounted under
 * the store's current state, so the expected places rest on that state too.
 */
const signedIn = { key: 'root', routeNames: ['AppStack', 'CommonStack'] };
const signedOut = { key: 'root', routeNames: ['NewOnboardingStack', 'CommonStack'] };

/** The shown route with its stack's, and its parameters. */
function opened(link: string, root = signedIn) {
  const target = readAddress(link, root);
  // An address that leads nowhere stays undefined, apart from a found route with undefined
  // parameters.
  return target && [target.path.slice(-2).join(' > '), target.params];
}

// Some rows look odd but follow from the codecs: any last word of a checklist, even "false", makes
// `isDelivery` true; an unknown web page gets an empty `url`; and an invoice that isn't valid JSON
// opens its screen without `details`.
test.each<[string, unknown]>([
  ['/account/car-settings', ['AccountStack > CarSettingsScreen', undefined]],
  ['/account/car-settings/fuel', ['AccountStack > FuelSettingsScreen', undefined]],
  ['/account/damage-repair/pending', ['AccountStack > HostOwnedDamages', { page: 'pending' }]],
  ['/listing/55', ['ListingItemStack > ListingTimelineScreen', { id: '55' }]],
  ['/listing/pause/42', ['ListingStack > ListingTab', { listing_id: '42' }]],
  [
    '/checklist/5/listing/16/false',
    [
      'AppStack > ChecklistScreen',
      { listing_id: '5', checklistable_type: 'listing', checklist_type: 16, isDelivery: true },
    ],
  ],
  [
    '/payments/PAYMENT/LTUwMA==/QjcvMQ==',
    ['PaymentStack > LumapaySelectionScreen', { mode: 'PAYMENT', amount: '-500', id: 'B7/1' }],
  ],
  ['/payments/ADD_CARD', ['PaymentStack > LumapaySelectionScreen', { mode: 'ADD_CARD' }]],
  ['/payments/PAYMENT/NTAw', undefined],
  ['/payments/PAYMENT/bm90/QjcvMQ==', undefined],
  ['/home/invoice/%7B%22id%22%3A7%7D', ['HomeStack > HomeInvoiceDetails', { details: { id: 7 } }]],
  ['/home/invoice/%7B', ['HomeStack > HomeInvoiceDetails', undefined]],
  ['/edit-listing/..%2F..%2Fsecret', undefined],
  ['/edit-listing/%E0%A4%A', undefined],
  ['/webview/elsewhere', ['AppStack > CustomWebView', { url: '' }]],
  [
    'https://host.velmora.example/pelio/listing/55?a=1',
    ['ListingItemStack > ListingTimelineScreen', { id: '55' }],
  ],
  ['peliobyvelmora://refer', ['ReferralStack > ReferralScreen', undefined]],
  ['peliobyvelmora:/refer', ['ReferralStack > ReferralScreen', undefined]],
  ['https:/host.velmora.example/pelio/refer', ['ReferralStack > ReferralScreen', undefined]],
  ['/login', undefined],
])('%s', (link, expected) => {
  expect(opened(link)).toEqual(expected);
});

test('signed out only sign-in and the public pages open', () => {
  expect(opened('/account', signedOut)).toBeUndefined();
  // This path and `/signup` name the same screen, `AddCarDetails`. It stays shut because the place
  // found must also lie inside the navigator that the link belongs to.
  expect(opened('/car-license', signedOut)).toBeUndefined();
  expect(opened('/signup', signedOut)).toEqual(['AuthStack > AddCarDetails', undefined]);
  expect(opened('/host/faq', signedOut)).toEqual([
    'CommonStack > TempRedirectScreen',
    { url: 'faq' },
  ]);
});

/** The address of a route in a stack of the tabs. */
const addressOf = (stack: string, ...routes: object[]) =>
  writeAddress(
    {
      routes: [
        {
          name: 'AppStack',
          state: {
            routes: [
              { name: 'AppTabStack', state: { routes: [{ name: stack, state: { routes } }] } },
            ],
          },
        },
      ],
    } as InitialState,
    signedIn,
  );

// A first route is cut off, so `HomeScreen` shrinks step by step to "/". A route outside its usual
// stack, or without a link, is spelled out by names. A page that can't open without its parameters
// gives way to another: the PDF to the invoices, the booking without an id to its stack. The
// tokens in the parameters must not turn up in any address.
test.each([
  ['the first page', ['HomeStack', { name: 'HomeScreen' }], '/'],
  [
    'a linked page',
    ['HomeStack', { name: 'CarRatingsScreen', params: { carId: 7, token: 't' } }],
    '/car-ratings/7',
  ],
  [
    'a page without a link',
    ['AccountStack', { name: 'AddressesScreen', params: { token: 't' } }],
    '/AppStack/AppTabStack/AccountStack/AddressesScreen',
  ],
  [
    'a linked page in another stack',
    ['CarControlsStack', { name: 'CarRatingsScreen' }],
    '/AppStack/AppTabStack/CarControlsStack/CarRatingsScreen',
  ],
  [
    'a page that lives on a parameter',
    ['InvoiceStack', { name: 'InvoicePdfScreen', params: { pdfSource: 'https://x/?token=t' } }],
    '/invoices',
  ],
  [
    'a linked page without its id',
    ['BookingStack', { name: 'NewBookingDetailsScreen', params: { bookingItem: {} } }],
    '/AppStack/AppTabStack/BookingStack',
  ],
] as const)('the address of %s holds path parameters only', (_, [stack, route], address) => {
  expect(addressOf(stack, route)).toBe(address);
});

test('a linked screen lies on its stack’s own first one', () => {
  const target = readAddress('/chat/channel/abc', signedIn)!;
  // The text breaks off before the parameters, since the order is what counts: the last route is
  // shown and back leads to the one before it.
  expect(JSON.stringify(stateFor(target, signedIn))).toContain(
    '"routes":[{"name":"GroupChannelList"},{"name":"GroupChannel"',
  );
});
