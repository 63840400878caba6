/*
 * Lays out the side drawer: the host's profile on top, then a scrolling column of rows, many of
 * them conditional. useDrawer supplies the data, the flags in shows and the follow wrapper; the
 * component turns them into rows and decides which route each one opens. A press that leads to a
 * route goes through follow, which reports it, closes the drawer and then navigates. The car
 * selector, the contact row, the log-out row, NavigateToCar and LanguageSwitch handle their
 * presses in their own way.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useLogOut } from '@/components/log-out/use-log-out';
import { useModals } from '@/components/modals/modal-context';
import { DrawerIcons } from '@/components/pictures/drawer-icons';
import { picture } from '@/components/pictures/picture';
import { useInsets } from '@/components/screen/use-insets';
import { track } from '@/core/analytics/analytics';
import { getFaqUrlByCountryLocale, getPolicyUrlByCountryLocale } from '@/core/countries/web-pages';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { Divider, DrawerEntry } from './drawer-entry';
import { HamburgerRating } from './hamburger-rating';
import { LanguageSwitch } from './language-switch';
import { NavigateToCar } from './navigate-to-car';
import { useDrawer } from './use-drawer';
import { UserProfile } from './user-profile';

/**
 * Made once for the module, so that the icon stays the same component type from render to render.
 * Made inside DrawerComponent, it would be a new type each time and React would mount it afresh.
 */
const CameraIcon = picture('camera', 24);

/** Enough of a car's name to know it by. */
const shortened = (name = '') =>
  `${name.slice(0, 6)}.....${name.slice(name.length - 10)}`.toUpperCase();

/** The content of the side drawer. */
export function DrawerComponent() {
  const drawer = useDrawer();
  // follow takes a key for analytics, one or two activity names, and the step that navigates.
  // Calling it while rendering only builds the press handler; nothing is reported or opened until
  // the press. With two names, as in ['your-listings', 'your_listings'], the first is the activity
  // and the second the category; with one, as in ['help_support'], it serves as both.
  const { navigate, follow, shows, currentCar, addCar, user } = drawer;
  // The car selector row opens this list instead of a route, and is disabled unless the host has
  // several cars. Its title keeps the first 6 and the last 10 characters of the name around five
  // dots, in capitals: "Family Hatchback 0123456789" becomes "FAMILY.....0123456789". With no car
  // selected the name defaults to an empty text and only the dots remain.
  const { openCarList } = useModals();
  // The log-out row hands reportLogOut over uncalled, so this hook's function decides if and when
  // the log-out is reported.
  const askToLogOut = useLogOut();
  // Added to the 16 below the last line, so that the version text can be scrolled clear of the
  // screen's lower edge: an inset of 34 gives a padding of 50.
  const { bottom } = useInsets();
  const faq = useAppSelector(getFaqUrlByCountryLocale);
  const policies = useAppSelector(getPolicyUrlByCountryLocale);

  // Nothing is locked or unlocked by the press itself: it opens LockScreen with the action as its
  // parameter. The same word is reported as activity and category, so lock('unlock') reports
  // "unlock".
  const lock = (action: 'lock' | 'unlock') =>
    follow('LockScreen', [action], () => navigate('LockScreen', { action }));
  // The FAQ and the policies share one web view route and differ in address, title and activity.
  // Both report the key 'CustomWebView', so the activity is what tells them apart in analytics.
  const page = (activity: string, url: string, title: string) =>
    follow('CustomWebView', [activity], () =>
      navigate('CustomWebView', { url, title, isHeaderVisible: true }),
    );

  // The profile is left out while a fetch runs over details that already hold an email; on a first
  // load, with no email yet, it is drawn with whatever is there. The name comes after the spread
  // of user.info, so that hostName wins over the name in it. Lock and unlock depend on the
  // selected car's menu_actions rather than on shows, and with no car neither appears.
  return (
    <View style={styles.drawer}>
      {user.isFetching && user.info.email ? null : (
        <UserProfile
          {...user.info}
          name={drawer.hostName}
          onPress={follow('AccountStack', ['accounts_tab'], () => navigate('AccountScreen'))}
        />
      )}
      <ScrollView contentContainerStyle={{ paddingBottom: 16 + bottom }}>
        {shows.referral ? (
          <>
            <DrawerEntry
              look="accent"
              icon={DrawerIcons.ReferEarnIcon}
              title={translate('drawer', 'refer-and-earn')}
              testID="drawer-refer-earn"
              onPress={follow('ReferralScreen', ['drawer_refer_earn', 'refer_earn'], () =>
                navigate('ReferralStack', { showTnc: true }),
              )}
            />
            <Divider />
          </>
        ) : null}
        {shows.carSelector ? (
          <DrawerEntry
            overline={translate('drawer', 'your-car')}
            title={shortened(currentCar?.name)}
            end={drawer.hasSeveralCars ? <DrawerIcons.DownIcon /> : undefined}
            disabled={!drawer.hasSeveralCars}
            testID="drawer-cars-dropdown"
            onPress={() => {
              // This row bypasses follow, so it has to report its press itself. The promise is
              // dropped, and the list opens without waiting for the report.
              void track('link_clicked', { activity: 'your_cars' });
              openCarList();
            }}
          />
        ) : null}
        <HamburgerRating
          currentCar={currentCar}
          onPress={follow('CarRatingsScreen', ['car-ratings'], () =>
            navigate('CarRatingsScreen', { carId: '' }),
          )}
        />
        {shows.listings ? (
          <DrawerEntry
            icon={DrawerIcons.ListingsIcon}
            title={translate('drawer', 'listings')}
            testID="drawer-listings"
            onPress={follow('ListingStack', ['your-listings', 'your_listings'], () =>
              navigate('ListingTab'),
            )}
          />
        ) : null}
        {shows.imageUpload ? (
          <DrawerEntry
            icon={CameraIcon}
            title={translate('drawer', 'upload-car-images')}
            end={<View style={styles.dot} />}
            testID="drawer-upload-car-images"
            onPress={follow('UploadCarImages', ['upload_images_screen', 'upload_car_images'], () =>
              navigate('UploadImagesStack', { entryPoint: 'drawer' }),
            )}
          />
        ) : null}
        {shows.carFeatures ? (
          <DrawerEntry
            icon={DrawerIcons.AddCarFeatures}
            title={translate('drawer', 'add-car-features')}
            testID="drawer-add-car-features"
            onPress={follow('AddCarFeatures', ['add_car_features'], () =>
              navigate('AddCarFeaturesStack'),
            )}
          />
        ) : null}
        {currentCar?.menu_actions?.lock ? (
          <DrawerEntry
            icon={DrawerIcons.LockIcon}
            title={translate('drawer', 'lock')}
            testID="drawer-lock"
            onPress={lock('lock')}
          />
        ) : null}
        {currentCar?.menu_actions?.unlock ? (
          <DrawerEntry
            icon={DrawerIcons.UnlockIcon}
            title={translate('drawer', 'unlock')}
            testID="drawer-unlock"
            onPress={lock('unlock')}
          />
        ) : null}
        <NavigateToCar currentCar={currentCar} />
        {shows.addCar ? (
          <DrawerEntry
            icon={DrawerIcons.AddAnotherCar}
            title={translate('drawer', 'add-another-car')}
            testID="drawer-multicar"
            onPress={follow('MulticarDetails', ['multicar_screen', 'add_new_car'], () =>
              addCar.ab_test
                ? navigate('AddCarForm1', { formNo: 1, res: addCar, isMulticar: true })
                : navigate('MulticarDetails'),
            )}
          />
        ) : null}
        <Divider />
        {shows.help ? (
          <DrawerEntry
            icon={DrawerIcons.HelpSupportIcon}
            title={translate('drawer', 'help-and-support')}
            testID="drawer-help-and-support"
            onPress={follow('FreshChat', ['help_support'], () =>
              navigate('FreshChat', { bookingId: '', isFromBookingDetails: false }),
            )}
          />
        ) : null}
        {shows.faq ? (
          <DrawerEntry
            icon={DrawerIcons.FaqIcon}
            title={translate('drawer', 'faq')}
            testID="drawer-faqs"
            onPress={page('faq', faq, translate('drawer', 'faq'))}
          />
        ) : null}
        {shows.policies ? (
          <DrawerEntry
            icon={DrawerIcons.PolicyIcon}
            title={translate('drawer', 'policies')}
            testID="drawer-policies"
            onPress={page('policies', policies, translate('drawer', 'policies'))}
          />
        ) : null}
        {shows.contact ? (
          <DrawerEntry
            icon={DrawerIcons.ContactUsIcon}
            title={translate('drawer', 'contact-us')}
            testID="drawer-contact-us"
            onPress={drawer.callSupport}
          />
        ) : null}
        <LanguageSwitch />
        <DrawerEntry
          look="error"
          icon={DrawerIcons.LogoutIcon}
          title={translate('drawer', 'logout')}
          testID="drawer-logout"
          onPress={() => askToLogOut(translate('common', 'alert'), drawer.reportLogOut)}
        />
        <Text selectable style={[typography.captionSecondary, styles.version]}>
          {drawer.version}
        </Text>
      </ScrollView>
    </View>
  );
}

/**
 * The dot is round because its radius of 4 is half of its 8 by 8 sides. It marks the end of the
 * image upload row.
 */
const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: theme['color-background-white'] },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme['color-background-error'],
  },
  version: { marginTop: 16, paddingHorizontal: 20 },
});
