/*
 * Draws a picture, two translated lines and a chevron as one wide button. A press first tells the
 * parent through its callback and then opens the explanation through the modal context, so the
 * component holds no state.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Icon } from '@/components/icon/icon';
import { useModals } from '@/components/modals/modal-context';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

/** On the card of a home-delivery booking: opens the explanation of the delivery. */
export function DeliveryInfoButton({ onButtonClick }: { onButtonClick: () => void }) {
  const { openHomeDeliveryInfo } = useModals();
  return (
    <Button
      style={styles.row}
      onPress={() => {
        // The parent's callback runs before the modal opens; if it throws, the modal stays closed.
        onButtonClick();
        openHomeDeliveryInfo();
      }}
    >
      <TenantAssets.DeliveryInfo width={60} height={30} resizeMode="contain" />
      <View style={styles.texts}>
        <Text style={styles.title}>{translate('delivery-info', 'cta-title')}</Text>
        <Text style={styles.subtitle}>{translate('delivery-info', 'cta-subtitle')}</Text>
      </View>
      <Icon name="chevron-down" size={32} />
    </Button>
  );
}

/**
 * The texts take all the width left between the picture and the chevron, which keeps the chevron
 * at the end.
 */
const styles = StyleSheet.create({
  row: { gap: 12 },
  texts: { flex: 1 },
  title: { ...fonts.semiBold, fontSize: 16, color: theme['color-text-default'] },
  subtitle: { ...fonts.regular, fontSize: 14, color: theme['color-text-inactive'] },
});
