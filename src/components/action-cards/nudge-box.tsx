/*
 * Draws a nudge as one pressable row, with an optional icon, its text and a chevron, in the
 * colours of its type. It keeps no state and leaves the press to its owner.
 */
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/icon/icon';
import type { CardNudge } from '@/core/home/card-types';
import { typography } from '@/theme/typography';

import { boxes } from './looks';

interface Props {
  nudge: CardNudge;
  onPress: () => void;
}

/** The coloured call to action at the foot of a card's figures. */
export function NudgeBox({ nudge: { type = 'warning', icon, text }, onPress }: Props) {
  // A nudge without a type looks like a warning. Any other type has to be a key of `boxes`, as
  // unpacking undefined would throw.
  const { border, background, text: color } = boxes[type];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.box, { borderColor: border, backgroundColor: background }]}
    >
      {icon ? <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" /> : null}
      <Text style={[typography.button2Default, styles.text, { color }]}>{text}</Text>
      <Icon name="chevron-right" size={20} color={color} />
    </TouchableOpacity>
  );
}

/**
 * The text takes the free width and so pushes the chevron to the end. A long text wraps and lets
 * the row grow beyond 44.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  icon: { width: 20, height: 20 },
  text: { flex: 1, lineHeight: 18 },
});
