import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import type { OpenPay, SheetRef } from '@/components/modals/modal-context';
import { useInsets } from '@/components/screen/use-insets';
import { Sheet } from '@/components/sheet/sheet';
import { WebPage } from '@/components/web-page/web-page';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { payOutcome } from './pay-outcome';

interface Payment {
  /** Tells one opening from the next, also when both pay at the same address. */
  id: number;
  address: string;
  onSuccess?: OpenPay[1];
  onFailure?: OpenPay[2];
}

let lastId = 0;

/** Shows the pages of a payment, and tells the caller how it ended. */
export function PayModal({ ref, layer }: SheetRef<OpenPay>) {
  const [payment, setPayment] = useState<Payment>();
  /** The opening that still waits for its outcome. */
  const waiting = useRef<Payment>(undefined);
  const insets = useInsets();

  const show = (next?: Payment) => {
    waiting.current = next;
    setPayment(next);
  };
  const handleClose = () => show();
  useImperativeHandle(ref, () => ({
    handleShow(address, onSuccess, onFailure) {
      show(address ? { id: ++lastId, address, onSuccess, onFailure } : undefined);
    },
    handleClose,
  }));

  function follow(address: string) {
    const outcome = payOutcome(address);
    if (!outcome || !payment || waiting.current !== payment) return;
    // closed first, because a callback may start the next payment
    handleClose();
    const { status, title, message } = outcome;
    if (status === 'SUCCESS') payment.onSuccess?.();
    else payment.onFailure?.(title || (status === 'PENDING' ? 'Pending' : ''), message);
  }

  const label = translate('own', 'payment');
  return (
    <Sheet
      visible={Boolean(payment)}
      onDismiss={handleClose}
      fullScreen
      scrolls={false}
      label={label}
      layer={layer}
      header={<View style={[styles.top, { height: insets.top }]} />}
    >
      {/* first for the keys, which can't leave a page with Escape */}
      <Button
        title={translate('common', 'close')}
        onPress={handleClose}
        style={styles.close}
        textStyle={typography.button1Default}
      />
      {payment && (
        <WebPage
          key={payment.id}
          source={{ url: payment.address, method: 'POST' }}
          label={label}
          onAddress={follow}
        />
      )}
      <View style={{ height: insets.bottom }} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  top: { backgroundColor: theme['color-background-titlebar'] },
  close: {
    position: 'absolute',
    top: 20,
    end: 16,
    zIndex: 1,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: theme['color-background-white'],
  },
});
