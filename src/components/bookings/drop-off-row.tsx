/*
 * Shows a delivery address with a button beside it that opens the way there through openDropOff.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { type CardRoute, type DeliveredBooking, openDropOff } from './open-drop-off';

interface Props {
  booking: DeliveredBooking;
  /**
   * Only the text on the row; the button passes the booking, not this place.
   */
  place: { address?: string };
  route: CardRoute;
}

/** Where the host brings the car, and the way there. */
export const DropOffRow = ({ booking, place, route }: Props) => (
  <View style={styles.row}>
    <Text style={[typography.body2Default, styles.address]}>{place.address}</Text>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={translate('own', 'open-maps')}
      onPress={() => openDropOff(booking, route)}
      style={styles.target}
    >
      <Image source={pictures.directions} style={styles.directions} />
    </TouchableOpacity>
  </View>
);

/**
 * The target of 44 is larger than its picture of 36 to make it easier to hit. The picture has no
 * words, so the button carries an aria-label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flex: 1 },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  directions: { width: 36, height: 36 },
});
