/*
 * Draws a sheet with a heading and two paragraphs that is opened and closed from outside through
 * its ref. The visible state lives here, and both ways to change it report to analytics first, so
 * an opening and a closing each send an event.
 */
import { useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Sheet } from '@/components/sheet/sheet';
import { track } from '@/core/analytics/analytics';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import type { SheetRef } from './modal-context';

/** Explains what the delivery of a car to its guest means for the host. */
export function HomeDeliveryInfo({ ref, layer }: SheetRef) {
  const [visible, setVisible] = useState(false);
  const report = (activity: string) => void track('link_clicked', { activity });
  // Serves the sheet's own dismissal and the close through the ref alike, so both are reported
  // under one name.
  const handleClose = () => {
    report('HD_popup_collapse');
    setVisible(false);
  };
  // Without a list of dependencies the handle is made anew at every render, so it always holds the
  // latest `handleClose`.
  useImperativeHandle(ref, () => ({
    handleShow() {
      report('HD_popup_open');
      setVisible(true);
    },
    handleClose,
  }));

  const heading = translate('delivery-info', 'popup-heading');
  return (
    <Sheet
      visible={visible}
      onDismiss={handleClose}
      entrance="none"
      backdrop="rgba(0, 0, 0, .9)"
      label={heading}
      layer={layer}
      style={styles.panel}
    >
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.paragraph}>{translate('delivery-info', 'popup-content-1')}</Text>
      <Text style={styles.paragraph}>{translate('delivery-info', 'popup-content-2')}</Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderTopStartRadius: 0,
    borderTopEndRadius: 0,
  },
  heading: { ...fonts.semiBold, fontSize: 16 },
  paragraph: {
    ...fonts.regular,
    marginTop: 15,
    fontSize: 14,
    lineHeight: 20,
    color: theme['color-text-secondary'],
  },
});
