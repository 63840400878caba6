/*
 * Fills PopupSheet with the server's heading and either a list of reasons with icons or the single
 * `sub_text`. The list wins when it has entries.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { typography } from '@/theme/typography';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

/** Something that the host should do for his car, with reasons one below the other. */
export function CommonPopup({ handleActionClick, handleCloseClick, ...popup }: PopupProps) {
  // A height of 0 or none at all becomes 340. An empty `heading_color` leaves the sheet's own
  // colour. The button calls `handleActionClick` through an arrow function, so the press event
  // doesn't arrive as its argument.
  const { popup_height, main_text, heading_color, sub_text, sub_text_list } = popup.data;
  return (
    <PopupSheet
      {...popup}
      height={popup_height || 340}
      heading={main_text}
      headingStyle={heading_color ? { color: heading_color } : undefined}
      text={sub_text_list.length ? undefined : sub_text}
      onPress={() => handleActionClick()}
      onClose={handleCloseClick}
    >
      {sub_text_list.map(({ text, iconUrl }, index) => (
        <View key={index} style={styles.row}>
          <Image source={iconUrl ? { uri: iconUrl } : pictures.popupItem} style={styles.icon} />
          <Text style={[typography.body2Default, styles.text]}>{text}</Text>
        </View>
      ))}
    </PopupSheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  icon: { width: 32, height: 32 },
  text: { flex: 1 },
});
