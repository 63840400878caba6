/*
 * Gallery samples of the checkbox and the radio button. Both controls only draw the `status` they
 * are given, so each sample is a component that holds the choice in state and passes it back down.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';

import { Checkbox } from './checkbox';
import { RadioButton } from './radio-button';

export const selectionSamples: Samples = {
  Checkbox: function Boxes() {
    // One flag for each box. `with` returns a changed copy, which React needs to notice the
    // change: pressing the second box turns [true, false] into [true, true].
    const [ticked, setTicked] = useState([true, false]);
    return (
      <View style={{ flexDirection: 'row', gap: 24 }}>
        {ticked.map((status, index) => (
          <Checkbox
            key={index}
            label={`Day ${index + 1}`}
            status={status}
            color={theme['color-background-titlebar']}
            uncheckedColor={theme['color-background-inactive']}
            onPress={() => setTicked(ticked.with(index, !status))}
          />
        ))}
      </View>
    );
  },
  RadioButton: function Circles() {
    // A single name, so two circles can't be chosen at once: pressing Manila clears Cairo.
    const [chosen, setChosen] = useState('Cairo');
    return (
      <View role="radiogroup" style={{ flexDirection: 'row', gap: 24 }}>
        {['Cairo', 'Manila', 'Hanoi'].map((city) => (
          <RadioButton
            key={city}
            label={city}
            status={city === chosen}
            onPress={() => setChosen(city)}
          />
        ))}
      </View>
    );
  },
};
