import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { VideoPlayer } from '@/components/video/video-player';
import { translate } from '@/translations/translate';

interface Props {
  /** The video's id; the sheet is open while there is one. */
  video?: string;
  label?: string;
  onClose: () => void;
}

/** Plays one video over the screen, from the moment it is opened. */
export function VideoSheet({ video, label = translate('own', 'video'), onClose }: Props) {
  const { height } = useWindowDimensions();
  return (
    <ActionModal
      isModalVisible={Boolean(video)}
      closeModal={onClose}
      popup_height={height}
      label={label}
      modalStyle={styles.sheet}
    >
      <View style={{ paddingTop: height / 4 }}>
        <VideoPlayer video={video} label={label} autoplay hideControls style={styles.video} />
      </View>
    </ActionModal>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 0, backgroundColor: 'black' },
  video: { width: '100%', aspectRatio: 1 / 0.5625, borderRadius: 0 },
});
