import { useState } from 'react';
import { Text } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { typography } from '@/theme/typography';

import { Banner } from './banner';
import { PlacesSearch } from './places-search';

function InSheet() {
  const [open, setOpen] = useState(false);
  const [address, setAddress] = useState('');
  return (
    <>
      <Button title="Search" onPress={() => setOpen(true)} look="default" />
      <Text style={typography.body2Secondary}>{address}</Text>
      <ActionModal
        label="Search"
        isModalVisible={open}
        closeModal={() => setOpen(false)}
        popup_height={700}
      >
        <PlacesSearch
          city="Bangalore"
          setAddress={({ display_name = '' }) => {
            setOpen(false);
            setAddress(display_name);
          }}
        />
      </ActionModal>
    </>
  );
}

export const placesSamples: Samples = {
  PlacesSearch: InSheet,
  Banner: () => <Banner title="Drop the pin at any location📍" textAlign="center" />,
};
