/*
 * Gallery samples of the screen wrapper and its loader. The first keeps its own `loading` state,
 * so it can be switched between idle and sending; the others show the loader standing still over
 * long text.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { IconButton } from '@/components/base/icon-button';
import { longText, type Samples } from '@/components/samples';
import { typography } from '@/theme/typography';

import { Loader } from './loader';
import { ScreenWrapper } from './screen-wrapper';

/**
 * The fixed heights matter: the wrapper fills its parent with `flex: 1` and the loader lies
 * absolutely over its own, so neither brings a height.
 */
export const screenSamples: Samples = {
  'ScreenWrapper: press to send': function Sending() {
    // Nothing ends the sending by itself: "Send" turns it on and only the back arrow, which still
    // takes presses, turns it off.
    const [loading, setLoading] = useState(false);
    return (
      <View style={{ height: 320 }}>
        <ScreenWrapper loading={loading} style={{ padding: 16, gap: 16 }}>
          <IconButton icon="arrow-left" label="Back" onPress={() => setLoading(false)} />
          <Text style={typography.body2Default}>{longText}</Text>
          <Button title="Send" onPress={() => setLoading(true)} look="primary" />
        </ScreenWrapper>
      </View>
    );
  },
  Loader: () => (
    <View style={{ height: 160 }}>
      <Text style={typography.body2Default}>{longText}</Text>
      <Loader loading />
    </View>
  ),
  'Loader on a dark cover': () => (
    <View style={{ height: 160 }}>
      <Text style={typography.body2Default}>{longText}</Text>
      <Loader loading loaderStyle={{ backgroundColor: 'rgba(0,0,0,.6)' }} />
    </View>
  ),
};
