/*
 * Turns a server code into either a dot with the word for live or a coloured ribbon with a label.
 * The type picks one of three tables, the code picks the look in it, and a code without an entry
 * gets the table's default. The ribbon's side decides where its notch and paddings go.
 */
import { Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { bookingStatusTags, listingStatusTags, paymentStatusTags } from './status-tags';

/**
 * The keys are also the values allowed for the `type` prop, so a new table here extends the prop.
 */
const tables = {
  booking: bookingStatusTags,
  listing: listingStatusTags,
  payment: paymentStatusTags,
};

interface Props {
  /** The server's code, a number or its text. */
  status?: number | string | null;
  type?: keyof typeof tables;
  /** The edge of the card that the ribbon hangs from. */
  align?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
}

export function StatusTag({ status, type = 'booking', align = 'left', style }: Props) {
  // Code 1 means live for bookings and listings, but pending for payments, which therefore go on
  // to the table. Number() lets '1' match as well.
  if (type !== 'payment' && Number(status) === 1) return <LiveMarker style={style} />;

  const table = tables[type];
  // Absent codes are caught before the conversion, since Number(null) is 0 and a listing would
  // then show as upcoming.
  const code = status === undefined || status === null ? 'default' : Number(status);
  // A booking with code 7 finds no entry and takes the default look; so does text that isn't a
  // number, as it becomes NaN.
  const { text, bgColor, color } = table[code as number] ?? table.default;
  const fromEnd = align === 'right';
  // The caller's style comes last, so a minWidth given there replaces the browser's max-content.
  return (
    <View
      style={[
        styles.ribbon,
        fromEnd ? styles.ribbonFromEnd : styles.ribbonFromStart,
        { backgroundColor: bgColor },
        browserWidth,
        style,
      ]}
    >
      <View style={[styles.label, fromEnd ? styles.labelFromEnd : styles.labelFromStart]}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[typography.captionDefault, styles.text, { color }]}
        >
          {translate('label', text)}
        </Text>
      </View>
      <View style={[styles.notch, fromEnd ? styles.notchAtStart : styles.notchAtEnd]} />
    </View>
  );
}

const LiveMarker = ({ style }: Pick<Props, 'style'>) => (
  <View style={[styles.live, style]}>
    <View style={styles.dot} />
    <Text style={typography.body2TintedPrimary}>{translate('common', 'live')}</Text>
  </View>
);

/** Phones make a long label smaller to fit; a browser can't, so there the ribbon grows. */
const browserWidth = Platform.OS === 'web' && ({ minWidth: 'max-content' } as object);

/**
 * The notch has no size of its own: its two borders of 12 make it 24 high, and the side border
 * makes it 20 deep. Row-reverse moves it to the start of a right-hand ribbon without a change in
 * the order of the children.
 */
const styles = StyleSheet.create({
  ribbon: { alignItems: 'center', gap: 4 },
  ribbonFromStart: { flexDirection: 'row', marginStart: 16 },
  ribbonFromEnd: { flexDirection: 'row-reverse' },
  label: { flexGrow: 1, flexShrink: 1, paddingVertical: 4 },
  labelFromStart: { alignItems: 'flex-start', paddingStart: 8 },
  labelFromEnd: { alignItems: 'flex-end', paddingEnd: 16 },
  text: { textTransform: 'uppercase' },
  /** A triangle in the card's white that cuts into the ribbon. */
  notch: {
    borderTopWidth: 12,
    borderBottomWidth: 12,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  notchAtEnd: { borderEndWidth: 20, borderEndColor: '#fff' },
  notchAtStart: { borderStartWidth: 20, borderStartColor: '#fff' },
  live: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: theme['color-background-primary'],
  },
});
