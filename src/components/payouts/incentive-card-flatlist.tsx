/*
 * Lays payouts out in a card row, one home-style card each, all of a width worked out from their
 * number. A press hands the payout itself to the caller.
 */
import { CardRow, useCardWidth } from '@/components/card/card-row';
import type { PayoutRecord } from '@/core/payouts/types';

import { IncentiveCard } from './incentive-card';

interface Props {
  items?: PayoutRecord[];
  onCardPress?: (payout: PayoutRecord) => void;
}

/** The payouts of the last weeks, side by side. */
export function IncentiveCardFlatlist({ items = [], onCardPress = () => {} }: Props) {
  const width = useCardWidth(items.length, 60);
  // This return comes after the width hook because hooks must run in the same order on every
  // render, with or without payouts.
  if (!items.length) return null;
  return (
    <CardRow items={items} keyOf={({ invoice_id }, index) => String(invoice_id ?? index)}>
      {(payout) => (
        <IncentiveCard
          data={payout}
          type="home"
          onCardPress={onCardPress}
          cardWrapperStyle={{ width }}
        />
      )}
    </CardRow>
  );
}
