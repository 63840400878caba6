/*
 * Shows one nudge in a modal, with an accent colour chosen by its type. It keeps no state: a press
 * or a close only calls back, and the popup stays until the caller changes `isVisible`.
 */
import { StyleSheet, Text } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import type { NudgePopup as Popup } from '@/core/home/card-types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

const colours = {
  celebratory_popup: 'color-background-primary',
  warning_popup: 'color-background-warning',
  critical_popup: 'color-background-error',
  info_popup: 'color-background-info',
} as const;

interface Props {
  popup: Popup;
  isVisible: boolean;
  /**
   * Reached only through the button, which is drawn only if the nudge has a `cta`. Without one,
   * closing is the only way out.
   */
  onPress: () => void;
  onClose: () => void;
}

export function NudgePopup({ popup, isVisible, onPress, onClose }: Props) {
  const { type, title, text, cta } = popup;
  // Undefined for a popup without a type: the title then keeps its usual style, and the top border
  // its width but no colour of its own.
  const colour = type && theme[colours[type]];
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={onClose}
      popup_height={300}
      modalStyle={{ borderTopWidth: 6, borderTopColor: colour }}
      title={title}
      titleStyle={colour && { color: colour }}
    >
      <Text style={[typography.body1Secondary, styles.text]}>{text}</Text>
      {cta && (
        <Button title={cta.text || translate('common', 'ok')} onPress={onPress} look="primary" />
      )}
    </ActionModal>
  );
}

const styles = StyleSheet.create({ text: { flexGrow: 1, paddingBottom: 20 } });
