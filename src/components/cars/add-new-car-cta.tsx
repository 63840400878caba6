/*
 * Draws an invitation from the heading that its caller passes in, in one of two layouts: a single
 * row of picture and button, or a centred block with title and subtext. Both layouts share one
 * press handler, which closes the surrounding list and then navigates. Without a `cta` in the
 * heading nothing is drawn.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import type { CarListHeading } from '@/core/cars/types';
import { navigationService } from '@/navigation/routes/navigation-service';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props {
  data: CarListHeading;
  handleClose: () => void;
  /**
   * Gives the block a top margin of 14; the one-line layout ignores it.
   */
  isFullScreen: boolean;
  /** A long list leaves room for one line only. */
  withSearch: boolean;
}

/** Invites to add another car, when the server offers it. */
export function AddNewCarCTA({ data, handleClose, isFullScreen, withSearch }: Props) {
  const { title, icon, subtext, cta } = data;
  // Hides the title, picture and subtext as well, since both layouts label their button with
  // `cta.text`.
  if (!cta) return null;
  // Closes before navigating, so that the list doesn't stay open over the screen that comes.
  const addCar = () => {
    handleClose();
    navigationService.navigate('MulticarStack', { screen: 'MulticarDetails' });
  };
  // Title and subtext are dropped here to save height. `CarListNew` asks for this layout from six
  // cars on, where the banner stands above the rows instead of scrolling with them.
  if (withSearch) {
    return (
      <View style={styles.line}>
        <Image source={{ uri: icon }} style={styles.smallPicture} resizeMode="contain" />
        <Button
          title={cta.text}
          left={<Icon name="plus" size={20} />}
          onPress={addCar}
          style={styles.lineButton}
          textStyle={typography.button2Default}
        />
      </View>
    );
  }
  return (
    <View style={[styles.block, isFullScreen && styles.belowHeader]}>
      <Image source={{ uri: icon }} style={styles.picture} resizeMode="contain" />
      <Text style={[typography.h6Default, styles.centred]}>{title}</Text>
      <Text style={[typography.captionSecondary, styles.centred]}>{subtext}</Text>
      <Button
        title={cta.text}
        onPress={addCar}
        style={styles.button}
        textStyle={[typography.title1Inverse, styles.buttonText]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, paddingBottom: 8 },
  smallPicture: { width: 46, height: 46 },
  lineButton: { flexShrink: 1, gap: 8 },
  block: { alignItems: 'center', gap: 4, padding: 16 },
  belowHeader: { marginTop: 14 },
  picture: { width: 120, height: 90 },
  centred: { textAlign: 'center' },
  button: {
    width: '70%',
    justifyContent: 'center',
    marginTop: 8,
    padding: 10,
    borderRadius: 6,
    backgroundColor: theme['color-background-titlebar'],
  },
  buttonText: { textAlign: 'center', textTransform: 'uppercase' },
});
