/*
 * Lets the place search be tried in its sheet: a button opens it, and the address chosen is
 * written below the button.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { typography } from '@/theme/typography';

import { Banner } from './banner';
import { PlacesSheet } from './places-sheet';

function InSheet() {
  // The sheet calls `close` before it hands over the address, so `setAddress` needn't close
  // anything.
  const [open, setOpen] = useState(false);
  // A place without a `display_name` leaves this empty.
  const [address, setAddress] = useState('');
  return (
    <>
      <Button title="Search" onPress={() => setOpen(true)} look="default" />
      <Text style={typography.body2Secondary}>{address}</Text>
      <PlacesSheet
        isOpen={open}
        close={() => setOpen(false)}
        height={700}
        city="Bangalore"
        setAddress={({ display_name = '' }) => setAddress(display_name)}
      />
    </>
  );
}

export const placesSamples: Samples = {
  PlacesSheet: InSheet,
  Banner: () => <Banner title="Drop the pin at any location📍" textAlign="center" />,
};
