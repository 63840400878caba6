/*
 * Builds the handlers that a booking card calls for a press on itself, on its chat button and on
 * its checklist button. Each handler sends its click event through the shared report helper and
 * then navigates at once, without waiting for the event. The booking's tag picks the event name
 * for the card and the chat, and the delivery flag for the checklist.
 */
import { track } from '@/core/analytics/analytics';
import type { BookingRecord } from '@/core/bookings/types';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import type { BookingCardCallbacks } from './booking-buttons';
import type { CardRoute } from './open-drop-off';

/**
 * Compared with ===, so a numeric 16 would count as the other checklist.
 */
const CAR_READY = '16';

/** The title that the details screen shows until its own answer is there. */
const cardLabels: Partial<
  Record<string, 'upcoming-booking' | 'ongoing-booking' | 'completed-booking'>
> = {
  upcoming: 'upcoming-booking',
  ongoing: 'ongoing-booking',
  completed: 'completed-booking',
};

/** Where the cards of a screen lead: to the booking, its checklist and the guest's chat. */
export function useBookingCallbacks({ name: screenName }: CardRoute): BookingCardCallbacks {
  const { navigate } = useAppNavigation();

  // The spread stands last, so a field in more would replace a shared one of the same name.
  const report = (activity: string, { confirmation_key = '' }: BookingRecord, more: object) =>
    void track('link_clicked', { activity, booking_id: confirmation_key, screenName, ...more });

  return {
    onCardPress(booking) {
      const { booking_tag, booking_type = '', booking_id, car } = booking;
      const isPickup = booking_tag === 'pickup';
      report(isPickup ? 'homescreen_booking_card' : 'delivery_booking_card_clicked', booking, {
        car_id: car?.id,
      });
      // A type outside the table, or none, gives undefined, and card_label then stays undefined
      // too.
      const label = cardLabels[booking_type];
      navigate('NewBookingDetailsScreen', {
        bookingItem: { ...booking, card_label: label && translate('booking-card', label) },
        bookingId: booking_id,
        carId: car?.id,
      });
    },
    onChatPress(channelUrl, booking) {
      const isPickup = booking.booking_tag === 'pickup';
      report(isPickup ? 'Chat_from_booking_card' : 'delivery_booking_card_message_guest', booking, {
        car_id: booking.car?.id,
      });
      navigate('GroupChannel', { channelUrl });
    },
    onCtaPress(booking) {
      const { confirmation_key, checklist_type, booking_tag, car } = booking;
      const isCarReady = checklist_type === CAR_READY;
      // Whatever isn't '16' is reported as the end of a booking, while the screen below gets
      // checklist_type unchanged.
      report(`${isCarReady ? 'carready' : 'bookingend'}_checklist_home_cta`, booking, {
        checklist_type: isCarReady ? 'Car Ready' : 'Booking End Checklist',
      });
      // A booking without a tag counts as a delivery here.
      navigate('ChecklistScreen', {
        checklistParams: {
          listing_id: confirmation_key,
          bookingDetailsBookingId: confirmation_key,
          booking_id: confirmation_key,
          checklistable_type: 'booking',
          carLicense: car?.license,
          checklist_type,
          isDelivery: booking_tag !== 'pickup',
        },
      });
    },
  };
}
