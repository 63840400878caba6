/*
 * Gathers what the side drawer needs from the store and the edition's settings: the user, the
 * cars, the version text, the flags that show or hide rows, and the handlers behind them. The
 * store is only read here; the handlers report to analytics, close the drawer, navigate or start a
 * call.
 */
import { track, trackCT } from '@/core/analytics/analytics';
import { sameId } from '@/core/api/read';
import { ownershipConfig } from '@/core/config/tenant-settings';
import type { OwnershipType, TenantSettings } from '@/core/config/types';
import { selectHostCountry } from '@/core/countries/host-country';
import { findCountry } from '@/core/countries/supported-countries';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { app } from '@/platform/app';
import { device } from '@/platform/device';

/** An Indian number as Android dials it: without the country's two digits, after a 0. */
const dialled = (number: string | number, country: string) =>
  device.platform === 'android' && country === 'India'
    ? `0${Number(String(number).slice(2))}`
    : number;

/** What the side drawer shows, and what its rows do. */
export function useDrawer() {
  const { navigate, closeDrawer } = useAppNavigation();
  const config = useAppSelector(({ Home }) => Home.configInfo);
  const programme = useAppSelector(({ ProgramDetails }) => ProgramDetails);
  const user = useAppSelector(({ User }) => User);
  const cars = useAppSelector(({ Car }) => Car.items);
  const carId = useAppSelector(({ App }) => App.carId);
  const updateLabel = useAppSelector(({ App }) => App.app_version.cpLabel ?? '');
  const addCar = useAppSelector(({ AddCar }) => AddCar);
  const country = useAppSelector(selectHostCountry);
  const hasListings = useAppSelector(showsNewScreen);

  // A missing ownership type counts as 'whiteboard', and a type without settings gives an empty
  // object. The defaults below then apply, so a row such as the FAQ is shown unless its edition
  // sets the flag to false. The referral row also needs refer_and_earn_enabled.
  const edition: Partial<TenantSettings> =
    ownershipConfig[(config.ownership_type ?? 'whiteboard') as OwnershipType] ?? {};
  const { showReferAndEarn = true, showFAQ = true, showPolicies = true } = edition;
  const { showHelpAndSuport = true } = edition;
  // India's number stands in only when the host's country isn't found. A country that is found but
  // has no number leaves this empty, and the contact row is then hidden.
  const supportNumber = (findCountry(country) ?? findCountry('India'))?.IVRNUMBER;

  return {
    navigate,
    user,
    hostName: programme.hostName ?? user.info.name,
    currentCar: cars.find(({ id }) => sameId(id, carId)),
    hasSeveralCars: cars.length > 1,
    addCar,
    version: device.appVersion + updateLabel,
    shows: {
      referral: showReferAndEarn && config.refer_and_earn_enabled,
      carSelector: !config.new_landing_page_enabled,
      listings: hasListings,
      imageUpload: programme.showImageUpload,
      carFeatures: programme.showAddCarFeatures,
      addCar: country === 'India',
      help: showHelpAndSuport,
      faq: showFAQ,
      policies: showPolicies,
      contact: programme.showIvr && Boolean(supportNumber),
    },
    /** A row's press: reports it under its key, and leads on with the drawer closed. */
    follow:
      (key: string, [activity, category = activity]: string[], open: () => void) =>
      () => {
        // Neither report is awaited, so that a slow one doesn't delay the closing of the drawer.
        void track('link_clicked', { activity });
        void trackCT('link_clicked', {
          'Event Screen': 'HamburgerMenu',
          category_id: category,
          activity: 'click',
          values: key,
        });
        closeDrawer();
        // a step of its own in the browser's history, so that its back leads to where the host was
        setTimeout(open);
      },
    callSupport() {
      void track('link_clicked', { activity: 'contactus' });
      // On Android with a host in India, 911234567890 loses its first two digits and is dialled as
      // 01234567890; elsewhere the number goes out unchanged.
      void app.open(`tel:${dialled(supportNumber ?? '', country)}`);
    },
    // The email and the id come from the user of the render that made this function, so they are
    // still at hand if the store has been emptied since. Only the first report carries them.
    reportLogOut() {
      const { email, user_id } = user.info;
      void track('link_clicked', { activity: 'logout', email, user_id });
      void trackCT('link_clicked', {
        'Event Screen': 'HamburgerMenu',
        category_id: 'logout',
        activity: 'click',
      });
    },
  };
}
