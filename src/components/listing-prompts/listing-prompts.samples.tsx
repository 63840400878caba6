/*
 * Shows the share button and its popup with prompts written by hand, one for each layout worth
 * looking at. `opening` turns a prompt into a component with a button that opens the popup, and
 * the record at the end names these for the sample list. Each prompt given to `opening` passes
 * through `creationCheck` before the popup gets it, so a sample has the shape that the app reads
 * from an answer.
 */
import { useState } from 'react';

import { Button } from '@/components/base/button';
import { longText, type Samples } from '@/components/samples';
import { creationCheck } from '@/core/listings/types';
import { theme } from '@/theme/theme';

import { picture } from '../../../sandbox/worlds/content';
import { fromSandbox } from '../sandbox-samples';

import { BeforeCreateListingPopup } from './before-create-listing-popup';
import { ShareCar } from './share-car';

const cards = [
  { icon: picture('icon-camera'), title: 'Add photos', text: 'Guests can’t see your car yet' },
  { icon: picture('icon-location'), title: 'Set your pick-up place', text: longText },
];

/**
 * Returns a component and not an element, since the visible state needs a hook; each sample made
 * here opens and closes apart from the others.
 */
const opening = (action_prompt: object, { canIgnore = false } = {}) =>
  function Opening() {
    const [isVisible, setVisible] = useState(false);
    // Action, skip, close and change of car all just hide the popup: a sample has nowhere to go.
    const close = () => setVisible(false);
    return (
      <>
        <Button title="Open" onPress={() => setVisible(true)} look="default" />
        <BeforeCreateListingPopup
          isVisible={isVisible}
          data={fromSandbox(creationCheck, { action_prompt }).action_prompt}
          onClose={close}
          handleActionClick={close}
          handleSkipActionClick={close}
          canIgnore={canIgnore}
          changeCar={close}
        />
      </>
    );
  };

export const listingPromptSamples: Samples = {
  ShareCar: () => (
    <ShareCar
      buttonStyle={{
        width: 140,
        height: 50,
        borderRadius: 25,
        backgroundColor: theme['color-background-primary'],
      }}
    />
  ),
  'A prompt that can be skipped': opening({
    title: 'Before you share your car',
    button_label: 'Add photos',
    skippable: true,
    cards,
  }),
  'For another car': opening(
    { title: 'This car isn’t ready', button_label: 'Add photos', cards },
    { canIgnore: true },
  ),
  'One card with two buttons': opening({
    button_label: 'Set a price',
    button_label_2: 'Share it anyway',
    cards: [],
    revised_card: {
      title: 'Your price is higher than that of cars like yours',
      icon: picture('icon-coins'),
      text: [
        { normal_text: 'Cars like yours cost ', highlight_text: '₹ 1,800 a day' },
        { normal_text: 'They are booked ', highlight_text: 'twice as often' },
      ],
    },
  }),
};
