/*
 * Opens the app-wide sheets from sample buttons. Each sample that `opening` makes has a
 * `ModalProvider` of its own, and its button sits in `Inside`, below that provider, because
 * `useModals` throws anywhere else. A press first fills the store with made-up cars and then runs
 * the sample's own call on the record.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { DeliveryInfoButton } from '@/components/status-tag/delivery-info-button';
import { settings } from '@/core/config/settings';
import { store } from '@/core/store/store';
import { toast } from '@/platform/toast';
import { typography } from '@/theme/typography';

import { useModals, type Modals } from './modal-context';
import { ModalProvider } from './modal-provider';

const pictures = `${settings.vlApiHost}/pictures`;

/**
 * Varies the cars so that a few of them show many cases: the first has no rating, the second a
 * long name, no picture and a highlight, the third another status. Names repeat after three cars
 * and picture numbers after six; the second car's rating is (41 + 1) / 10 = 4.2.
 */
const carsOf = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    id: 11 + index,
    name: ['Aster VX', 'Nimbus SX Turbo with the panorama roof', 'Corvo Z'][index % 3],
    license: `KA01AB${1234 + index}`,
    image_url: index === 1 ? undefined : `${pictures}/car-${(index % 6) + 1}.png`,
    status: index === 2 ? 2 : 1,
    ratings: index ? (41 + (index % 9)) / 10 : undefined,
    seats: 5,
    highlight: index === 1 ? { text: 'New' } : undefined,
  }));

const heading = {
  title: 'Earn more with another car',
  icon: `${pictures}/icon-car.png`,
  subtext: 'Hosts with two cars earn twice as much',
  cta: { text: 'Add a car' },
};

const Inside = ({ title, open }: { title: string; open: (modals: Modals) => void }) => {
  const modals = useModals();
  return <Button title={title} onPress={() => open(modals)} look="default" />;
};

/** The host's cars come into the store as the sample opens. */
const opening = (title: string, open: (modals: Modals) => void, cars = 2): (() => ReactNode) =>
  function Opening() {
    return (
      <ModalProvider>
        <Inside
          title={title}
          open={(modals) => {
            // The cars go in before the selection and before the sheet opens, so both come to a
            // filled store.
            store.dispatch({ type: 'CAR_RECEIVE', items: carsOf(cars), heading });
            // Ids begin at 11, so this picks the last car of two (12) or of five (15), but the
            // tenth of twelve (20).
            store.dispatch({ type: 'SELECT_CAR', carId: 10 + Math.min(cars, 10), qelId: '' });
            open(modals);
          }}
        />
      </ModalProvider>
    );
  };

/**
 * Takes the record as an argument because its buttons close the very popover that they are drawn
 * in.
 */
const menu = (modals: Modals) => (
  <View style={{ padding: 8 }}>
    {['Change', 'Cancel', 'Refresh'].map((title) => (
      <Button
        key={title}
        title={title}
        onPress={modals.closePopover}
        textStyle={typography.body2Default}
      />
    ))}
  </View>
);

const tell = (text1: string) => toast.show({ type: 'customSuccess', text1 });

/**
 * In the filter sample 11 is the id of the first car from `carsOf`, so the list starts with that
 * one ticked.
 */
export const modalsSamples: Samples = {
  'Select a car: two cars': opening('Two cars', ({ openCarList }) => openCarList()),
  'Select a car: five cars': opening('Five cars', ({ openCarList }) => openCarList(), 5),
  'Select a car: twelve cars': opening('Twelve cars', ({ openCarList }) => openCarList(), 12),
  'Filter by cars': opening(
    'Choose cars',
    ({ openCarFilter }) =>
      openCarFilter({ earningCarIds: [11], handleChange: (ids) => tell(ids.join(', ')) }),
    5,
  ),
  Popover: opening('Menu', (modals) =>
    modals.openPopover(menu(modals), { transparent: true, style: { top: 8, end: 8, width: 260 } }),
  ),
  'Dimmed popover': opening('Hint', ({ openPopover }) =>
    openPopover(
      <Text style={[typography.body2Default, { padding: 24 }]}>
        Your car is popular at weekends.
      </Text>,
      {
        style: { top: 200, start: 24, end: 24 },
      },
    ),
  ),
  Payment: opening('Pay ₹500', ({ openPay }) =>
    openPay(
      `${settings.site}/payment-gateway?amount=500`,
      () => tell('Paid'),
      (title, message) => toast.show({ type: 'customError', text1: `${title} ${message}` }),
    ),
  ),
  // Made without `opening`, so it brings its own provider and leaves the cars in the store as they
  // are.
  DeliveryInfoButton: () => (
    <ModalProvider>
      <DeliveryInfoButton onButtonClick={() => {}} />
    </ModalProvider>
  ),
};
