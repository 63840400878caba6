/*
 * Explains the amount in a sheet placed right next to it. The caller passes the measured position
 * as the anchor, which both opens the sheet and decides where it goes; closing is left to the
 * caller, who has to clear the anchor in onClose.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { Sheet } from '@/components/sheet/sheet';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

const CarPrice = picture('earningsTooltip');
const Close = picture('tooltipClose');

/** Where the amount stands in the window. */
export interface Anchor {
  top: number;
  bottom: number;
}

interface Props {
  /** Without one it is closed. */
  anchor: Anchor | undefined;
  text?: string;
  onClose: () => void;
}

/** Says what the amount is, below it or, at the foot of the window, above. */
export function EarningsTooltip({ anchor, text, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  // Keeps at least 16 free on both sides and the box at most 400 wide. A window of 360 gives 16,
  // one of 1000 gives 300.
  const side = Math.max(16, (width - 400) / 2);
  // In a window 800 high the limit is 560: an amount ending at 232 has the box below it, one
  // ending at 620 has it above.
  const hangs = anchor && anchor.bottom < height * 0.7;
  // A bottom offset counts from the window's foot, so an amount whose top is at 600 of 800 gives
  // 200. The fallback of 0 matters only while there is no anchor and the sheet is closed.
  const place = hangs ? { top: anchor.bottom } : { bottom: height - (anchor?.top ?? 0) };
  return (
    <Sheet
      visible={Boolean(anchor)}
      onDismiss={onClose}
      entrance="none"
      backdrop="rgba(0, 0, 0, .1)"
      label={translate('own', 'how-calculated')}
      style={[styles.box, { ...place, start: side, end: side }]}
    >
      <View style={styles.row}>
        <CarPrice width={80} height={56} />
        <Text style={[typography.body2Default, styles.text]}>{text}</Text>
        <Button
          accessibilityLabel={translate('common', 'close')}
          borderless
          onPress={onClose}
          style={styles.close}
        >
          <Close width={24} height={24} />
        </Button>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    borderRadius: 8,
    boxShadow: '0px 4px 16px rgba(0, 0, 0, .2)',
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12, padding: 12 },
  text: { flex: 1, paddingVertical: 4 },
  close: { width: 44, justifyContent: 'center', margin: -8 },
});
