/*
 * Samples of the base components that stand for a screen without content: the empty or failed
 * view, the loading blocks and the step bar.
 */
import { View } from 'react-native';

import { picture } from '@/components/pictures/picture';
import { longText, type Samples } from '@/components/samples';

import { InvalidStateView } from './invalid-state-view';
import { ScreenProgress } from './screen-progress';
import { Shimmer } from './shimmer';

/**
 * `InvalidStateView` fills its parent, so each sample gives it one of a fixed height. Without a
 * `btnTitle` the first shows no button.
 */
export const invalidStateViewSamples: Samples = {
  Empty: () => (
    <View style={{ height: 480 }}>
      <InvalidStateView
        Image={picture('emptyBookings')}
        title="No bookings yet"
        message="Your guests' trips will be here."
      />
    </View>
  ),
  'Failed, with two ways on': () => (
    <View style={{ height: 640 }}>
      <InvalidStateView
        Image={picture('offline')}
        title={longText}
        message={longText}
        btnTitle="Retry"
        secondMessage="Or sign in once more"
        secondBtnTitle="Login again"
      />
    </View>
  ),
};

/**
 * A 48 by 48 block with a radius of 24 becomes a round avatar; sizes left out fall back to full
 * width and a height of 20.
 */
export const shimmerSamples: Samples = {
  'A card that loads': () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <Shimmer otherStyles={{ width: 48, height: 48, borderRadius: 24 }} />
      <View style={{ flex: 1, gap: 8 }}>
        <Shimmer otherStyles={{ width: '60%' }} />
        <Shimmer otherStyles={{ height: 12 }} />
        <Shimmer otherStyles={{ height: 12, width: '80%' }} />
      </View>
    </View>
  ),
};

/**
 * 0 has to be passed, as the default is 1.
 */
export const screenProgressSamples: Samples = {
  'Nothing done': () => <ScreenProgress activeIndex={0} />,
  'Two steps done': () => <ScreenProgress activeIndex={2} />,
};
