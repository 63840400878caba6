/*
 * Draws one payout as a pressable card over a background picture. The outer component reads the
 * host's country from the store, turns the net amount into text once, and passes it with the
 * payout to one of two layouts chosen by `type`. The layouts hold no state: one shows the period
 * and the first word of the payment status, the other the booking number and a stamp above the
 * shortened period.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Card } from '@/components/card/card';
import { getAmountStringBasedOnLocale } from '@/core/countries/amounts';
import { selectHostCountry } from '@/core/countries/host-country';
import type { PayoutRecord } from '@/core/payouts/types';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { shortPeriod } from './payout-texts';

interface Props {
  data: PayoutRecord;
  onCardPress: (payout: PayoutRecord) => void;
  type?: 'earning' | 'home';
  cardWrapperStyle?: StyleProp<ViewStyle>;
}

/** A week's payout. */
export function IncentiveCard({ data, onCardPress, type = 'earning', cardWrapperStyle }: Props) {
  const country = useAppSelector(selectHostCountry);
  const amount = getAmountStringBasedOnLocale(data.net_amount, country);
  // Both candidates are components declared at module level, so React keeps the content mounted
  // between renders and replaces it only when `type` changes. Defining them inside the function
  // would remount them each time.
  const Content = type === 'home' ? HomeContent : EarningContent;
  return (
    <Card onPress={() => onCardPress(data)} style={[styles.card, cardWrapperStyle]}>
      <Image source={pictures.incentiveCard} style={styles.background} resizeMode="cover" />
      <View style={[styles.row, type === 'home' && styles.wraps]}>
        <Content data={data} amount={amount} />
      </View>
    </Card>
  );
}

interface ContentProps {
  data: PayoutRecord;
  amount: string;
}

function EarningContent({ data: { payout_period, payment_imps_status }, amount }: ContentProps) {
  // The status and its title may both be missing. An empty title splits into one empty string, so
  // `word` is still text and the capitalising below gives ''. A title such as "paid by bank" is
  // cut to "paid" and shown as "Paid".
  const { title = '', highlight } = payment_imps_status ?? {};
  const [word] = title.split(' ');
  return (
    <>
      <View style={styles.texts}>
        {payout_period ? (
          <Text style={[typography.captionTintedInfo, styles.period]}>{payout_period}</Text>
        ) : null}
        <Text style={[typography.h5Default, highlight ? { color: highlight } : null]}>
          {amount}
        </Text>
      </View>
      <Text style={typography.body2Default}>{word.charAt(0).toUpperCase() + word.slice(1)}</Text>
      <Image source={pictures.coinsStack} style={styles.coins} resizeMode="contain" />
    </>
  );
}

/**
 * Draws the stamp without looking at the payment status, so the caller decides which payouts get
 * this layout. A payout without a booking number is captioned as an incentive.
 */
function HomeContent({ data: { booking_id, payout_period }, amount }: ContentProps) {
  return (
    <>
      <Image source={pictures.coinsStack} style={styles.coins} resizeMode="contain" />
      <View style={styles.caption}>
        <Text style={typography.h5Default}>{amount}</Text>
        <Text style={typography.captionSecondary}>
          {booking_id
            ? `${translate('earnings', 'booking-id')}: ${booking_id}`
            : translate('earnings', 'incentives')}
        </Text>
      </View>
      <View style={styles.paid}>
        <Image source={pictures.paidStamp} style={styles.stamp} resizeMode="contain" />
        <Text style={[typography.captionSecondary, styles.shortPeriod]}>
          {shortPeriod(payout_period)}
        </Text>
      </View>
    </>
  );
}

/**
 * The background is positioned absolutely and rendered before the row, so the row is painted over
 * it, and `overflow` clips it to the card. The automatic start margin of `paid` pushes the stamp
 * to the end of its line.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  /** On a narrow screen the stamp goes below. */
  wraps: { flexWrap: 'wrap', columnGap: 8 },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  caption: { flexGrow: 1, gap: 4 },
  period: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    letterSpacing: 0,
    backgroundColor: theme['color-background-section-info'],
  },
  coins: { width: 40, height: 40 },
  paid: { alignItems: 'center', gap: 4, marginStart: 'auto' },
  shortPeriod: { fontSize: 11, letterSpacing: 0 },
  stamp: { width: 56, height: 40 },
});
