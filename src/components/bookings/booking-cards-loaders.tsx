/*
 * Draws grey placeholders in the outline of the booking lists while there is nothing to show yet.
 * Both loaders are built from the same Block, Chips and Header pieces and differ in the cards
 * below the chips: one tall card, or a row of two.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';

import { Shimmer } from '@/components/base/shimmer';
import { operatorPalette } from '@/theme/palettes';

interface BlockProps {
  /**
   * Points or a percentage of the parent; height takes points only.
   */
  width: DimensionValue;
  height?: number;
  radius?: number;
  /**
   * Space over the block, for pieces that stand outside a container with a gap.
   */
  above?: number;
}

const Block = ({ width, height = 20, radius = 4, above = 0 }: BlockProps) => (
  <Shimmer otherStyles={{ width, height, borderRadius: radius, marginTop: above }} />
);

/**
 * A radius of 20 is more than half the height of 36, so the ends come out fully round.
 */
const Chips = () => (
  <View style={styles.chips}>
    <Block width={120} height={36} radius={20} />
    <Block width={120} height={36} radius={20} />
  </View>
);

const Header = () => (
  <View style={styles.ends}>
    <Block width={120} />
    <Block width={90} />
  </View>
);

/** Stands for the bookings of the newer layout. */
export const BookingCardsLoader = () => (
  <View style={styles.area}>
    <Chips />
    <View style={[styles.outline, styles.newer]}>
      <Header />
      <Block width="65%" above={20} />
      <Block width="60%" above={10} />
      <Block width="100%" height={1} above={14} />
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.row}>
          <Block width={26} height={26} radius={13} />
          <Block width="80%" height={25} />
        </View>
      ))}
    </View>
  </View>
);

/** Stands for the bookings of the older layout. */
export const OldBookingCardsLoader = () => (
  <View style={styles.area}>
    <Chips />
    <View style={styles.cards}>
      {[0, 1].map((card) => (
        <View key={card} style={[styles.outline, styles.older]}>
          <Header />
          <Block width="85%" height={24} above={14} />
          <View style={styles.car}>
            <Block width={40} height={40} radius={20} />
            <Block width={100} height={12} />
          </View>
          <Block width="100%" height={45} radius={22} />
        </View>
      ))}
    </View>
  </View>
);

/**
 * The card heights are set by hand and must hold their content. The newer card needs 275 of its
 * 290: 38 for padding and border, 105 down to the thin line, and 3 rows of 44; a fourth row would
 * not fit. Two older cards of 95% overflow their row, and area clips them: on a screen 375 wide,
 * about 21 points of the second card peek in.
 */
const styles = StyleSheet.create({
  area: { paddingHorizontal: 16, paddingVertical: 20, overflow: 'hidden' },
  chips: { flexDirection: 'row', gap: 14 },
  outline: {
    width: '95%',
    flexShrink: 0,
    paddingHorizontal: 14,
    paddingVertical: 18,
    borderWidth: 1,
    borderColor: operatorPalette.base02,
    borderRadius: 8,
  },
  newer: { height: 290, marginTop: 24 },
  older: { height: 270 },
  cards: { flexDirection: 'row', gap: 12, marginTop: 18 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 18 },
  car: { alignItems: 'flex-end', gap: 8, marginVertical: 24 },
});
