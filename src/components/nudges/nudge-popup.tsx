import { StyleSheet, Text, View } from 'react-native';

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
  onPress: () => void;
  onClose: () => void;
}

export function NudgePopup({ popup, isVisible, onPress, onClose }: Props) {
  const { type, title, text, cta } = popup;
  const colour = type && theme[colours[type]];
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={onClose}
      popup_height={300}
      modalStyle={[styles.sheet, { borderTopColor: colour }]}
      label={title}
    >
      <View style={styles.content}>
        <Text
          role="heading"
          style={[typography.h6Default, styles.title, colour && { color: colour }]}
        >
          {title}
        </Text>
        <Text style={typography.body1Secondary}>{text}</Text>
      </View>
      {cta && (
        <Button
          title={cta.text || translate('common', 'ok')}
          onPress={onPress}
          look="primary"
          style={styles.button}
        />
      )}
    </ActionModal>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0, borderTopWidth: 6 },
  content: { flexGrow: 1, gap: 8, padding: 20 },
  /** Beside the sheet's close control. */
  title: { marginEnd: 36 },
  button: { width: 'auto', margin: 20, marginTop: 0 },
});
