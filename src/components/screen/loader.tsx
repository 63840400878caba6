import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { Reveal } from '@/components/reveal/reveal';
import { theme } from '@/theme/theme';

interface Props {
  loading?: boolean;
  loaderStyle?: StyleProp<ViewStyle>;
}

/** Covers its parent while it loads, and takes the presses that are meant for it. */
export const Loader = ({ loading = false, loaderStyle }: Props) =>
  loading ? (
    <View style={[styles.cover, loaderStyle]}>
      <Reveal shown entrance="fade" delay={150} style={styles.wheel}>
        <Wheel size="large" />
      </Reveal>
    </View>
  ) : null;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, .7)',
  },
  // readable on every colour that a screen gives the cover
  wheel: {
    padding: 16,
    borderRadius: 12,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 4px 16px rgba(0, 0, 0, .12)',
  },
});
