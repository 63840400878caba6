/*
 * Draws one popup of the home screen and reports to analytics what the host does with it. The
 * `data` of the popup supplies the texts, colour and icons, while the rest of the props go on to
 * `PopupSheet`. Showing, closing and pressing the button each send an event, and the two handlers
 * given by the caller then decide how the popup is left.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { track } from '@/core/analytics/analytics';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

const report = (type: 'visible' | 'cta_click' | 'close_popup') =>
  track('link_clicked', { screenName: 'HomeScreen', activity: 'shadow_ban_popup', type });

/** The car is shown to fewer guests, and why. */
export function ShadowBan({ handleActionClick, handleAckAndCloseClick, ...popup }: PopupProps) {
  // The empty list makes this one report per mount, not one per render. `void` keeps the result of
  // `track` from being returned to React as a cleanup.
  useEffect(() => void report('visible'), []);
  const { pre_heading, main_text, main_text_colour, sub_text, cta } = popup.data;
  return (
    <PopupSheet
      {...popup}
      height={250}
      onClose={() => {
        // Reported ahead of the handler, so the event doesn't depend on what leaving the popup
        // does.
        report('close_popup');
        handleAckAndCloseClick({});
      }}
    >
      {pre_heading && (
        <View style={styles.pill}>
          {pre_heading.icon ? (
            <Image source={{ uri: pre_heading.icon }} style={styles.icon} />
          ) : null}
          <Text style={[typography.captionTintedError, styles.text]}>{pre_heading.title_text}</Text>
        </View>
      )}
      <Text
        role="heading"
        style={[
          typography.title1TintedError,
          main_text_colour ? { color: main_text_colour } : undefined,
        ]}
      >
        {main_text}
      </Text>
      <Text style={typography.body2Default}>{sub_text}</Text>
      <Button
        title={cta?.title || 'Know More'}
        loading={popup.isBusy}
        onPress={() => {
          // This event goes out on every press that reaches the button, whereas `usePopupActions`
          // sends its own only when the popup is really left.
          report('cta_click');
          handleActionClick({});
        }}
        right={cta?.icon ? <Image source={{ uri: cta.icon }} style={styles.icon} /> : undefined}
        style={styles.link}
        textStyle={[typography.title2TintedPrimary, styles.linkText]}
      />
    </PopupSheet>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: theme['color-background-section-error'],
  },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1 },
  link: { alignSelf: 'flex-start', gap: 6 },
  linkText: { textDecorationLine: 'underline', textTransform: 'uppercase' },
});
