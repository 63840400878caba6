import { Modal, Platform, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { OverlayProps } from './types';

/**
 * Covers the whole window, headers and tab bars included, while its content stays where it stands
 * in the React tree. iOS shows one Modal at a time, so a sheet that follows another would be lost
 * there; its window overlays have no such limit.
 */
export function Overlay({ active, onBack, label, children }: OverlayProps) {
  const content = (
    <View
      style={{ flex: 1 }}
      pointerEvents={active ? 'box-none' : 'none'}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      aria-label={label}
    >
      {children}
    </View>
  );
  if (Platform.OS === 'ios') return <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={onBack}
    >
      {content}
    </Modal>
  );
}
