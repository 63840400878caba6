/*
 * Draws shimmering outlines for three home sections while their content is awaited. Each loader is
 * a fixed arrangement of two shapes, a bar and a dot, and takes no props. Rows may be wider than
 * the window: they are clipped at the edge, which makes them look like the scrolling rows they
 * stand in for.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/base/shimmer';
import { operatorPalette } from '@/theme/palettes';

interface BarProps {
  width: DimensionValue;
  height: number;
}

const Bar = ({ width, height }: BarProps) => (
  <Shimmer otherStyles={{ width, height, borderRadius: 4 }} />
);
/**
 * Half the size as radius makes a circle: a dot of 28 gets a radius of 14.
 */
const Dot = ({ size }: { size: number }) => (
  <Shimmer otherStyles={{ width: size, height: size, borderRadius: size / 2 }} />
);
/**
 * Serves as something to map over and as the source of keys, so its values must stay distinct. The
 * tools add a 3 to get a fourth tile.
 */
const three = [0, 1, 2];

/**
 * The empty second outline suggests the next card. Neither outline shrinks, so in a row 390 wide
 * the first takes 95% of the 358 between the paddings, about 340, and after the gap of 12 only
 * some 22 of the second's 100 remain visible.
 */
export const HomeActionCardsLoaders = () => (
  <View style={[styles.row, styles.actionCards]}>
    <View style={[styles.outline, styles.wide]}>
      <Bar width="60%" height={20} />
      <Bar width="80%" height={10} />
      <Bar width="30%" height={10} />
      {three.map((line) => (
        <View key={line} style={styles.line}>
          <Dot size={15} />
          <Bar width="40%" height={15} />
        </View>
      ))}
      <View style={styles.atBottom}>
        <Bar width="40%" height={35} />
      </View>
    </View>
    <View style={[styles.outline, styles.edge]} />
  </View>
);

/**
 * Four tiles of 85, three gaps of 4 and the padding of 16 on both sides need 384; in a narrower
 * window the last tile is clipped.
 */
export const ToolsGroupLoader = () => (
  <View style={[styles.row, styles.tools]}>
    {[...three, 3].map((tile) => (
      <View key={tile} style={styles.tile}>
        <Dot size={28} />
        <Bar width="75%" height={8} />
        <Bar width="50%" height={8} />
      </View>
    ))}
  </View>
);

/**
 * The three posters need 3 * 160 plus two gaps of 12 and 32 of padding, 536 in all, so on a phone
 * the last is cut off.
 */
export const ForYouCardsLoader = () => (
  <View style={styles.forYou}>
    <Bar width={80} height={14} />
    <View style={styles.cards}>
      {three.map((card) => (
        <View key={card} style={[styles.outline, styles.poster]}>
          <View style={styles.tag}>
            <Bar width={50} height={14} />
          </View>
          <View style={styles.atBottom}>
            <Bar width="55%" height={14} />
            <Bar width="75%" height={14} />
            <Bar width="35%" height={14} />
            <View style={styles.line}>
              <Bar width={50} height={10} />
              <Dot size={16} />
            </View>
          </View>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, overflow: 'hidden' },
  outline: {
    flexShrink: 0,
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: operatorPalette.base02,
    borderRadius: 8,
  },
  // takes the room of the cards that it stands in for, where that is known
  actionCards: { height: 320, flexGrow: 1, flexShrink: 1, paddingTop: 4, paddingBottom: 16 },
  wide: { width: '95%' },
  edge: { width: 100 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  atBottom: { flexGrow: 1, justifyContent: 'flex-end', gap: 8 },
  tools: { gap: 4 },
  tile: {
    width: 85,
    height: 95,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  forYou: { alignItems: 'center', gap: 16, overflow: 'hidden' },
  cards: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  poster: { width: 160, height: 200, padding: 12 },
  tag: { alignItems: 'flex-end' },
});
