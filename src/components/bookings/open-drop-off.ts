import { track } from '@/core/analytics/analytics';
import type { Id } from '@/core/api/read';
import { mapLink } from '@/core/maps/map-link';
import { app } from '@/platform/app';
import { translate } from '@/translations/translate';

/** The screen that a card stands on: its name goes into the card's events. */
export interface CardRoute {
  name: string;
}

export interface DeliveredBooking {
  confirmation_key?: string;
  car?: { id?: Id; name?: string };
  delivery_object?: { locations?: { lat?: number; lng?: number; address?: string } };
}

/** Opens the way to the place where the guest gets the car. */
export function openDropOff(booking: DeliveredBooking, route: CardRoute) {
  const { confirmation_key, car, delivery_object } = booking;
  track('link_clicked', {
    activity: 'delivery_booking_card_navigate',
    screenName: route.name,
    booking_id: confirmation_key,
    car_id: car?.id,
  });
  const label = car?.name ?? translate('booking-card', 'your-car');
  void app.open(mapLink(delivery_object?.locations ?? {}, label));
}
