/*
 * Draws a card as one pressable row: its icon, the title and text where it has them, and an action
 * icon at the end. Whether that last icon is mirrored is settled once, as the module loads, so it
 * changes only when the app starts anew.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { HomeActionCard } from '@/core/home/card-types';
import { layoutDirection } from '@/platform/layout-direction';
import { typography } from '@/theme/typography';

/**
 * The type parameter keeps the caller's own kind of card, so the handler gets the whole card back,
 * with the fields that this row does not draw.
 */
interface Props<Card extends HomeActionCard> {
  data: Card;
  handleItemPress: (card: Card) => void;
}

/** One thing for the host to do next. */
export function ActionCardItem<Card extends HomeActionCard>({
  data,
  handleItemPress,
}: Props<Card>) {
  const { icon, title, text, action_icon } = data;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => handleItemPress(data)}
      style={styles.row}
    >
      <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
      <View style={styles.texts}>
        {title ? <Text style={typography.title1Default}>{title}</Text> : null}
        {text ? <Text style={typography.body2Secondary}>{text}</Text> : null}
      </View>
      <Image
        source={{ uri: action_icon }}
        style={[styles.actionIcon, mirrored]}
        resizeMode="contain"
      />
    </TouchableOpacity>
  );
}

/** As a rule an arrow, drawn for reading from left to right. */
const mirrored = layoutDirection.isRightToLeft() && { transform: [{ scaleX: -1 }] };

/**
 * The texts take the width between the two icons, and the minimum height holds for a card without
 * title or text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 2 },
  actionIcon: { width: 24, height: 24 },
});
