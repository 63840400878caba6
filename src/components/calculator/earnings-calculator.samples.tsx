/*
 * Shows the calculator and two of its parts on their own, for the samples screen. The calculator
 * runs with its real hook and navigation, while the list and the number field get fixed data and
 * keep their values in local state.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { whiteCalculator } from './calculator-theme';
import { EarningsCalculator } from './earnings-calculator';
import { ItemSelection } from './item-selection';
import { NumberInputWithSubtext } from './number-input-with-subtext';

/**
 * The width is capped at 640 before the margins of 40 come off: a window of 390 gives 350, one of
 * 1024 gives 600.
 */
function BeforeSignIn() {
  const { width } = useWindowDimensions();
  return (
    <EarningsCalculator
      theme={whiteCalculator}
      width={Math.min(width, 640) - 40}
      propCountry="India"
      isOnboarding
      navigation={useAppNavigation()}
    />
  );
}

/**
 * The first four get car-1.png to car-4.png. 'Other', at index 4, gets an empty address, which
 * shows a tile without a picture.
 */
const makes = ['Aster', 'Corvo', 'Delfin', 'Nimbus', 'Other'].map((value, index) => ({
  value,
  image_url: index < 4 ? `${process.env.EXPO_PUBLIC_SANDBOX}/pictures/car-${index + 1}.png` : '',
}));

/**
 * The field name 'car_brand' is what turns the list into tiles. The chosen make is passed as the
 * placeholder, so its tile is marked when the sheet opens again.
 */
function Tiles() {
  const [open, setOpen] = useState(false);
  const [make, setMake] = useState('Corvo');
  return (
    <>
      <Button title={make} onPress={() => setOpen(true)} look="default" />
      <ActionModal
        label="Car brand"
        isModalVisible={open}
        closeModal={() => setOpen(false)}
        popup_height={500}
        scrolls={false}
      >
        <ItemSelection
          field="car_brand"
          inputTitle="Car Make"
          data={makes}
          placeholder={make}
          handleSelection={({ value }) => {
            setMake(value);
            setOpen(false);
          }}
        />
      </ActionModal>
    </>
  );
}

/**
 * The maximum of 120 months is the ten years of the subtext.
 */
function NumberInput() {
  const [text, setText] = useState('');
  return (
    <NumberInputWithSubtext
      label="Loan Tenure"
      placeholder="In months"
      right="months"
      subText="Up to ten years"
      errorMsg="Please enter valid digits"
      min={1}
      max={120}
      text={text}
      handleTextChange={setText}
    />
  );
}

export const earningsCalculatorSamples: Samples = {
  'On the page before sign-in': BeforeSignIn,
  'ItemSelection with tiles': Tiles,
  NumberInputWithSubtext: NumberInput,
};
