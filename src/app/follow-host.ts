import { registerPushToken } from '@/core/notifications/device-registration';
import { followSession } from '@/core/session/follow-session';
import { writeWebCookies } from '@/core/session/web-cookies';
import { chat } from '@/platform/chat';

async function leaveChat() {
  try {
    await chat.unregisterPushToken();
  } finally {
    await chat.disconnect();
  }
}

/** Tells the services that know a host who he is now, and when he has gone. */
export function followHost() {
  followSession({ signedIn: registerPushToken });
  followSession({ signedOut: leaveChat });
  followSession({ signedOut: () => writeWebCookies() });
}
