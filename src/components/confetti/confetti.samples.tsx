/*
 * Offers a button that sets off confetti over a box of fixed height, as often as it is pressed.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';

import { Confetti } from './confetti';

export const confettiSamples: Samples = {
  'Over a celebration': function Celebration() {
    // Serves as the `key` below, so each press mounts a new `Confetti` with its own pieces and
    // clock; at 0 none is drawn.
    const [round, setRound] = useState(0);
    return (
      <View style={{ height: 500, overflow: 'hidden' }}>
        <Button title="Celebrate" onPress={() => setRound(round + 1)} look="primary" />
        {round > 0 && (
          <Confetti key={round} contentStyle={{ position: 'absolute', top: 0, start: 0, end: 0 }} />
        )}
      </View>
    );
  },
};
