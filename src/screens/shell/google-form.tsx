/*
 * Shows the web page whose address comes with the route, under a header with a back button. The
 * outer view pads itself by the insets at top and bottom, so header and page lie between them.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/header/back-button';
import { useInsets } from '@/components/screen/use-insets';
import { WebPage } from '@/components/web-page/web-page';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

/** A page of the web under nothing but a back control, which leaves it wherever the page has gone. */
export function CustomGoogleForm() {
  const { url } = useRouteParams('CustomGoogleForm');
  const { top, bottom } = useInsets();
  // The button gets a colour and no handler, so nothing here ties it to the page's own history.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <BackButton color={theme['color-icon-inverse']} />
      </View>
      <WebPage source={{ url }} label={translate('own', 'web-page')} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-titlebar'] },
  header: { minHeight: 50, flexDirection: 'row', alignItems: 'center' },
});
