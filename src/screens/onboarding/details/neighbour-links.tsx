/*
 * Draws the row with the buttons to the page before and the page after. The handlers decide
 * everything: where one is missing, its button is disabled, half faded and set in the inactive
 * type. It keeps its place in the row, so the other button doesn't move.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import { layoutDirection } from '@/platform/layout-direction';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/** The picture's chevron points to the right. */
const Chevron = ({ back = false }) => (
  <Image
    source={pictures.chevronCircle}
    style={[styles.chevron, back !== layoutDirection.isRightToLeft() && styles.turned]}
  />
);

interface Props {
  /** Absent on the first and the last page. */
  previous?: () => void;
  next?: () => void;
}

export const NeighbourLinks = ({ previous, next }: Props) => (
  <View style={styles.row}>
    <Button
      title={translate('onboarding', 'previous')}
      left={<Chevron back />}
      disabled={!previous}
      onPress={previous}
      style={[styles.link, !previous && styles.off]}
      textStyle={[previous ? typography.button1Default : typography.button1Inactive, styles.label]}
    />
    <Button
      title={translate('onboarding', 'next')}
      right={<Chevron />}
      disabled={!next}
      onPress={next}
      style={[styles.link, !next && styles.off]}
      textStyle={[next ? typography.button1Default : typography.button1Inactive, styles.label]}
    />
  </View>
);

/**
 * The mirrored chevron is for the case where just one of "back" and "right to left" holds. Back in
 * a left-to-right layout gives true !== false, so it's turned; back in a right-to-left one gives
 * true !== true, so it stays as drawn.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { columnGap: 8 },
  off: { opacity: 0.5 },
  label: { textTransform: 'uppercase' },
  chevron: { width: 32, height: 32 },
  turned: { transform: [{ scaleX: -1 }] },
});
