import { apiEndpoints } from '@/core/api/endpoints';
import { send } from '@/core/api/send';
import { GetVlAuthToken } from '@/core/session/token';
import { keyValueStore } from '@/core/storage/key-value-store';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

/** The iPhone's push token. It belongs to the phone, whoever is signed in. */
let iosToken = '';

/**
 * Tells the server where the host's pushes go. An iPhone is reached by the token of its own
 * notification service, which may come later; Android by the messaging service's.
 */
export async function registerPushToken(authToken: string): Promise<void> {
  try {
    const token = device.platform === 'ios' ? iosToken : await push.token();
    if (!token) return;
    void keyValueStore.set('FCM_TOKEN', JSON.stringify(token));
    await send({
      method: 'POST',
      url: apiEndpoints.NOTIFICATION_TOKEN,
      query: { token },
      headers: { 'auth-token': authToken },
      body: { 'auth-token': authToken, token },
      token: 'none',
      accept: 'open',
    });
  } catch {
    // it is registered again at the next start
  }
}

export async function registerStoredSession(): Promise<void> {
  const authToken = await GetVlAuthToken();
  if (authToken) await registerPushToken(authToken);
}

export function setIosToken(token: string): Promise<void> {
  iosToken = token;
  return registerStoredSession();
}

/** Names the host's device to the server after a sign-in; nobody needs to wait for it. */
export async function setDeviceInfo(authToken: string): Promise<void> {
  await send({
    method: 'POST',
    url: apiEndpoints.SET_DEVICE,
    headers: { 'auth-token': authToken },
    body: { 'auth-token': authToken },
    token: 'none',
    accept: 'open',
  }).catch(() => {});
}
