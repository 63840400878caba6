import { StyleSheet, View } from 'react-native';

import { AppHeader } from '@/components/app-header/app-header';
import { OldHeader } from '@/components/app-header/old-header';
import { Notification } from '@/components/notification-router/notification';
import { RefreshableScroll } from '@/components/refreshable-scroll/refreshable-scroll';
import { columnWidth } from '@/components/screen/use-column-width';
import { LogoutSession } from '@/components/session/logout-session';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';

import { HomeContext } from './home-context';
import { HomeOverlays } from './home-overlays';
import { SectionList } from './section-list';
import { sections } from './sections';
import { useHomeRouter } from './use-home-router';
import { useRefresh } from './use-refresh';
import { useWebLinksAlert } from './use-web-links-alert';

/** The first screen of a signed-in host: what his car needs, earns and can do next. */
export function HomeScreen() {
  const user = useAppSelector(({ User }) => User);
  const showNewScreen = useAppSelector(showsNewScreen);
  const { new_landing_page_enabled, ownership_type } = useAppSelector(
    ({ Home }) => Home.configInfo,
  );

  const showWebLinksAlert = useWebLinksAlert();
  const { handleLinks, ...router } = useHomeRouter(() => {});
  const { isRefreshing, refresh } = useRefresh((isComplete) => {
    if (isComplete) void showWebLinksAlert();
  });

  const home = { ...router, checkListingAndHandleOneClickListingSuggestionClick: () => {} };
  return (
    <HomeContext value={home}>
      <View style={styles.page}>
        {new_landing_page_enabled ? (
          <AppHeader showNewScreen={showNewScreen} />
        ) : (
          <OldHeader programType={ownership_type} />
        )}
        <LogoutSession User={user} />
        <Notification
          handleNotificationNavigationChange={router.handleHomeNavigationChange}
          handleNotificationSelectedCar={router.handleNotificationSelectedCar}
          handleLinks={handleLinks}
        />
        <RefreshableScroll refreshing={isRefreshing} onRefresh={refresh}>
          <View style={styles.column}>
            <SectionList sections={[sections.action_cards]} />
          </View>
        </RefreshableScroll>
        <HomeOverlays isRefreshing={isRefreshing} />
      </View>
    </HomeContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  // the button that floats over the page never covers its end
  column: { width: '100%', maxWidth: columnWidth, alignSelf: 'center', paddingBottom: 150 },
});
