/*
 * Shows a picture, a text and a row of tags in a PopupSheet, and tracks when it is seen and when
 * its button is pressed. No heading is passed, so `main_text` isn't drawn but still serves as the
 * sheet's label.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { track } from '@/core/analytics/analytics';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

const report = (activity: string) => track('link_clicked', { screenName: 'HomeScreen', activity });

/** A booking at short notice, and what it brings. */
export function JitBookingAllocation({
  handleActionClick,
  handleCloseClick,
  ...popup
}: PopupProps) {
  // Runs on mount only, so later renders don't count as another view.
  useEffect(() => void report('plus_booking_popup_visible'), []);
  // `metadata.values` must be a list, as it is mapped without a check; an empty one gives no tags.
  // The picture is left out when its url is empty.
  const { sub_text, cta, metadata } = popup.data;
  return (
    <PopupSheet
      {...popup}
      height={280}
      button={cta?.title || 'Done'}
      onPress={() => {
        // Tracked before the handler runs, so the press is reported even if the handler throws.
        report('plus_booking_popup_cta');
        handleActionClick({});
      }}
      onClose={handleCloseClick}
    >
      {metadata.image_url ? (
        <Image source={{ uri: metadata.image_url }} resizeMode="contain" style={styles.picture} />
      ) : null}
      <Text style={typography.body2Default}>{sub_text}</Text>
      <View style={styles.tags}>
        {metadata.values.map(({ percentage, text }, index) => (
          <View key={index} style={styles.tag}>
            <Text style={typography.title1TintedPrimary}>{percentage}</Text>
            <Text style={typography.captionDefault}>{text}</Text>
          </View>
        ))}
      </View>
    </PopupSheet>
  );
}

/**
 * The tags wrap to a new line when they don't fit beside each other.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 72, borderRadius: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: theme['color-background-section-primary'],
  },
});
