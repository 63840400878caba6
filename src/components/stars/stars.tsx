/*
 * Lays two rows of five icons on each other, the lower in the inactive colour and the upper in the
 * warning colour, clipped to the rating's share of the width.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icon/icon';
import { palette } from '@/theme/palettes';
import { theme } from '@/theme/theme';

interface Props {
  /** From 0 to 5, with its fraction. */
  rating: number;
  size?: number;
}

const places = [1, 2, 3, 4, 5];

/** Five stars, filled as far as the rating reaches. The number stands beside them. */
export function Stars({ rating, size = 16 }: Props) {
  const row = (color: string) =>
    places.map((place) => <Icon key={place} name="star" size={size} color={color} />);
  // Held to 0 to 5, then rounded to tenths: 4.26 gives 4.3, so at size 16 the upper row is 68.8
  // wide.
  const filled = Math.round(Math.min(5, Math.max(0, rating)) * 10) / 10;
  return (
    <View aria-hidden style={[styles.row, { width: size * 5 }]}>
      {row(theme['color-background-inactive'])}
      <View style={[styles.row, styles.filled, { width: size * filled }]}>
        {row(palette.warning04)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filled: { position: 'absolute', start: 0, top: 0, overflow: 'hidden' },
});
