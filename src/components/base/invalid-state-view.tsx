/*
 * Lays out a picture, a heading, a message and up to two buttons in a column, for screens that are
 * empty or have failed. The parts stand in the middle when they are lower than the view and scroll
 * when they are higher. Both buttons go through `Action`, so they look alike and follow the same
 * rule for being left out.
 */
import type { ComponentType } from 'react';
import { type ImageStyle, ScrollView, type StyleProp, StyleSheet, Text } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Button } from './button';
import { buttonStyles } from './button-styles';

interface Props {
  /** The picture, drawn with the style that it is given. */
  Image?: ComponentType<{ style?: StyleProp<ImageStyle> }>;
  /**
   * Left out when empty, with its margins.
   */
  title?: string;
  /**
   * Its text element is drawn even without a message and keeps its vertical margins of 8.
   */
  message?: string;
  /**
   * Decides whether the button is there: a handler without a title shows nothing.
   */
  btnTitle?: string;
  onBtnPress?: () => void;
  /**
   * Stands between the two buttons, and doesn't depend on either.
   */
  secondMessage?: string;
  secondBtnTitle?: string;
  onSecondBtnPress?: () => void;
}

/** Fills its parent when there is nothing to show, or when it couldn't be had. */
export function InvalidStateView({
  Image,
  title,
  message,
  btnTitle,
  onBtnPress,
  secondMessage,
  secondBtnTitle,
  onSecondBtnPress,
}: Props) {
  return (
    <ScrollView style={styles.view} contentContainerStyle={styles.content}>
      {Image && <Image style={styles.picture} />}
      {title ? (
        <Text role="heading" style={[typography.title1Default, styles.title]}>
          {title}
        </Text>
      ) : null}
      <Text style={[typography.body2Secondary, styles.message]}>{message}</Text>
      <Action title={btnTitle} onPress={onBtnPress} />
      {secondMessage ? (
        <Text style={[typography.body2Secondary, styles.message]}>{secondMessage}</Text>
      ) : null}
      <Action title={secondBtnTitle} onPress={onSecondBtnPress} />
    </ScrollView>
  );
}

/**
 * Passes no `look` to `Button`, so the box and label colours come from the styles below. They
 * therefore stay the same when the button is inactive, for instance while the screen is busy.
 */
const Action = ({ title, onPress }: { title?: string; onPress?: () => void }) =>
  title ? (
    <Button title={title} onPress={onPress} style={styles.button} textStyle={styles.label} />
  ) : null;

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: theme['color-background-white'] },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  /** It takes the room that is left: in a low sheet the texts and buttons come first. */
  picture: {
    flexGrow: 1,
    flexBasis: 0,
    maxWidth: 240,
    maxHeight: 228,
    resizeMode: 'contain',
    marginBottom: 16,
  },
  title: { maxWidth: 280, textAlign: 'center', fontWeight: 'bold', color: '#000000' },
  message: { maxWidth: 280, textAlign: 'center', marginVertical: 8 },
  button: {
    ...buttonStyles.elevation,
    marginTop: 32,
    paddingVertical: 12,
    paddingHorizontal: 32,
    backgroundColor: theme['color-background-primary'],
    borderRadius: 4,
  },
  label: {
    fontSize: 16,
    fontWeight: 'bold',
    textTransform: 'uppercase',
    textAlign: 'center',
    color: theme['color-text-inverse'],
  },
});
