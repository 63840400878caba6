/*
 * Puts the home screen together and hands its actions to the sections through HomeContext, so that
 * a section needs no props for them. Three hooks feed each other in order: the actions give the
 * refresh its follow-up step, and the refresh and the popup tell the third whether the screen is
 * busy. What that one returns decides which overlay has its turn and whether a section may ask for
 * a survey. The configuration picks the header and the order of the sections.
 */
import { StyleSheet, View } from 'react-native';

import { AppHeader } from '@/components/app-header/app-header';
import { OldHeader } from '@/components/app-header/old-header';
import { BeforeCreateListingPopup } from '@/components/listing-prompts/before-create-listing-popup';
import { ShareCar } from '@/components/listing-prompts/share-car';
import { Notification } from '@/components/notification-router/notification';
import { RefreshableScroll } from '@/components/refreshable-scroll/refreshable-scroll';
import { columnWidth, useColumnMargin } from '@/components/screen/use-column-width';
import { LogoutSession } from '@/components/session/logout-session';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';

import { HomeContext } from './home-context';
import { HomeOverlays } from './home-overlays';
import { SectionList } from './section-list';
import { pageOf } from './sections/page';
import { useAttention } from './use-attention';
import { useHomeActions } from './use-home-actions';
import { useRefresh } from './use-refresh';

/** The first screen of a signed-in host: what his car needs, earns and can do next. */
export function HomeScreen() {
  // The button hangs on the full-width page while the sections stand in a centred column. The
  // column's margin plus 16 keeps it at the column's edge: a margin of 200 puts it 216 from the
  // end of the screen.
  const side = useColumnMargin();
  const user = useAppSelector(({ User }) => User);
  const showNewScreen = useAppSelector(showsNewScreen);
  const config = useAppSelector(({ Home }) => Home.configInfo);

  // The popup and these two handlers are used here alone; the rest goes into the context, so a new
  // action in useHomeActions reaches the sections unless it is taken out here.
  const { popup, handleFabActionNew, handleLinks, ...actions } = useHomeActions();
  const { isRefreshing, refresh } = useRefresh(handleFabActionNew);
  // A running refresh and an open popup count as one and the same reason to hold the overlays
  // back.
  const attention = useAttention(isRefreshing || popup.isVisible);
  return (
    <HomeContext value={{ ...actions, maySurvey: attention.whose === 'survey' }}>
      <View style={styles.page}>
        {config.new_landing_page_enabled ? (
          <AppHeader showNewScreen={showNewScreen} />
        ) : (
          <OldHeader programType={config.ownership_type} />
        )}
        <LogoutSession User={user} />
        <Notification
          handleNotificationNavigationChange={actions.handleHomeNavigationChange}
          handleNotificationSelectedCar={actions.handleNotificationSelectedCar}
          handleLinks={handleLinks}
        />
        <RefreshableScroll refreshing={isRefreshing} onRefresh={refresh}>
          <View style={styles.column}>
            <SectionList sections={pageOf(config.home_sections_order)} />
          </View>
        </RefreshableScroll>
        <ShareCar
          page="homepage"
          screenName="HomeScreen"
          buttonStyle={[styles.shareCar, { end: side + styles.shareCar.bottom }]}
          textStyle={styles.shareCarText}
        />
        <BeforeCreateListingPopup {...popup} />
        <HomeOverlays {...attention} />
      </View>
    </HomeContext>
  );
}

/**
 * The button takes the lowest 66 points at its least height (16 + 50), well within the 150 that
 * the column leaves free at its end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-section'] },
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: columnWidth,
    alignSelf: 'center',
    // the floating button never covers the end of the page
    paddingBottom: 150,
    backgroundColor: theme['color-background-white'],
  },
  shareCar: {
    position: 'absolute',
    bottom: 16,
    minWidth: 140,
    minHeight: 50,
    paddingHorizontal: 16,
    borderRadius: 25,
    backgroundColor: theme['color-background-primary'],
    boxShadow: '0px 2px 8px rgba(0, 0, 0, .3)',
  },
  shareCarText: { fontWeight: 'bold', color: 'white' },
});
