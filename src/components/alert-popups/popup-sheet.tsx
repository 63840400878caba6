/*
 * Lays a popup out on ActionModal: heading, text, the caller's children, the main button and
 * whatever stands below it. Popups spread their own props into it, from which it takes the data,
 * the visibility and the busy state, and they add what differs.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import type { PopupProps } from './types';

interface Props extends Pick<PopupProps, 'data' | 'isVisible' | 'isBusy'> {
  height: number;
  /** Of the line along the top edge, which tells the kind of message. */
  colour?: string;
  heading?: string;
  /**
   * Applied last, so it wins over the sheet's own heading style.
   */
  headingStyle?: StyleProp<TextStyle>;
  text?: string;
  /** A popup without it is left by its button. */
  onClose?: () => void;
  /**
   * When left out it is the title of the server's `cta`, or the translated 'ok' if that is missing
   * or empty.
   */
  button?: string;
  /**
   * False disables the button but still shows it, as for a survey without an answer.
   */
  isReady?: boolean;
  /**
   * Without it no main button is drawn.
   */
  onPress?: () => void;
  /** Stands below the button. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The sheet of most popups: a message, and one button to go on. */
export function PopupSheet({
  data,
  isVisible,
  isBusy,
  height,
  colour,
  heading,
  headingStyle,
  text,
  onClose,
  button = data.cta?.title || translate('common', 'ok'),
  isReady = true,
  onPress,
  foot,
  children,
}: Props) {
  // The server's `show_close_button` decides about closing: when it is off, `onClose` isn't passed
  // on even if the caller gave one. The label takes the first text that isn't empty, from the
  // heading to `main_text` to `sub_text`.
  return (
    <ActionModal
      isModalVisible={isVisible}
      popup_height={height}
      modalStyle={colour ? { borderTopWidth: 4, borderTopColor: colour } : undefined}
      title={heading}
      titleStyle={[typography.title1Default, styles.heading, headingStyle]}
      label={heading || data.main_text || data.sub_text}
      hideClose={!data.show_close_button}
      closeModal={data.show_close_button ? onClose : undefined}
    >
      <View style={styles.content}>
        {text ? <Text style={typography.body2Default}>{text}</Text> : null}
        {children}
      </View>
      <View style={styles.foot}>
        {onPress && (
          <Button
            title={button}
            onPress={onPress}
            loading={isBusy}
            disabled={!isReady}
            look="primary"
          />
        )}
        {foot}
      </View>
    </ActionModal>
  );
}

/**
 * The content takes the height that is left over, which keeps the button at the foot of a tall
 * sheet.
 */
const styles = StyleSheet.create({
  heading: { fontWeight: 'bold' },
  content: { flexGrow: 1, gap: 8, marginBottom: 20 },
  foot: { gap: 12 },
});
