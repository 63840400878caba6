import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { Sheet } from '@/components/sheet/sheet';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Options {
  isModalVisible: boolean;
  /** Runs when the host dismisses the sheet; hide it there. */
  closeModal?: () => void;
  popup_height?: number;
  /** Over the sheet's own style: a coloured top border tells the kind of message. */
  modalStyle?: StyleProp<ViewStyle>;
  hideClose?: boolean;
  /** The close control runs `onCustomClose`, in the place of `closeModal`. */
  customClose?: boolean;
  onCustomClose?: () => void;
  closeStyle?: StyleProp<ViewStyle>;
  animationType?: 'fade';
  /** A heading beside the close control; it also names the sheet to a screen reader. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Names a sheet without a `title` to a screen reader. */
  label?: string;
  /** False for a content with a list or other scrolling part of its own. */
  scrolls?: boolean;
  /** Lies over the sheet and all around it: what celebrates. */
  inFront?: ReactNode;
  children?: ReactNode;
}

/** Every sheet has a name. */
type Props = Options & ({ title: string | undefined } | { label: string | undefined });

/** The sheet for confirmations, alerts and pickers, over the screen that draws it. */
export function ActionModal({
  isModalVisible,
  closeModal,
  popup_height,
  modalStyle,
  hideClose = false,
  customClose = false,
  onCustomClose,
  closeStyle,
  animationType,
  title,
  titleStyle,
  label = title,
  scrolls,
  inFront,
  children,
}: Props) {
  const { padding = 20, ...box } = StyleSheet.flatten(modalStyle) ?? {};
  const onClose = customClose ? onCustomClose : closeModal;
  const close = !hideClose && onClose && (
    <IconButton
      icon="close"
      label={translate('common', 'close')}
      onPress={() => onClose()}
      style={closeStyle}
    />
  );
  return (
    <Sheet
      visible={isModalVisible}
      onDismiss={closeModal}
      entrance={animationType ?? 'rise'}
      height={popup_height}
      scrolls={scrolls}
      inFront={inFront}
      label={label}
      style={box}
      padding={Number(padding)}
      header={
        (title || close) && (
          // over a picture or a video that fills the sheet the control floats
          <View style={padding === 0 ? styles.floating : styles.header}>
            {title ? (
              <Text role="heading" style={[typography.h6Default, titleStyle, styles.title]}>
                {title}
              </Text>
            ) : null}
            {close}
          </View>
        )
      }
    >
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingTop: 12,
    paddingStart: 20,
    paddingEnd: 8,
  },
  title: { flex: 1, paddingVertical: 8 },
  floating: {
    position: 'absolute',
    top: 8,
    end: 8,
    zIndex: 1,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, .85)',
  },
});
