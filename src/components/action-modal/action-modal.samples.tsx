/*
 * Shows the sheet in its main variations, each behind a button that opens it. `opening` turns a
 * set of sheet props into a component with its own open state, and the samples below differ in
 * those props alone. The sheet never closes itself: it calls back, and the state here hides it.
 */
import { type ComponentProps, useState } from 'react';
import { FlatList, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Field } from '@/components/field/field';
import { longText, type Samples } from '@/components/samples';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { ActionModal } from './action-modal';

/**
 * Partial, because `opening` supplies the visibility and the close handler itself.
 */
type Props = Partial<ComponentProps<typeof ActionModal>>;

/** A button that opens the sheet. */
const opening = ({ label, ...props }: Props, { locked = false } = {}) =>
  function Opening() {
    // Each sample has its own state, so opening one leaves the others closed.
    const [open, setOpen] = useState(false);
    const close = () => setOpen(false);
    // `label` is passed by name because the sheet's type demands a title or a label, and the
    // partial props promise neither; when it is undefined the sheet falls back to its title. A
    // locked sheet gets no `closeModal`, hence no close control, and is left through 'Understood',
    // which still calls `close`. With `scrolls: false` that button is left out and the content has
    // the sheet to itself.
    return (
      <>
        <Button title="Open" onPress={() => setOpen(true)} look="default" />
        <ActionModal
          {...props}
          label={label}
          isModalVisible={open}
          closeModal={locked ? undefined : close}
        >
          {props.children}
          {props.scrolls !== false && (
            <Button
              title="Understood"
              onPress={close}
              look="primary"
              style={{ marginTop: 'auto' }}
            />
          )}
        </ActionModal>
      </>
    );
  };

/**
 * The margin keeps the text off the button that follows it.
 */
const message = (text: string) => (
  <Text style={[typography.body2Secondary, { marginBottom: 24 }]}>{text}</Text>
);

/**
 * Several entries aim at an edge of the sheet. Forty long texts overflow the height of 700, so the
 * content has to scroll; the sixty cities do so in their own list, with the sheet's scrolling
 * turned off. A padding of 0 makes the close control float over the picture instead of taking a
 * header row. Samples without a title give a `label`, to name the sheet for a screen reader.
 */
export const actionModalSamples: Samples = {
  'With a title': opening({
    title: 'Cancel this listing?',
    popup_height: 240,
    children: message('Guests will no longer find your car on these days.'),
  }),
  Error: opening({
    label: 'Payment failed',
    popup_height: 240,
    modalStyle: { borderTopWidth: 4, borderTopColor: theme['color-border-error'] },
    children: message('The payment did not go through. Your money is safe.'),
  }),
  'Higher than the window': opening({
    title: longText,
    popup_height: 700,
    children: message(Array(40).fill(longText).join('. ')),
  }),
  'With a list of its own': opening({
    title: 'Select your city',
    popup_height: 500,
    scrolls: false,
    children: (
      <FlatList
        data={Array.from({ length: 60 }, (_, index) => `City ${index + 1}`)}
        renderItem={({ item }) => (
          <Text style={[typography.body2Default, { paddingVertical: 12 }]}>{item}</Text>
        )}
      />
    ),
  }),
  'With a field': opening({
    title: 'Your number',
    children: <Field label="Mobile number" digits autoFocus />,
  }),
  'A card that fades in': opening({
    animationType: 'fade',
    title: 'Welcome back',
    modalStyle: { marginVertical: 'auto', marginHorizontal: 24, borderRadius: 16 },
    children: message('Your car earned money while you slept.'),
  }),
  'Filled by a picture': opening({
    label: 'A picture',
    modalStyle: { padding: 0 },
    children: <View style={{ height: 220, backgroundColor: theme['color-background-OTP'] }} />,
  }),
  'Left through its button only': opening(
    {
      label: 'Uploading',
      hideClose: true,
      popup_height: 160,
      children: message('Uploading photos …'),
    },
    { locked: true },
  ),
};
