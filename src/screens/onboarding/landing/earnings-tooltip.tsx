import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { Sheet } from '@/components/sheet/sheet';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

const CarPrice = picture('earningsTooltip');
const Close = picture('tooltipClose');

interface Props {
  /** Where it hangs in the window; without it there is none. */
  top: number | undefined;
  text?: string;
  onClose: () => void;
}

/** Says what the amount above it is. */
export function EarningsTooltip({ top, text, onClose }: Props) {
  const { width } = useWindowDimensions();
  const side = Math.max(16, (width - 400) / 2);
  return (
    <Sheet
      visible={top !== undefined}
      onDismiss={onClose}
      entrance="none"
      backdrop="rgba(0, 0, 0, .1)"
      label={translate('own', 'how-calculated')}
      style={[styles.box, { top, start: side, end: side }]}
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
    width: 'auto',
    borderRadius: 8,
    borderTopStartRadius: 8,
    borderTopEndRadius: 8,
    boxShadow: '0px 4px 16px rgba(0, 0, 0, .2)',
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12, padding: 12 },
  text: { flex: 1, paddingVertical: 4 },
  close: { width: 44, justifyContent: 'center', margin: -8 },
});
