/*
 * Builds the header options of the pages that the drawer holds beside the tabs. `appHeaders`
 * returns a table of functions by route name, and the drawer calls a route's function for its
 * options and hides its own header for a route without an entry. The arrows are small components
 * because they need hooks for navigation, the store and logging out, which the table's plain
 * functions can't call.
 */
import { Image } from 'react-native';

import { pictures } from '@/assets/pictures';
import { BackArrow } from '@/components/header/back-arrow';
import { BackButton } from '@/components/header/back-button';
import type { HeaderOptions } from '@/components/header/screen-header';
import { useLogOut } from '@/components/log-out/use-log-out';
import { track } from '@/core/analytics/analytics';
import { tenantSettings } from '@/core/config/tenant-settings';
import { useAppSelector } from '@/core/store/hooks';

import { useAppNavigation } from './routes/use-app-navigation';
import { backArrow, backTo, lightHeader, title, type RoutesOf } from './stack';

/**
 * Partial, since a missing route means something: the drawer tests `route in headers` to decide
 * whether a header shows.
 */
type Headers = Partial<Record<RoutesOf<'AppStack'>, () => HeaderOptions>>;

function BackToFirstForm() {
  // Names the first form outright rather than going back one step, so the arrow leads there
  // whatever was open before.
  const { navigate } = useAppNavigation();
  return <BackArrow onPress={() => navigate('CarDetailsNewForm', { isLicenseFetched: true })} />;
}

/** On the first step of onboarding the way back is out. */
function LogOutArrow() {
  const askToLogOut = useLogOut();
  const { email, user_id } = useAppSelector(({ User }) => User.info);
  const report = () => track('link_clicked', { activity: 'logout', email, user_id });
  return <BackArrow onPress={() => askToLogOut('', report)} />;
}

/**
 * `backArrow()` gives a function and the second call its options. The spread has to come first, or
 * its own `headerLeft` would replace the log-out arrow.
 */
const outArrow = () => ({ ...backArrow()(), headerLeft: () => <LogOutArrow /> });

/** To the home tab, not to the home page that opens beside the tabs. */
function BackToTabs({ tintColor }: { tintColor?: string }) {
  const { navigate } = useAppNavigation();
  return (
    <BackButton
      color={tintColor}
      onPress={() => navigate('AppTabStack', { screen: 'HomeScreen' })}
    />
  );
}

const HostLogo = () => (
  <Image
    source={pictures.hostLogoDark}
    resizeMode="contain"
    accessibilityLabel={tenantSettings.PRODUCT_NAME}
    style={{ width: 108, height: 54 }}
  />
);

/** The headers of the pages beside the tabs; the others draw their own. */
export const appHeaders = (startedOn: string): Headers => ({
  AddCarInfo: backArrow(),
  RCUpload: startedOn === 'RCUpload' ? outArrow : backArrow(),
  CarDetailsNewForm: startedOn === 'RCUpload' ? backArrow('RCUpload') : outArrow,
  // Needs no look at `startedOn`: the second form leads to the first one in either case.
  CarDetailsNewForm2: () => ({ ...backArrow()(), headerLeft: () => <BackToFirstForm /> }),
  ThankYouScreen: outArrow,
  SafetyDevicesScreen: () => ({
    ...lightHeader,
    ...title('safety-devices', 'safety-devices-title'),
    ...backTo('HomeStack'),
  }),
  ShadowBanDetails: () => ({
    ...lightHeader,
    headerTitle: () => <HostLogo />,
    // The header hands its tint to the arrow, so that the arrow follows the header's colours.
    headerLeft: ({ tintColor }) => <BackToTabs tintColor={tintColor} />,
  }),
  GetAssistanceScreen: () => ({ ...lightHeader, title: 'Get Assistance' }),
  ShadowBanPolicy: () => ({ ...lightHeader, ...title('stacks', 'fulfilment-policy') }),
});
