import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

const GAP = 12;
const COLUMN = 560;

/** A card's width as a part of the screen's, whose column is limited on a large window. */
export const useCardWidth = (part: number) => Math.min(useWindowDimensions().width, COLUMN) * part;

interface Props {
  onScroll?: () => void;
  children: ReactNode;
}

/** Cards side by side, of which a swipe brings the next one. */
export const CardRow = ({ onScroll, children }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    onScroll={onScroll}
    scrollEventThrottle={300}
    contentContainerStyle={styles.cards}
  >
    {Children.toArray(children)}
  </ScrollView>
);

const styles = StyleSheet.create({
  cards: { columnGap: GAP, paddingHorizontal: 16 },
});
