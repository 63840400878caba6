/*
 * Turns ActionModal into a narrow card that fades in, and passes the rest of its props on. Without
 * `onClose` the card has no close button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';

interface Props {
  isVisible: boolean;
  height: number;
  label?: string;
  onClose?: () => void;
  inFront?: ReactNode;
  children: ReactNode;
}

/** A sheet that floats in the middle of the screen. */
export function CentredCard({ isVisible, height, label, onClose, inFront, children }: Props) {
  // Leaves 24 on either side up to a width of 360: a screen of 390 gives a card of 342, one of 800
  // gives 360.
  const { width } = useWindowDimensions();
  return (
    <ActionModal
      isModalVisible={isVisible}
      popup_height={height}
      modalStyle={[styles.card, { width: Math.min(width - 48, 360) }]}
      animationType="fade"
      label={label}
      hideClose={!onClose}
      closeModal={onClose}
      inFront={inFront}
    >
      {children}
    </ActionModal>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', marginVertical: 'auto', padding: 0, borderRadius: 16 },
});
