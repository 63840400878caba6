/*
 * Gathers what the support chat needs from the store and the route, and turns it into the script
 * for its page. The script is derived in the selector, from the chat's keys for the programme and
 * country and from the details of host, car and booking. The hook hands it to the screen, runs it
 * once more on iOS, and resets the chat's customer when the screen goes. The rule for links stands
 * apart and needs no state.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';

import { track } from '@/core/analytics/analytics';
import { sameId } from '@/core/api/read';
import { ownershipConfig, tenantSettings } from '@/core/config/tenant-settings';
import type { OwnershipType } from '@/core/config/types';
import { selectHostCountry } from '@/core/countries/host-country';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import type { RouteParams } from '@/navigation/routes/params';
import { app } from '@/platform/app';
import { device } from '@/platform/device';
import type { WebPageHandle } from '@/platform/web-view/types';

import { pageScript, resetScript } from './page-script';

type Params = NonNullable<RouteParams['FreshChat']>;

const [webPrefix, ownScheme] = tenantSettings.prefixes;
/**
 * The bare host, without port or path. It is undefined when the prefix isn't an http or https
 * address, and then no link counts as the app's own.
 */
const programmeHost = /^https?:\/\/([^/:]+)/i.exec(webPrefix)?.[1];

/** The chat's links into the app and its phone numbers leave the page; every other link stays. */
export function shouldLoad(address = ''): boolean {
  // The test for a host has to come first, as includes(undefined) would look for the word
  // "undefined".
  const isOwn = Boolean(programmeHost) && address.includes(programmeHost as string);
  if (!isOwn && !address.includes('tel:')) return true;
  void app.open(isOwn ? address.replace(`${webPrefix}/`, ownScheme) : address);
  return false;
}

/** Who writes, and about which car and booking, under the chat's own names. */
function customerOf(state: RootState, { bookingId = '', carId, isFromBookingDetails }: Params) {
  const { App, Car, ProgramDetails, User, UserLocale } = state;
  // A chat about a booking never falls back to the car chosen in the app: without a carId the
  // choice is empty. If no car matches, car_license below carries the id itself.
  const chosen = isFromBookingDetails ? (carId ?? '') : App.carId;
  const car = Car.items.find(({ id }) => sameId(id, chosen));
  return {
    'cstmr::lng': UserLocale.userSelectedLocale.locale,
    'cstmr::nm': User.info.name,
    'cstmr::eml': User.info.email,
    'cstmr::phn': User.info.phone,
    qelId: App.qelId,
    car_license: car?.license ?? chosen,
    CustomerCity: ProgramDetails[`city${chosen}`],
    host_details: ProgramDetails.host_details,
    user_id: User.info.user_id,
    ...(isFromBookingDetails && { appbookingid: bookingId }),
  };
}

function scriptFor(state: RootState, params: Params): string {
  const programme = (state.Home.configInfo.ownership_type ?? 'whiteboard') as OwnershipType;
  const { FRESHCHAT_CLIENT: client, FRESHCHAT_CLIENT_BOT_HASH: bots } =
    ownershipConfig[programme] ?? tenantSettings;
  // The setting is either one hash for all countries or a table by country, in which India stands
  // in for a country without an entry.
  const botHash = typeof bots === 'string' ? bots : (bots[selectHostCountry(state)] ?? bots.India);
  return pageScript({ client, botHash, customer: customerOf(state, params) });
}

const report = (activity: string) => void track('link_clicked', { activity });

export function useSupportChat(params: Params) {
  const page = useRef<WebPageHandle>(null);
  // The selector returns text, which compares by value. A change in the store that leaves the text
  // alike causes no new render and doesn't restart the timer below.
  const script = useAppSelector((state) => scriptFor(state, params));

  useEffect(() => {
    report('help_and_support_load');
    return () => report('help_and_support_exit');
  }, []);

  // iOS may have shown the page before it takes a script; a second one changes nothing
  useEffect(() => {
    if (device.platform !== 'ios') return undefined;
    // Starts anew when the script changes, so the page gets the latest one. The ref is read when
    // the timer fires, and may be empty by then.
    const timer = setTimeout(() => page.current?.run(script), 1000);
    return () => clearTimeout(timer);
  }, [script]);

  // while the page is still there
  useLayoutEffect(() => () => page.current?.run(resetScript), []);

  return { page, script };
}
