/*
 * Draws a booking as a pressable card: title, car, estimated earning, drop-off place, id and
 * times, each optional part left out when its data is missing. Whether the title equals the
 * translated "live" title decides the dot and the colours of title and car name, so a title in
 * another language gets the look of a booking that is not live. The explanation of the earning is
 * kept in the row itself; all other presses go to the caller or to the drop-off row.
 */
import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { IconButton } from '@/components/base/icon-button';
import { DeliveryTag } from '@/components/bookings/delivery-tag';
import { DropOffRow } from '@/components/bookings/drop-off-row';
import type { CardRoute } from '@/components/bookings/open-drop-off';
import { Card } from '@/components/card/card';
import { Icon } from '@/components/icon/icon';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { DeliveryInfoButton } from '@/components/status-tag/delivery-info-button';
import { StartEndTime } from '@/components/time/start-end-time';
import { getAmountStringWithCurrency } from '@/core/countries/amounts';
import { selectHostCountry } from '@/core/countries/host-country';
import type { HomeBooking } from '@/core/home/types';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  data: HomeBooking;
  /**
   * Not used here, only handed on to the drop-off row.
   */
  route: CardRoute;
  /**
   * Called by the card and by the chevron alike. The chevron gives the same action a label that
   * names the booking.
   */
  onPress: () => void;
  /**
   * Matters only for bookings with `hd_booking`, as the button that calls it is not drawn for
   * others.
   */
  onDeliveryInfoClick?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A booking of the older dashboard. */
export function BookingItem({
  data,
  route,
  onPress,
  onDeliveryInfoClick = () => {},
  style,
}: Props) {
  const { title, confirmation_key, car, booking_tag, starts, ends, hd_booking } = data;
  // the server has no other mark for it than the title in the host's language
  const isLive = title === translate('home', 'live-booking');
  // Either level may be missing. The drop-off row needs both coordinates and is also left out for
  // the tag `pickup`, even if a place is known.
  const place = data.delivery_object?.locations;
  // The delivery button stands beside the card, not in it, so pressing it does not open the
  // booking.
  return (
    <View style={[styles.booking, style]}>
      <Card onPress={onPress} hasButtons style={styles.card}>
        <View style={styles.row}>
          {isLive && <View style={styles.dot} />}
          <Text
            style={[typography[isLive ? 'title2TintedPrimary' : 'title2Inactive'], styles.fills]}
          >
            {title}
          </Text>
          {booking_tag && <DeliveryTag tag={booking_tag} />}
          <IconButton
            icon="chevron-right"
            label={translate('own', 'open-booking', { id: confirmation_key })}
            onPress={onPress}
            style={styles.chevron}
          />
        </View>
        {car?.name ? (
          <Text
            style={
              isLive
                ? typography.title1TintedPrimary
                : [typography.body2Secondary, styles.carOfAnother]
            }
          >
            {car.name}
          </Text>
        ) : null}
        <EstimatedEarning {...data} />
        {booking_tag !== 'pickup' && place?.lat && place.lng ? (
          <DropOffRow booking={data} place={place} route={route} />
        ) : null}
        <View style={styles.row}>
          <TenantAssets.BookingCar width={72} height={48} resizeMode="contain" />
          <View style={styles.fills}>
            <Text selectable style={[typography.captionSecondary, styles.id]}>
              {`${translate('home', 'booking-id')} ${confirmation_key}`}
            </Text>
            <StartEndTime starts={starts} ends={ends} />
          </View>
        </View>
      </Card>
      {hd_booking && <DeliveryInfoButton onButtonClick={onDeliveryInfoClick} />}
    </View>
  );
}

/** What the booking will bring; a press explains it. */
function EstimatedEarning({ estimated_earning }: HomeBooking) {
  // Both hooks stand above the early return because React needs them to run in the same order on
  // every render, with or without a label.
  const country = useAppSelector(selectHostCountry);
  const [isExplained, setExplained] = useState(false);
  // A booking without an estimate falls back to an empty object, so the missing label alone hides
  // the whole row.
  const { label, value, help_text } = estimated_earning ?? {};
  if (!label) return null;
  // The modal opens only if there is a help text, which it shows as its title; without one a press
  // leaves it closed.
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={() => setExplained(Boolean(help_text))}
        style={[styles.row, styles.earning]}
      >
        <Text style={typography.body2Default}>{label}</Text>
        <Text style={typography.title1Default}>{getAmountStringWithCurrency(value, country)}</Text>
        <Icon name="information-outline" size={18} />
      </TouchableOpacity>
      <ActionModal
        isModalVisible={isExplained}
        closeModal={() => setExplained(false)}
        popup_height={160}
        title={help_text}
      />
    </>
  );
}

/**
 * Some negative margins undo spacing set elsewhere. `carOfAnother` goes 16 out on both sides to
 * cancel the card's padding, so its background reaches the edges, and its own padding of 16 brings
 * the text back in line. `earning` is at least 44 high to press, but with -8 above and below it
 * takes only 28 in the column. Change such pairs together.
 */
const styles = StyleSheet.create({
  booking: { gap: 12 },
  card: { gap: 12, padding: 16, paddingTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fills: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme['color-text-success'] },
  chevron: { marginEnd: -12, marginStart: -8 },
  carOfAnother: {
    marginHorizontal: -16,
    paddingHorizontal: 16,
    paddingVertical: 4,
    backgroundColor: theme['color-background-section'],
  },
  earning: { minHeight: 44, marginVertical: -8 },
  id: { marginBottom: 8 },
});
