import { StyleSheet, View } from 'react-native';

import { WebPageScreen } from '@/components/web-page/web-page-screen';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';

import { useCustomWebView } from './use-custom-web-view';

/** One of the operator's web pages, which knows the host who is signed in here. */
export function CustomWebView() {
  const { url = '', title, setCity } = useRouteParams('CustomWebView');
  const { isReady, follow, close } = useCustomWebView(setCity);
  if (!isReady) return <View style={styles.waiting} />;
  return <WebPageScreen url={url} title={title} onClose={close} onAddress={follow} />;
}

const styles = StyleSheet.create({
  waiting: { flex: 1, backgroundColor: theme['color-background-white'] },
});
