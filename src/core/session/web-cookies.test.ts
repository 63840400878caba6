/*
 * Checks which cookies `writeWebCookies` gives to the fake web view, depending on the bank page's
 * address, the stored token and the clock. Address and clock are set before each test and put back
 * after it.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

import { VL_AUTH_TOKEN_KEY } from './token';
import { writeWebCookies } from './web-cookies';

/**
 * Read before a test changes it: `setBankPage` alters the shared `apiEndpoints` object, so
 * `afterEach` needs the first value to restore.
 */
const bankPage = apiEndpoints.GET_BANK_PAGE_URL;
const setBankPage = (value: string) =>
  Object.defineProperty(apiEndpoints, 'GET_BANK_PAGE_URL', { value, writable: true });

const signIn = () => fakeStorage.items.set(VL_AUTH_TOKEN_KEY, 'token-1');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-05T00:00:00Z') });
  setBankPage('https://www.velmora.example/in/host/en/bank-verify?city=bangalore');
});
afterEach(() => {
  jest.useRealTimers();
  setBankPage(bankPage);
});

test('pages learn the city first, then the session', async () => {
  signIn();
  await writeWebCookies({ setCity: true });
  const shared = {
    origin: 'https://www.velmora.example',
    domain: 'www.velmora.example',
    expires: new Date('2027-05-30T17:30:00Z'),
  };
  expect(fakeWebViews.cookies).toEqual([
    { name: 'city', value: 'bangalore', ...shared },
    { name: 'authToken', value: 'token-1', ...shared },
  ]);
});

test('a host without "www" covers its subdomains', async () => {
  // The leading dot is expected for the bare name alone; a name that begins with "www" is kept as
  // it stands.
  setBankPage('https://velmora.example/in/host/en/bank-verify');
  signIn();
  await writeWebCookies();
  expect(fakeWebViews.cookies[0].domain).toBe('.velmora.example');
});

test.each(['2027-05-01T00:00:00Z', '2028-02-01T00:00:00Z'])(
  'a session written on %s lasts a year',
  async (today) => {
    jest.setSystemTime(new Date(today));
    signIn();
    await writeWebCookies();
    // The difference in milliseconds is divided by the 86,400,000 of a day. Asking for more than
    // 364 leaves the exact hour open.
    const days = (+fakeWebViews.cookies[0].expires - +new Date(today)) / 86_400_000;
    expect(days).toBeGreaterThan(364);
  },
);

test('without a session the last one is forgotten', async () => {
  // No token is stored, so just the city is written, and the old session cookie is removed.
  await writeWebCookies({ setCity: true });
  expect(fakeWebViews.cookies.map(({ name }) => name)).toEqual(['city']);
  expect(fakeWebViews.removed).toEqual(['authToken']);
});

test('an edition without a bank page writes none', async () => {
  setBankPage('');
  signIn();
  await writeWebCookies({ setCity: true });
  expect(fakeWebViews.cookies).toEqual([]);
});
