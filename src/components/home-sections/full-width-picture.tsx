/*
 * Shows one remote picture in a modal sheet, as wide as the sheet and in its own proportions. The
 * size is asked for whenever the address changes; until it is known, or if it can't be read, a
 * usual ratio holds the room. Pressing the picture and closing the sheet are left to the caller.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

interface Props {
  address?: string;
  isVisible: boolean;
  onClose: () => void;
  /** The picture is pressed, wherever. */
  onPress: () => void;
}

const USUAL_RATIO = 2 / 3;

/** A picture across the whole width, as high as it is. */
export function FullWidthPicture({ address, isVisible, onClose, onPress }: Props) {
  const { height } = useWindowDimensions();
  const [measured, setMeasured] = useState<{ address: string; ratio: number }>();
  useEffect(() => {
    if (!address) return;
    // A height of zero is ignored, since dividing by it would give no usable ratio.
    Image.getSize(
      address,
      (width, high) => high && setMeasured({ address, ratio: width / high }),
      () => {}, // one that can't be read keeps the usual ratio
    );
  }, [address]);
  // The address is kept with the ratio so that one picture's proportions are never applied to
  // another. A picture of 1200 by 800 gets 1.5 once measured.
  const aspectRatio = measured?.address === address ? measured?.ratio : USUAL_RATIO;
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={onClose}
      popup_height={height}
      label={translate('own', 'offer')}
      modalStyle={styles.sheet}
    >
      <Pressable role="button" aria-label={translate('own', 'offer')} onPress={onPress}>
        <Image source={{ uri: address }} style={[styles.picture, { aspectRatio }]} />
      </Pressable>
    </ActionModal>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0 },
  picture: { width: '100%', backgroundColor: theme['color-background-section'] },
});
