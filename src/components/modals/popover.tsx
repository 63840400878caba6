/*
 * Shows whatever content a caller hands to `handleShow` through the ref. Content and options live
 * in one state value, and its absence means closed, so closing through the ref and dismissing the
 * sheet both just empty it.
 */
import { type ReactNode, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Sheet } from '@/components/sheet/sheet';
import { translate } from '@/translations/translate';

import type { PopoverOptions, SheetRef } from './modal-context';

/**
 * A tuple, because it doubles as the argument list of `handleShow`, which stores its arguments as
 * they come.
 */
export type PopoverContent = [content: ReactNode, options: PopoverOptions];

/** A box with a caller's menu or hint, where the caller wants it. */
export function Popover({ ref, layer }: SheetRef<PopoverContent>) {
  const [shown, setShown] = useState<PopoverContent>();
  const handleClose = () => setShown(undefined);
  useImperativeHandle(ref, () => ({
    handleShow: (...content) => setShown(content),
    handleClose,
  }));

  // While closed both are undefined: the sheet stays mounted but has no content.
  const [content, options] = shown ?? [];
  return (
    <Sheet
      visible={Boolean(shown)}
      onDismiss={handleClose}
      entrance="none"
      backdrop={options?.transparent ? 'transparent' : 'rgba(0, 0, 0, .9)'}
      label={translate('own', 'options')}
      layer={layer}
      style={[styles.box, options?.style]}
    >
      {content}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    borderRadius: 3,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
  },
});
