/*
 * Draws the support chat over the full screen, kept clear of the inset at the bottom. The hook
 * supplies the script and the ref through which it later runs more scripts in the page, so both
 * must reach the same WebPage. The fixed page gets the chat's host as its base address.
 */
import { View } from 'react-native';

import { useInsets } from '@/components/screen/use-insets';
import { WebPage } from '@/components/web-page/web-page';
import { settings } from '@/core/config/settings';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import { chatPage } from './page-script';
import { shouldLoad, useSupportChat } from './use-support-chat';

/** The operator's support chat, which draws itself in a page of the app's own. */
export function Freshchat() {
  const { bottom } = useInsets();
  const { page, script } = useSupportChat(useRouteParams('FreshChat'));
  return (
    <View style={{ flex: 1, paddingBottom: bottom }}>
      <WebPage
        ref={page}
        source={{ html: chatPage, baseUrl: settings.supportChatHost }}
        label={translate('stacks', 'help-n-support')}
        script={script}
        isolated
        shouldLoad={shouldLoad}
      />
    </View>
  );
}
