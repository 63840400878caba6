import { crashLog } from '@/platform/crash-log';
import type { PushMessage } from '@/platform/push/types';

import { notify } from './notify';

/** Marks a notification that was made from a push: its press is routed like the push's own. */
export const IN_APP_NOTIFICATION = 'IN_APP_NOTIFICATION';

const CHAT_CHANNEL_PAGE = '56';

function channelUrl(chatPayload: string): string {
  try {
    return JSON.parse(chatPayload).channel?.channel_url ?? '';
  } catch (failure) {
    crashLog.log(`e = ${failure}`);
    return '';
  }
}

/**
 * Shows a push that the phone leaves to the app. A message of the chat service is shown under the
 * app's name, also when the push has a text of its own.
 */
export function showPush({ notification = {}, data = {} }: PushMessage) {
  if (Object.keys(notification).length > 0) {
    notify({
      title: notification.title ?? '',
      text: notification.body ?? '',
      data: { ...data, ...notification, type: IN_APP_NOTIFICATION },
    });
  }
  if (data.sendbird && data.message) {
    notify({
      title: 'Velmora Host',
      text: data.message,
      data: {
        type: IN_APP_NOTIFICATION,
        channelUrl: channelUrl(data.sendbird),
        app_page: CHAT_CHANNEL_PAGE,
      },
    });
  }
}
