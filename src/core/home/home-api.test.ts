/*
 * Pins down the requests that the home calls send, along with some neighbours: nudge calls,
 * listing changes and a car's monthly earnings. A table runs each call against the fake HTTP
 * module and compares the first request. Two further tests look at answers as well: when a refused
 * dispute rejects, and what the photo service is sent and gives back.
 */
import { update } from '@/core/listings/listing-api';
import { GetHomeEarnings } from '@/core/performance/performance-dashboard-api';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';

import * as home from './home-api';
import { callNudgeApi } from './nudges-api';

const change = { listing_id: 7, starts: '2026-03-05 10:00', ends: '2026-03-08 10:00' };

// A row holds a name, the call, the method with a part of the path, a part of the query, and the
// body if one is expected. The two listing changes differ by `confirm`: with 0 the data travels in
// the body, with 1 in the query beside an empty object.
test.each([
  ['one payout', () => home.GetInvoices(), 'GET /v1/homepage/payouts', 'per_page=1'],
  [
    'incentives',
    () => home.GetInvoices({ showNewScreen: true }),
    'GET /v1/homepage/payouts',
    'per_page=5&only_incentive=true',
  ],
  ['no enrolment', () => home.GetBanners(), 'GET /v1/qels//banners', ''],
  ['all cars', () => home.GetFulfilmentSpectrum(), 'GET /v1/host_fulfilments/', '&monthly=true'],
  ['one car', () => home.GetFulfilmentSpectrum(4), 'GET /v1/', 'car_id=4&monthly=false'],
  ['earnings of cars', () => home.GetEarnings([12, 15]), 'GET /v1/', 'car_ids=12%2C15'],
  [
    "a car's month",
    () => GetHomeEarnings(4, true, { start_date: '01/03/2026' }),
    'GET /v1/performance_dashboards/home_earnings',
    'exp_flag=true&start_date=01%2F03%2F2026&car_id=4',
  ],
  ['a card', () => home.AcknowledgeActionCard({ key: 'x' }), 'POST /v1/homepage/save', 'key=x'],
  [
    "a nudge's GET",
    () => callNudgeApi('v1/nudge', 'get', {}, { nudge_id: 1 }),
    'GET /v1/nudge',
    '',
  ],
  [
    'a popup without a method',
    () => home.AcknowledgeHomeAlertPopups('/v1/popup', undefined, {}),
    'GET /v1/popup',
    '',
  ],
  [
    "a nudge's call",
    () => callNudgeApi('/v1/nudge', 'post', {}, { nudge_id: 1 }),
    'POST /v1/nudge',
    '',
    '{"nudge_id":1}',
  ],
  [
    'a change that is tried',
    () => update({ ...change, confirm: 0 }),
    'POST /v1/listings/modify',
    '',
    JSON.stringify({ ...change, confirm: 0 }),
  ],
  [
    'a change that is made',
    () => update({ ...change, confirm: 1 }),
    'POST /v1/listings/modify',
    'listing_id=7&starts=2026-03-05%2010%3A00',
    '{}',
  ],
])('%s', async (_, call, address, query, body = undefined as string | undefined) => {
  fakeHttp.answer('', { status: true });
  await call();
  const [request] = fakeHttp.requests;
  // "GET /v1/nudge" falls apart into "GET" and "/v1/nudge". The path need only occur in the
  // address, so the host and further segments stay open.
  const [method, path] = address.split(' ');
  // `body` is undefined for a row without one, so the nudge's GET must drop the `nudge_id` it was
  // given.
  expect(request).toMatchObject({ method, url: expect.stringContaining(path), body });
  expect(request.url).toContain(query);
});

test('a dispute that the server refuses is a failure', async () => {
  fakeHttp.answer('', {});
  // A missing `status` passes; an explicit false rejects, with the answer itself as the reason.
  await expect(home.ShadowBanReportDispute(4, 'no')).resolves.toEqual({});
  fakeHttp.answer('', { status: false });
  await expect(home.ShadowBanReportDispute(4, 'no')).rejects.toEqual({ status: false });
});

test('the photo service gets its key, and nothing of the session', async () => {
  // A stored session token gives the check for empty headers below something to catch.
  fakeStorage.items.set('vl-auth-token', 'secret');
  fakeHttp.answer('', { shortUrl: 'https://photos.example' });
  await expect(home.GetSpyneRedirectionLink('98450', 4, 9)).resolves.toBe('https://photos.example');
  const [{ url, headers, body }] = fakeHttp.requests;
  expect(url).toMatch(/create-short-link$/);
  expect(headers).toEqual({});
  expect(JSON.parse(String(body))).toEqual({
    auth_key: expect.stringMatching(/^[\da-f-]{36}$/),
    skuName: 4,
    contactNo: '98450',
    skuMetaData: { hostId: 9 },
  });
  fakeHttp.answer('', {});
  await expect(home.GetSpyneRedirectionLink()).resolves.toBe('');
});
