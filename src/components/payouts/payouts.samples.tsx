/*
 * Renders payout cards and invoice items as samples, fed with sandbox payouts that are read as a
 * list of records. The data is prepared once when the module loads, and each sample is a function
 * that renders part of it.
 */
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { list } from '@/core/api/read';
import { payoutRecord, type PayoutRecord } from '@/core/payouts/types';

import { payouts } from '../../../sandbox/worlds/home/old-layout';

import { IncentiveCard } from './incentive-card';
import { IncentiveCardFlatlist } from './incentive-card-flatlist';
import { InvoiceItemList } from './invoice-item-list';

const items = fromSandbox(list(payoutRecord), payouts(sandboxHosts['two cars']));
/**
 * Relies on the sandbox's order: the first payout stands for a week, the second for a booking.
 */
const [week, trip] = items;
/**
 * Status 2 is one of the two owed ones, and a pay button drops the minus of -1500. The long
 * subtitle shows how the card copes with wrapping text.
 */
const owed: PayoutRecord = { ...week, payment_status: 2, net_amount: -1500, subtitle: longText };

const invoices = (shown: PayoutRecord[]) => () => (
  <View style={{ marginHorizontal: -16 }}>
    <InvoiceItemList items={shown} ownershipType="subscription" />
  </View>
);

export const payoutSamples: Samples = {
  'InvoiceItem: earned': invoices([week]),
  'InvoiceItem: of one booking, and owed': invoices([trip, owed]),
  'InvoiceItem: owed': invoices([owed]),
  IncentiveCard: () => (
    <View style={{ gap: 16 }}>
      <IncentiveCard data={week} onCardPress={() => {}} />
      <IncentiveCard data={trip} onCardPress={() => {}} />
    </View>
  ),
  IncentiveCardFlatlist: () => (
    <View style={{ marginHorizontal: -16 }}>
      <IncentiveCardFlatlist items={items} />
      <IncentiveCardFlatlist items={[trip]} />
    </View>
  ),
};
