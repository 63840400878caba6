import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';

interface Props {
  address: string;
  /** The card's colour, out of which the picture rises, so that the texts beside it stay readable. */
  background: string;
}

const [start, end] = layoutDirection.isRightToLeft() ? [1, 0] : [0, 1];

/** A picture behind a card's content, on the side where reading ends. */
export const CardPicture = ({ address, background }: Props) => (
  <View style={styles.place}>
    <Image source={{ uri: address }} style={styles.picture} resizeMode="cover" />
    {/^#[\da-f]{6}$/i.test(background) && (
      <LinearGradient
        colors={[background, `${background}CC`, `${background}00`]}
        start={{ x: start, y: 0 }}
        end={{ x: end, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: 0, end: 0, width: '60%', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%', opacity: 0.8 },
});
