/*
 * Lays payouts out in a card row, one invoice item each, all of the same width. It ties both press
 * handlers to the payout here, because the item's own handlers don't receive one.
 */
import { CardRow, useCardWidth } from '@/components/card/card-row';
import type { PayoutRecord } from '@/core/payouts/types';

import { InvoiceItem } from './invoice-item';

interface Props {
  items?: PayoutRecord[];
  ownershipType?: string;
  onPress?: (payout: PayoutRecord) => void;
  onPayPress?: (payout: PayoutRecord) => void;
}

/**
 * Shared by both defaults, so an omitted handler is the same function on every render.
 */
const doNothing = () => {};

/** Payouts side by side. */
export function InvoiceItemList({
  items = [],
  ownershipType,
  onPress = doNothing,
  onPayPress = doNothing,
}: Props) {
  const width = useCardWidth(items.length, 56);
  return (
    <CardRow items={items} keyOf={({ invoice_id }, index) => String(invoice_id ?? index)}>
      {(payout) => (
        <InvoiceItem
          {...payout}
          ownershipType={ownershipType}
          onPress={() => onPress(payout)}
          onPayPress={() => onPayPress(payout)}
          style={{ width }}
        />
      )}
    </CardRow>
  );
}
