/*
 * Draws the row at the bottom of a booking card: a chat button with its unread count, and a
 * checklist button. The booking's own data decides which of them appear, and each press hands the
 * booking back through a callback. Nothing is kept here, so the count changes only when new data
 * comes in.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import type { BookingRecord } from '@/core/bookings/types';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** What a card's buttons do; its screen decides. */
export interface BookingCardCallbacks {
  onCardPress: (booking: BookingRecord) => void;
  onCtaPress: (booking: BookingRecord) => void;
  /**
   * `channelUrl` is never empty here, as the button is drawn only when there is one.
   */
  onChatPress: (channelUrl: string, booking: BookingRecord) => void;
}

interface Props extends Pick<BookingCardCallbacks, 'onCtaPress' | 'onChatPress'> {
  data: BookingRecord;
}

/** The guest's chat, and the checklist that waits for the host. */
export function BookingButtons({ data, onCtaPress, onChatPress }: Props) {
  const { chat_config: chat, action_card, checklist_btn_label } = data;
  // Without this an empty row would still take up its top margin and the card's gap.
  if (!chat && !action_card) return null;
  // A chat without `channel_url` draws no button, but its slot stays, so the checklist keeps its
  // half of the row. The count falls back to 0, which hides the badge.
  const { channel_url, label, unread_count = 0 } = chat ?? {};
  return (
    <View style={styles.row}>
      {chat && (
        <View style={styles.slot}>
          {channel_url ? (
            <Button
              title={label}
              left={<Image source={pictures.chat} style={styles.icon} />}
              onPress={() => onChatPress(channel_url, data)}
              style={[styles.button, styles.chat]}
              textStyle={[typography.button2Default, styles.label]}
            />
          ) : null}
          {channel_url && unread_count > 0 ? (
            <LinearGradient
              colors={[palette.error08, palette.error06]}
              {...acrossTheButton}
              style={styles.badge}
            >
              <Text style={[typography.captionInverse, styles.count]}>{unread_count}</Text>
            </LinearGradient>
          ) : null}
        </View>
      )}
      {action_card && (
        <LinearGradient
          colors={[theme['color-background-button-hover'], theme['color-background-primary']]}
          {...acrossTheButton}
          style={[styles.slot, styles.checklist]}
        >
          <Button
            title={checklist_btn_label}
            left={<Image source={pictures.checklistWhite} style={styles.icon} />}
            onPress={() => onCtaPress(data)}
            style={styles.button}
            textStyle={[typography.button2Inverse, styles.label]}
          />
        </LinearGradient>
      )}
    </View>
  );
}

/**
 * Runs the gradients level from the left edge to the right one.
 */
const acrossTheButton = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/**
 * Two slots of 47% leave 6% for the gap of 12: in a row 300 wide they take 141 each, 294 with the
 * gap. Below 200 the gap no longer fits and the slots shrink. A badge with one digit is a circle
 * of 18, and `minWidth` lets it widen for more.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12, marginTop: 'auto' },
  slot: { flexBasis: '47%', flexShrink: 1 },
  button: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 22,
  },
  chat: { borderWidth: 1, borderColor: theme['color-border-primary'] },
  checklist: { borderRadius: 22, overflow: 'hidden' },
  icon: { width: 20, height: 20 },
  label: { lineHeight: 18 },
  badge: {
    position: 'absolute',
    top: -6,
    end: 4,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
  count: { fontSize: 11, letterSpacing: 0, fontWeight: 'bold' },
});
