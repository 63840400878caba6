/*
 * Gallery samples of the slider with a fine and a coarse step, each with its value written below.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Slider } from './slider';

/**
 * Builds a component for one range. It is called once for each sample when the module loads:
 * calling it during a render would make a new component type each time and lose the value.
 */
const sliding = (min: number, max: number, step: number) =>
  function Sliding() {
    const [value, setValue] = useState(max);
    return (
      <>
        <Slider
          label="Price"
          valueText={`₹${value}`}
          {...{ value, min, max, step }}
          length={240}
          thumbWidth={44}
          onChange={setValue}
        >
          <View
            style={{
              width: 24,
              height: 24,
              borderRadius: 12,
              backgroundColor: theme['color-background-primary'],
            }}
          />
        </Slider>
        <Text style={typography.body2Default}>₹{value}</Text>
      </>
    );
  };

/**
 * On 240 points, 500 to 2000 in steps of 50 makes 30 steps of 8 points each; 1 to 10 has 9 steps
 * of about 27.
 */
export const sliderSamples: Samples = {
  'In steps of 1': sliding(1, 10, 1),
  'In steps of 50': sliding(500, 2000, 50),
};
