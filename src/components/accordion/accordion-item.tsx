/*
 * Draws a heading to press and, while open, a body that fades in below it. The parent's isOpen
 * decides where it is given, the item's own state otherwise; a press changes that state and tells
 * the parent. The body is mounted only while open, so nested items forget which of them were open
 * when the outer one closes.
 */
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { Reveal } from '@/components/reveal/reveal';
import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  title: string;
  description?: string;
  /** Takes the place of the description; further items nest here. */
  children?: ReactNode;
  /** A picture, or its address. */
  icon?: string | ImageSourcePropType;
  /** For a list that decides itself which of its items are open. */
  isOpen?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  customStyles?: StyleProp<ViewStyle>;
  /**
   * Called at every press, on opening and closing alike; a list that passes isOpen has to change
   * it in answer.
   */
  onHeadingPress?: () => void;
}

/** A question that opens to its answer. */
export function AccordionItem({
  title,
  description,
  children,
  icon,
  isOpen,
  titleStyle,
  customStyles,
  onHeadingPress,
}: Props) {
  const [openItself, setOpen] = useState(false);
  // Only a missing isOpen falls back to the item's own state: false keeps it closed however often
  // it is pressed.
  const open = isOpen ?? openItself;
  const toggleExpand = () => {
    // Applies to the next change of layout, so it has to come before the state is set.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    setOpen(!open);
    onHeadingPress?.();
  };
  return (
    <View style={[styles.box, customStyles]}>
      <Pressable role="button" aria-expanded={open} onPress={toggleExpand} style={styles.heading}>
        {icon ? (
          <Image source={typeof icon === 'string' ? { uri: icon } : icon} style={styles.icon} />
        ) : null}
        <Text style={[typography.body2Default, styles.title, titleStyle]}>{title}</Text>
        <Image
          source={pictures.chevronUpPrimary}
          style={[styles.chevron, !open && styles.chevronClosed]}
        />
      </Pressable>
      {open && (
        <Reveal shown entrance="fade" style={styles.body}>
          {children ?? <Text style={[typography.body2Secondary, reading()]}>{description}</Text>}
        </Reveal>
      )}
    </View>
  );
}

/**
 * A function, so that the direction is read at each drawing and not once when the module loads.
 */
const reading = (): TextStyle => ({
  writingDirection: layoutDirection.isRightToLeft() ? 'rtl' : 'ltr',
});

/**
 * The chevron's picture points up, which suits an open item; a closed one turns it by 180 degrees
 * to point down.
 */
const styles = StyleSheet.create({
  box: {
    marginVertical: 4,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: theme['color-background-white'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: { width: 24, height: 24, marginEnd: 12 },
  title: { flex: 1 },
  chevron: { width: 24, height: 24, marginStart: 3 },
  chevronClosed: { transform: [{ rotate: '180deg' }] },
  body: { marginTop: 16, backgroundColor: theme['color-background-white'] },
});
