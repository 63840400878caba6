import { type ReactNode, useContext } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { Busy } from '@/components/screen/busy';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { buttonStyles } from './button-styles';
import { Wheel } from './wheel';

/** The app's buttons. An inactive label only changes its colour, so that it never jumps. */
const looks = {
  primary: { box: buttonStyles.primaryBtn, text: buttonStyles.primaryBtnText },
  secondary: { box: buttonStyles.secondaryBtn, text: buttonStyles.secondaryBtnText },
  default: { box: buttonStyles.defaultBtn, text: buttonStyles.defaultBtnText },
  inactive: {
    box: buttonStyles.inactiveBtn,
    text: { ...buttonStyles.primaryBtnText, color: theme['color-text-inactive'] },
  },
  /** Another way on beside the main one: its words alone, with room for a thumb. */
  link: {
    box: { alignSelf: 'flex-start', minWidth: 44 },
    text: typography.button2TintedPrimary,
  },
} as const;

const lookOf = (look: keyof typeof looks, disabled: boolean | undefined) =>
  disabled && look !== 'link' ? looks.inactive : looks[look];

export interface ButtonProps extends Omit<TouchableOpacityProps, 'style' | 'children'> {
  /** The label; it takes the place of `children`. */
  title?: string;
  children?: ReactNode;
  /** Drawn before and after the label. */
  left?: ReactNode;
  right?: ReactNode;
  /** One of the app's buttons: full-width ones, which turn inactive when disabled, or a link. */
  look?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** "native" ripples on Android; every other value fades while pressed, as other platforms do. */
  type?: 'native' | 'opacity' | 'na';
  pressColor?: string;
  borderless?: boolean;
  delayPressIn?: number;
  numberOfLines?: number;
  /** What the press began isn't finished: the button turns a wheel and takes no presses. */
  loading?: boolean;
  /** Takes presses while its screen sends something: for going back and leaving. */
  leaves?: boolean;
}

export function Button({
  title,
  children,
  left,
  right,
  look,
  style,
  textStyle,
  type = 'native',
  pressColor = 'rgba(0, 0, 0, .32)',
  borderless = false,
  delayPressIn = 0,
  numberOfLines,
  loading = false,
  leaves = false,
  disabled,
  ...touchable
}: ButtonProps) {
  const ripples = type === 'native' && Platform.OS === 'android';
  const { box, text } = (look && lookOf(look, disabled)) ?? {};

  const label = title ? (
    <Text
      style={[text, textStyle, styles.label]}
      numberOfLines={ripples ? 1 : numberOfLines}
      adjustsFontSizeToFit={ripples}
    >
      {title}
    </Text>
  ) : (
    children
  );
  const content = (
    <>
      {left}
      {label}
      {right}
    </>
  );
  const shown = loading ? (
    <>
      {/* the label keeps its place, so that nothing around the button moves */}
      <View style={[styles.row, styles.hidden]}>{content}</View>
      <View aria-hidden style={styles.wheel}>
        <Wheel
          color={StyleSheet.flatten([text, textStyle])?.color ?? theme['color-icon-default']}
        />
      </View>
    </>
  ) : (
    content
  );

  const screenIsBusy = useContext(Busy) && !leaves;
  const inactive = Boolean(disabled || loading || screenIsBusy);
  const shared = {
    accessibilityRole: 'button' as const,
    'aria-busy': loading || undefined,
    ...touchable,
    disabled: inactive,
    style: [styles.row, styles.target, box, style],
  };
  return ripples ? (
    <Pressable
      {...shared}
      pointerEvents="box-only"
      unstable_pressDelay={delayPressIn}
      android_ripple={{ color: pressColor, borderless, foreground: true }}
    >
      {shown}
    </Pressable>
  ) : (
    <TouchableOpacity activeOpacity={0.6} {...shared}>
      {shown}
    </TouchableOpacity>
  );
}

/** The location screens' name for it on iOS. */
export const SharedButton = (props: ButtonProps) => <Button {...props} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  target: { minHeight: 44 },
  label: { fontFamily: fonts.regular.fontFamily, flexShrink: 1 },
  hidden: { opacity: 0, flexShrink: 1 },
  wheel: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
