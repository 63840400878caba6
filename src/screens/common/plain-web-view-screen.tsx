import { WebPageScreen } from '@/components/web-page/web-page-screen';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';

import { useLeaveCommonStack } from './use-leave-common-stack';

/** A web page that knows nothing of the host, for the signed-in app and its visitors alike. */
export function PlainWebViewScreen() {
  const { url = '', title } = useRouteParams('CustomWebView');
  return <WebPageScreen url={url} title={title} onClose={useLeaveCommonStack()} />;
}
