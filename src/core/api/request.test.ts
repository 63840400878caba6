/*
 * Checks the way of an API call from end to end against a fake server: how its address is built,
 * which fields and headers it carries, which answers count as success, and what text a failure
 * leaves for the host. The token comes from the fake storage and the hosts from the shared env
 * object, so a test that changes either decides what the calls after it send.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { env } from '@/core/config/env';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { callApi } from './call-api';
import { error } from './response';
import { send, serverAddress } from './send';
import { serialize, template } from './text';

const ok = { status: true };

describe('what the host is told of a failure', () => {
  const blocked = expect.stringContaining('You have been blocked');
  // The columns after the name are the failure, the title and the message. A code serves as the
  // title only when there is no better one: 7 gives way to error_title, while 1018 becomes '1018'.
  // With details, their message is the title and the code moves to the message.
  test.each([
    ['an empty list of errors', { errors: [] }, 'Title', ''],
    ['two errors', { errors: ['one', 'two'] }, 'Title', 'one\ntwo'],
    ['a title of its own', { message: 'm', error_title: 't', code: 7 }, 't', 'm'],
    ['a code as the title', { msg: 'm', error_code: 1018 }, '1018', 'm'],
    ['a gateway failure', { status: 502, error: 'Bad Gateway' }, '502', 'Bad Gateway'],
    ['an error without a status', { error: 'No luck' }, 'Title', 'No luck'],
    ['a code with details', { code: 12, details: { message: 'd' } }, 'd', '12'],
    ['a bare 4xx', { res: { status: 404, text: '' } }, 'Title', blocked],
    ['a bare 500', { res: { status: 500, text: '' } }, 'Title', 'Default'],
    ['a mistake of our own', new TypeError('x is undefined'), 'Title', 'Default'],
    ['nothing', undefined, 'Title', 'Default'],
  ])('%s', (_, failure, title, msg) => {
    expect(error(failure, 'Default', 'Title')).toEqual({ title, msg });
  });
});

test('texts of an address', () => {
  // null is sent as the word, undefined as an empty value.
  expect(serialize({ a: 'x y', b: 1, c: null, d: undefined })).toBe('a=x%20y&b=1&c=null&d=');
  expect(template('/l/{id}/t', { id: 42 })).toBe('/l/42/t');
  expect(template('/l/{id}/t', {})).toBe('/l//t');
  expect(template('{0}-{1}', 'a', 'b')).toBe('a-b');
  // Doubled braces stand for literal ones, so the id is not filled in.
  expect(template('{{id}}', { id: 42 })).toBe('{id}');
});

describe('a request', () => {
  // Without this stored token the calls would carry no token header.
  beforeEach(() => fakeStorage.items.set('vl-auth-token', 'secret'));

  test('carries the common fields, the token and its own query fields', async () => {
    fakeHttp.answer('/cars_list', { ...ok, cars: [] });
    await expect(
      send({ url: apiEndpoints.GET_CAR_LIST, query: { locale: 'en', version: '1' } }),
    ).resolves.toEqual({ status: true, cars: [] });
    const [{ url, headers }] = fakeHttp.requests;
    // The call's own version replaces the common one but keeps its place, as an overwritten key
    // does; locale is a new key and so comes last.
    expect(url).toContain('/v1/qels/cars_list?app=pelio&platform=android&version=1&');
    expect(url).toMatch(/&locale=en$/);
    expect(headers).toMatchObject({ 'auth-token': 'secret', HTTP_AUTH_TOKEN: 'secret' });
  });

  test('sends no token header without a session', async () => {
    fakeStorage.items.clear();
    fakeHttp.answer('', ok);
    await send({ url: apiEndpoints.HOME });
    expect(Object.keys(fakeHttp.requests[0].headers)).toEqual(['Accept', 'Content-Type', 'tenant']);
  });

  test('of the older kind lets the common fields win and sends one token header', async () => {
    fakeHttp.answer('', { status: false, x: 1 });
    const request = {
      url: apiEndpoints.HOME,
      params: { version: '1' },
      headers: { 'Content-Type': 'text/plain' },
    };
    // Without onBody the call is strict and a false status rejects; with it the same body is
    // accepted and handed over, giving its x, 1.
    await expect(callApi(request)).rejects.toEqual({ status: false, x: 1 });
    await expect(callApi(request, (body) => body.x)).resolves.toBe(1);
    const [{ url, headers }] = fakeHttp.requests;
    expect(url).toContain('version=6.10.0');
    // The common Content-Type wins over the call's text/plain, just as the common version wins
    // over '1'.
    expect(headers).toMatchObject({ 'auth-token': 'secret', 'Content-Type': 'application/json' });
    expect(headers).not.toHaveProperty('HTTP_AUTH_TOKEN');
  });

  // The three modes differ in what they ask of status: strict needs it to be there, lenient
  // refuses it only when false, and open takes the body either way.
  test.each([
    ['strict', {}, false],
    ['lenient', {}, true],
    ['lenient', { status: false }, false],
    ['open', { status: false }, true],
  ] as const)('%s takes %j: %s', async (accept, body, taken) => {
    fakeHttp.answer('', body);
    const answer = send({ url: apiEndpoints.HOME, accept });
    await (taken ? expect(answer).resolves.toEqual(body) : expect(answer).rejects.toEqual(body));
  });

  // A body that gives no record, even the valid JSON null, rejects with the raw answer under res.
  // A 422 keeps the fields of its JSON beside res, and a 503 with a page of HTML is told by its
  // status and standard phrase.
  test.each([
    [200, 'not json', { res: { status: 200, text: 'not json' } }],
    [200, 'null', { res: { status: 200, text: 'null' } }],
    [422, '{"msg":"no"}', { msg: 'no', res: { status: 422, text: '{"msg":"no"}' } }],
    [503, '<html>', expect.objectContaining({ status: 503, error: 'Service Unavailable' })],
  ])('a %i answer with %s rejects', async (status, text, failure) => {
    fakeHttp.answer('', text, status);
    await expect(send({ url: apiEndpoints.HOME })).rejects.toEqual(failure);
  });

  test('keeps a value from outside within its segment of the path', async () => {
    fakeHttp.answer('', ok);
    const url = apiEndpoints.GET_DETAILS;
    await send({ url, path: { listingId: '7/../../users?x=1' } });
    expect(fakeHttp.requests[0].url).toContain('/listings/7%2F..%2F..%2Fusers%3Fx%3D1/details?');
    // Encoding leaves dots as they are, so '..' would still climb out of its segment; it has to be
    // refused instead.
    await expect(send({ url, path: { listingId: '..' } })).rejects.toThrow('Not an id');
  });
});

test('a path that the server gives stays on its host', () => {
  const host = 'https://api.example';
  expect(serverAddress(host, 'v1/x')).toBe('https://api.example/v1/x');
  expect(serverAddress(host, '/v1/x?a=b')).toBe('https://api.example/v1/x?a=b');
  // URL parsers read a backslash as a slash in web addresses, so the last two would leave the host
  // just as '//' does.
  for (const path of ['//evil.example/x', 'https://evil.example', '/\\evil.example', '\\\\evil']) {
    expect(() => serverAddress(host, path)).toThrow('another server');
  }
});

test('the developer override moves one host and leaves the web pages', () => {
  const before = apiEndpoints.GET_USER_DETAILS;
  // The service paths are getters that read env at each access, so the change shows at once. The
  // main API has its own host, and the cities page is a plain value fixed at import.
  env.SERVICE_API_HOST = 'https://qa.example';
  expect(apiEndpoints.GET_HOME_BANNERS).toBe('https://qa.example/v1/qels/{qelId}/banners');
  expect(apiEndpoints.GET_USER_DETAILS).toBe(before);
  expect(apiEndpoints.GET_COUNTRY_CITIES_LIST).not.toContain('qa.example');
  // env is shared, so an override left here would redirect later service calls.
  delete env.SERVICE_API_HOST;
});
