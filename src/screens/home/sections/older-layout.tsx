/*
 * Provides the sections of the older home layout: promotions, checklist alerts, booking rows and
 * payments. Each is wrapped by `older`, which silences it wherever `showsNewScreen` holds. The
 * components read their own lists from the store and are written for filled lists, since the
 * emptiness test lives in `hasContent`. A press is reported before it navigates.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { CardRow } from '@/components/card/card-row';
import { AlertChecklist } from '@/components/old-home/alert-checklist';
import { BookingItem } from '@/components/old-home/booking-item';
import { Promotions } from '@/components/old-home/promotions';
import { InvoiceItemList } from '@/components/payouts/invoice-item-list';
import type { ChecklistAlert, HomeAlert } from '@/core/home/alert-types';
import { reportOnHome } from '@/core/home/report';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useHome } from '../home-context';
import type { PageSection } from '../section-list';

/** These stand in the place of the newer booking cards, where the host's country lacks them. */
const older = ({ isLoading, hasContent, ...section }: PageSection): PageSection => ({
  ...section,
  // The layout test comes first, so a section that isn't wanted never counts as loading, whatever
  // its own fetch flag says. Without it, a flag that is still unset would leave the section
  // loading for good.
  isLoading: (state) => !showsNewScreen(state) && isLoading(state),
  // Everything else in the section, such as `Content`, passes through the wrapper unchanged.
  hasContent: (state) => !showsNewScreen(state) && hasContent(state),
});

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={[typography.title2Default, styles.heading]}>
    {text}
  </Text>
);

function PromotionCards() {
  const { navigate } = useAppNavigation();
  const { handleNotificationSelectedCar } = useHome();
  // The list is used as it stands in the store, so its reference stays the same between renders
  // until the store changes it.
  const items = useAppSelector(({ Home }) => Home.promotionItems);
  return (
    <View style={styles.cards}>
      {items.map((promotion, index) => (
        <Promotions
          key={index}
          {...promotion}
          onPromotionPress={() => {
            // The promotion's car is handed over for selection first, then the press is reported,
            // and only then does the screen change.
            handleNotificationSelectedCar(promotion.car_id);
            reportOnHome({ activity: 'refer_earn_promotions' });
            navigate('ReferralStack');
          }}
        />
      ))}
    </View>
  );
}

export const promotions = older({
  isLoading: ({ Home }) => Home.promotionFetching !== false,
  hasContent: ({ Home }) => Home.promotionItems.length > 0,
  Content: PromotionCards,
});

/**
 * A type guard, so that the filtered list is typed as checklist alerts and can be spread into
 * their card. The code is compared as a string; a number 10 would not match.
 */
const isChecklist = (alert: HomeAlert): alert is ChecklistAlert => alert.app_page === '10';

function ChecklistAlerts() {
  // Filtered outside the selector on purpose: `filter` returns a new array each time, and a
  // selector that did so would make the component render again after every store update.
  const items = useAppSelector(({ Home }) => Home.alertItems).filter(isChecklist);
  // Keyed by position, so a card keeps its place's state and not its alert's when the list changes
  // order.
  return (
    <CardRow items={items} keyOf={(_, index) => String(index)}>
      {(alert) => <AlertChecklist {...alert} />}
    </CardRow>
  );
}

export const checklistAlerts = older({
  isLoading: ({ Home }) => Home.alertFetching !== false,
  // Uses the same guard as the component, so alerts of other kinds alone don't bring up an empty
  // row.
  hasContent: ({ Home }) => Home.alertItems.some(isChecklist),
  Content: ChecklistAlerts,
});

function BookingRows() {
  const route = useRoute();
  const { navigate } = useAppNavigation();
  // `confirmation_key` is the React key as well as the booking id passed on, so it has to be
  // unique within this list.
  const items = useAppSelector(({ Home }) => Home.bookingItems);
  return (
    <View style={styles.cards}>
      <Heading text={translate('home', 'bookings')} />
      {items.map((booking) => (
        <BookingItem
          key={booking.confirmation_key}
          data={booking}
          route={route}
          style={styles.inset}
          onPress={() => {
            // Only this press leads to the details; the delivery info press below reports and
            // stays on the screen. A booking without a car passes an undefined license.
            reportOnHome({ activity: 'live_listing_card' });
            navigate('HomeBookingDetailsScreen', {
              bookingId: booking.confirmation_key,
              listingId: booking.listing_id,
              carLicense: booking.car?.license,
            });
          }}
          onDeliveryInfoClick={() => reportOnHome({ activity: 'HD_chevron_home_screen' })}
        />
      ))}
    </View>
  );
}

export const bookingRows = older({
  // The older layout has its own booking list and flag in `Home`, apart from the `NewBooking`
  // state that feeds the newer cards.
  isLoading: ({ Home }) => Home.bookingFetching !== false,
  hasContent: ({ Home }) => Home.bookingItems.length > 0,
  Content: BookingRows,
});

function Payments() {
  const { navigate } = useAppNavigation();
  const items = useAppSelector(({ Home }) => Home.invoiceItems);
  return (
    <View style={styles.cards}>
      <Heading text={translate('home', 'payments-heading')} />
      <InvoiceItemList
        items={items}
        ownershipType="pelio"
        onPress={(invoiceDetails) => {
          // The whole invoice travels as a route parameter, so the details screen is handed the
          // item as it was when pressed.
          reportOnHome({ activity: 'payment_details_home' });
          navigate('HomeInvoiceDetails', { invoiceDetails });
        }}
      />
    </View>
  );
}

export const payments = older({
  isLoading: ({ Home }: RootState) => Home.invoiceFetching !== false,
  hasContent: ({ Home }) => Home.invoiceItems.length > 0,
  Content: Payments,
});

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    textTransform: 'uppercase',
    backgroundColor: theme['color-background-section'],
  },
  cards: { gap: 16 },
  inset: { marginHorizontal: 16 },
});
