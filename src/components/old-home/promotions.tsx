/*
 * Draws one offer as a card: a picture when there is an address for it, then rows that pair a
 * label with its value, then a button along the bottom. Everything shown comes from the props and
 * the card keeps no state; a press goes straight to the caller's callback. Without blocks the
 * padded area between picture and button stays, just empty.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Card } from '@/components/card/card';
import type { HomePromotion } from '@/core/home/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

interface Props extends HomePromotion {
  onPromotionPress: () => void;
}

/** An offer of the older dashboard. */
export const Promotions = ({ icon_url, blocks, action_text, onPromotionPress }: Props) => (
  <Card style={styles.card}>
    {icon_url ? (
      <Image source={{ uri: icon_url }} style={styles.picture} resizeMode="contain" />
    ) : null}
    <View style={styles.blocks}>
      {blocks.map(({ label, value }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[typography.body2Secondary, styles.label]}>{label}</Text>
          <Text style={typography.title1Default}>{value}</Text>
        </View>
      ))}
    </View>
    <Button
      title={action_text}
      onPress={onPromotionPress}
      style={styles.button}
      textStyle={[typography.title1TintedInfo, styles.action]}
    />
  </Card>
);

/**
 * The label may shrink and the value may not, so a long label wraps instead of pushing the value
 * out.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, overflow: 'hidden' },
  picture: { width: '100%', height: 200 },
  blocks: { gap: 8, padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1 },
  button: {
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
  },
  action: { fontWeight: 'bold' },
});
