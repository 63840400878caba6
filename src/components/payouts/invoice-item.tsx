/*
 * Draws one payout as a card, with its heading, status tag and optional texts above a row that
 * holds the amount and a details button. The payout's fields arrive as props beside the handlers
 * and styles, and what is left after taking those off goes to the heading text and to `Amount`.
 * The payment status steers both halves: an earned payout gets a credited label and a selectable
 * sum, an owed one can get a pay button.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import { Card } from '@/components/card/card';
import { Icon } from '@/components/icon/icon';
import { StatusTag } from '@/components/status-tag/status-tag';
import { bundleFlavor } from '@/core/config/tenant-settings';
import { getAmountStringBasedOnLocale } from '@/core/countries/amounts';
import { selectHostCountry } from '@/core/countries/host-country';
import type { PayoutRecord } from '@/core/payouts/types';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { payoutHeading } from './payout-texts';

interface Props extends PayoutRecord {
  /** The host's programme. */
  ownershipType?: string;
  onPress: () => void;
  onPayPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * Values of `payment_status` that this card treats specially. With another value, or none,
 * `Amount` shows neither a button nor a sum.
 */
const PENDING = 1;
const OVERDUE = 2;
const EARNED = 4;

/** One payout, or one payment that the host owes. */
export function InvoiceItem({ onPress, onPayPress, style, contentStyle, ...payout }: Props) {
  // `ownershipType` isn't taken out above, so it stays in `payout` and reaches `Amount` through
  // the spread.
  const { icon_url, payment_status: status, license, title, subtitle } = payout;
  return (
    <Card style={[styles.card, style]}>
      <View style={[styles.content, contentStyle]}>
        <View style={styles.top}>
          {icon_url ? <Image source={pictures.deposit} style={styles.picture} /> : null}
          <View style={styles.fills}>
            <StatusTag type="payment" align="right" status={status} style={styles.tag} />
            <Text style={typography.title1Default}>{payoutHeading(payout)}</Text>
          </View>
        </View>
        {(status === EARNED || license) && (
          <View style={styles.status}>
            <Text style={typography.captionTintedPrimary}>
              {status === EARNED ? translate('invoice', 'credited') : ''}
            </Text>
            <Text style={typography.captionSecondary}>{license}</Text>
          </View>
        )}
        {title ? <Text style={typography.body2Default}>{title}</Text> : null}
        {subtitle ? <Text style={typography.captionSecondary}>{subtitle}</Text> : null}
      </View>
      <View style={styles.actions}>
        <Amount {...payout} onPayPress={onPayPress} />
        <Button
          title={translate('invoice', 'details')}
          right={<Icon name="chevron-right" size={20} color={theme['color-icon-primary']} />}
          onPress={onPress}
          style={styles.details}
          textStyle={typography.button1Tinted}
        />
      </View>
    </Card>
  );
}

/** The pay button of what is owed, or what has been earned. */
function Amount({
  payment_status: status,
  net_amount = 0,
  ownershipType,
  onPayPress,
}: Pick<Props, 'payment_status' | 'net_amount' | 'ownershipType' | 'onPayPress'>) {
  const country = useAppSelector(selectHostCountry);
  // The text for India comes ready-made from the caller, because the button puts a space after the
  // sign, "₹ 1500", and the earned sum doesn't. Other countries go through the locale formatter,
  // which writes 1500 as "1500EGP" for Egypt.
  const written = (amount: number, india: string) =>
    country === 'India' ? india : getAmountStringBasedOnLocale(amount, country);

  const isOwed = status === PENDING || status === OVERDUE;
  // An owed payout that misses one of these conditions falls through to the status check below and
  // shows nothing.
  if (isOwed && ownershipType === 'subscription' && bundleFlavor.tenant === 'velmora') {
    // What is owed may carry a minus, and the button names the sum to pay: -1500 becomes 1500.
    const owed = Math.abs(net_amount);
    return (
      <Button
        title={`PAY  ${written(owed, `₹ ${owed}`)}`}
        onPress={onPayPress}
        style={styles.pay}
        textStyle={typography.button1Inverse}
      />
    );
  }
  // From here on the sign is kept, so an earned -1500 reads "₹-1500" in India. A missing amount
  // counts as 0.
  if (status !== EARNED) return null;
  return (
    <Text selectable style={[typography.subheadDefault, styles.earned]}>
      {written(net_amount, `₹${net_amount}`)}
    </Text>
  );
}

/**
 * The tag's end margin of -16 cancels the content's padding of 16, so the two must change together
 * for the tag to reach the card's edge. The automatic start margin of `details` keeps that button
 * at the end even when `Amount` renders nothing.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'space-between' },
  content: { gap: 4, padding: 16, paddingBottom: 8 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 4 },
  picture: { width: 40, height: 40 },
  fills: { flex: 1, gap: 4 },
  tag: { alignSelf: 'flex-end', marginEnd: -16, minWidth: 104 },
  status: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  earned: { fontWeight: 'bold' },
  pay: {
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: theme['color-background-primary'],
  },
  details: { marginStart: 'auto', marginEnd: -8, gap: 2 },
});
