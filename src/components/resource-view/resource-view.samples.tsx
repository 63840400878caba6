/*
 * Shows the states of a fetched view, from first load to failure, by passing different `status`
 * and `hasData` to the same text.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { Shimmer } from '@/components/base/shimmer';
import { longText, type Samples } from '@/components/samples';
import { typography } from '@/theme/typography';

import { ResourceView } from './resource-view';

/**
 * The view fills its parent by `flex: 1`, so the box gives it a height to fill.
 */
const look = (props: Omit<ComponentProps<typeof ResourceView>, 'children' | 'onRetry'>) => () => (
  <View style={{ height: 420 }}>
    <ResourceView {...props} onRetry={() => {}}>
      <Text style={typography.body2Default}>{Array(8).fill(longText).join('. ')}</Text>
    </ResourceView>
  </View>
);

/**
 * Stands in for the wheel during a first load.
 */
const blocks = (
  <View style={{ gap: 12 }}>
    <Shimmer />
    <Shimmer otherStyles={{ height: 120 }} />
    <Shimmer otherStyles={{ width: '50%' }} />
  </View>
);

/**
 * An `error` without `res` counts as offline, hence the connection message in the last sample.
 * With old data, the same error only adds a bar below the text.
 */
export const resourceViewSamples: Samples = {
  'First load': look({ status: { isFetching: true }, hasData: false }),
  'First load, with a placeholder': look({
    status: { isFetching: true },
    hasData: false,
    placeholder: blocks,
  }),
  'Refreshing old data': look({ status: { isFetching: true }, hasData: true }),
  'Failed, old data stays': look({ status: { error: {} }, hasData: true }),
  'Failed, no connection': look({ status: { error: {} }, hasData: false }),
};
