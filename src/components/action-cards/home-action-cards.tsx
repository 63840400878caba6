/*
 * Draws a titled list of cards inside one frame and passes a press on any row to the owner.
 * Without `data` it still draws the frame, empty and without a heading.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/card/card';
import type { HomeActionCard } from '@/core/home/card-types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { ActionCardItem } from './action-card-item';

/**
 * `Row` ties the handler to the rows: whoever passes cards with further fields gets the same type
 * back in `handleItemPress`, without a cast.
 */
interface Props<Row extends HomeActionCard> {
  data?: { title?: string; action_cards?: Row[] };
  handleItemPress?: (card: Row) => void;
}

/** What the host can do next, as a list. */
export const HomeActionCards = <Row extends HomeActionCard>({
  data: { title, action_cards = [] } = {},
  handleItemPress = () => {},
}: Props<Row>) => (
  <View style={styles.section}>
    {title ? (
      <Text role="heading" style={typography.subheadDefault}>
        {title}
      </Text>
    ) : null}
    <Card>
      {action_cards.map((card, index) => (
        <View key={index} style={index > 0 && styles.next}>
          <ActionCardItem data={card} handleItemPress={handleItemPress} />
        </View>
      ))}
    </Card>
  </View>
);

/**
 * The hairline sits on top of each row but the first, so three cards have two lines and none
 * touches the frame.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingHorizontal: 16 },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme['color-border'] },
});
