/*
 * Sends two requests through the fake and checks that the log keeps what is useful to read while
 * hiding secrets in the address, headers, body and answer.
 */
import { fakeHttp } from '@/platform/http/fake';

import { requestLog } from './request-log';
import { send } from './send';

test('requests can be read, secrets cannot', async () => {
  const user = { auth_token: 'secret-a', name: 'Asha', cards: [{ card_number: 'secret-b' }] };
  fakeHttp.answer('/login', { status: true, user });
  fakeHttp.answer('/page', 'secret-c');
  requestLog.start();
  await send({
    method: 'POST',
    url: 'https://api.example/login',
    query: { auth_token: 'secret-d', city: 'Pune' },
    headers: { 'auth-token': 'secret-e' },
    body: { password: 'secret-f', otp: 123456, username: 'asha' },
  });
  // The answer isn't JSON, so the call rejects; it is logged all the same, as the length of
  // 'secret-c', 8.
  await send({ url: 'https://api.example/page' }).catch(() => {});

  // The latest request comes first.
  const [page, login] = requestLog.requests();
  expect(page.answer).toBe('8 characters');
  expect(login.url).toMatch(/^https:\/\/api.example\/login\?.*auth_token=•••&city=Pune$/);
  expect(login.body).toContain('asha');
  expect(login.answer).toContain('Asha');
  expect(JSON.stringify([page, login])).not.toMatch(/secret-|123456/);
});
