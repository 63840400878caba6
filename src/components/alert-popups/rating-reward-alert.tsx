/*
 * Shows a thumbs-up with the server's words on a CentredCard until the celebration is over.
 * `useCelebration` tells when that is and gets the handler that moves the queue on.
 */
import { StyleSheet, Text, View } from 'react-native';

import { picture } from '@/components/pictures/picture';
import { typography } from '@/theme/typography';

import { CentredCard } from './centred-card';
import type { PopupProps } from './types';
import { useCelebration } from './use-celebration';

/**
 * Made once for the module; a component created during render would be a new type each time and
 * mount again.
 */
const ThumbsUp = picture('thumbsUp', 96);

/** A guest's praise, which goes by itself. */
export function RatingRewardAlert({ data, isVisible, handleActionClick }: PopupProps) {
  // `end` isn't taken and the card gets no `onClose`, so the host has no close button here.
  // `isVisible` can hide the card before `isOn` does.
  const { isOn } = useCelebration(data, handleActionClick);
  return (
    <CentredCard isVisible={isVisible && isOn} height={320} label={data.main_text}>
      <View style={styles.content}>
        <ThumbsUp />
        <Text role="heading" style={[typography.h6Default, styles.text]}>
          {data.main_text}
        </Text>
        <Text style={[typography.body2Default, styles.text]}>{data.sub_text}</Text>
      </View>
    </CentredCard>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
  },
  text: { textAlign: 'center' },
});
