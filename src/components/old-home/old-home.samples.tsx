/*
 * Samples of the older home page's parts, filled from the sandbox worlds. The data is read once,
 * when the module loads, through the schemas in `core/home`, and the samples then share the
 * results. Alerts arrive as one mixed list, from which each sample picks its own by `app_page`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CardRow } from '@/components/card/card-row';
import { ModalProvider } from '@/components/modals/modal-provider';
import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { list } from '@/core/api/read';
import { homeAlert } from '@/core/home/alert-types';
import { homeBooking, homeListing, homePromotion } from '@/core/home/types';

import { alerts, bookingRows, promotions } from '../../../sandbox/worlds/home/old-layout';
import { listingsOf } from '../../../sandbox/worlds/listings';
import { BlockInfo } from '../alert-cards/block-info';
import { CarArrivalStatus } from '../alert-cards/car-arrival-status';

import { AlertChecklist } from './alert-checklist';
import { BookingItem } from './booking-item';
import { ListingStrip } from './listing-strip';
import { Promotions } from './promotions';

const host = sandboxHosts['the older home page in India'];
const { alert_cells, misc_alerts } = alerts(host, '');
/**
 * The two groups of alerts become one list, as the samples care only about the page of an alert
 * and not about the group it came from.
 */
const homeAlerts = fromSandbox(list(homeAlert), [...alert_cells, ...misc_alerts]);
const [promotion] = fromSandbox(list(homePromotion), promotions(host));
/**
 * These come from the host with two cars, not from `host`. `id` is renamed to `listing_id`, the
 * text is put together from the car's name and licence, and what is left, the times among it,
 * passes through unchanged.
 */
const listings = fromSandbox(
  list(homeListing),
  listingsOf(sandboxHosts['two cars']).map(({ id, car, ...times }) => ({
    listing_id: id,
    text: `${car.name} · ${car.license}`,
    car,
    ...times,
  })),
);

/**
 * Returns a function, as a sample is drawn on demand. The negative margin lets the content reach
 * 16 further out on both sides.
 */
const onPage = (content: ReactNode) => () => (
  <View style={{ marginHorizontal: -16 }}>{content}</View>
);

/**
 * Comparing `app_page` also tells TypeScript which kind of alert it has, and so what its metadata
 * holds. Where `map` is used with `&&`, other alerts turn into `false`, which React draws as
 * nothing. The fixed keys `car` and `block` hold only while at most one alert matches each.
 */
export const oldHomeSamples: Samples = {
  AlertChecklist: onPage(
    <CardRow
      items={homeAlerts.filter((alert) => alert.app_page === '10')}
      keyOf={(_, index) => String(index)}
    >
      {(alert) => <AlertChecklist {...alert} />}
    </CardRow>,
  ),
  'ListingStrip, two and one': onPage(
    <>
      <ListingStrip items={listings} />
      <ListingStrip items={listings.slice(1)} />
    </>,
  ),
  // Draws every booking row of the sandbox host. The confirmation key is the React key, so it has
  // to be unique among them.
  BookingItem: () => (
    <ModalProvider>
      {fromSandbox(list(homeBooking), bookingRows(host)).map((booking) => (
        <BookingItem
          key={booking.confirmation_key}
          data={booking}
          route={{ name: 'Gallery' }}
          onPress={() => {}}
          style={{ marginBottom: 16 }}
        />
      ))}
    </ModalProvider>
  ),
  Promotions: onPage(<Promotions {...promotion} onPromotionPress={() => {}} />),
  'CarArrivalStatus and BlockInfo': onPage(
    <View style={{ gap: 16 }}>
      {homeAlerts.map(
        (alert) => alert.app_page === '111' && <CarArrivalStatus key="car" data={alert.metadata} />,
      )}
      {homeAlerts.map(
        (alert) => alert.app_page === '28' && <BlockInfo key="block" data={alert.metadata} />,
      )}
      <BlockInfo data={{ title: 'Your car will be checked', start_time: 'Tomorrow' }} />
    </View>,
  ),
};
