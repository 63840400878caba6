/*
 * Shows the confirmation sheet in its three looks, each behind a button that opens it. `opening`
 * builds a component that holds the open state, and both confirming and closing simply hide the
 * sheet again.
 */
import { useState } from 'react';

import { Button } from '@/components/base/button';
import { longText, type Samples } from '@/components/samples';

import { BottomSheetAlert, type SheetAlert } from './bottom-sheet-alert';

/**
 * `ticked` is just the starting state of the consent; with `false` the main button begins
 * disabled.
 */
const opening = (alert: SheetAlert, ticked = true) =>
  function Opening() {
    const [open, setOpen] = useState(false);
    const close = () => setOpen(false);
    return (
      <>
        <Button title="Open" onPress={() => setOpen(true)} look="default" />
        <BottomSheetAlert
          alert={alert}
          isVisible={open}
          onClose={close}
          onConfirm={close}
          initCheckboxState={ticked}
        />
      </>
    );
  };

const description = ['Costs ₹999', 'Fitted at your home', 'Covers damage and theft'];

/**
 * The first sample shows "Costs ₹499 in January" in place of "Costs ₹999", and the last has no
 * type and so gets the error look.
 */
export const bottomSheetAlertSamples: Samples = {
  'Primary, with a consent and a second button': opening(
    {
      sub_type: 'primary',
      main_text: 'Protect your car with a tracker',
      sub_text: 'Most hosts have one',
      description,
      descriptionFirstPoint: 'Costs ₹499 in January',
      checkbox_text: 'I agree to the fitting and its price',
      cta: 'Confirm',
      new_cta: 'Pause my listing',
    },
    false,
  ),
  Warning: opening({ sub_type: 'warning', main_text: longText, description, cta: 'Go on' }),
  Error: opening({ main_text: 'This device is switched off', cta: 'Okay' }),
};
