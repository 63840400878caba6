import { type ComponentType, useEffect } from 'react';

import { settings } from '@/core/config/settings';
import { chat } from '@/platform/chat';

/** Gets the hosted chat service ready; the session connects the host to it. */
export function withSendbird(Component: ComponentType) {
  return function AppComponent() {
    useEffect(() => {
      chat.start({
        appId: settings.chatAppId,
        localCache: true,
        registerPushToken: true,
        channelList: { typingIndicator: true, receiptStatus: true },
        userMentions: true,
        primaryColor: '#10a310',
      });
    }, []);
    return <Component />;
  };
}
