import { useEffect } from 'react';
import { View } from 'react-native';

import type { MapProps } from './types';

/** The maps on the screen, by their labels: tests read what they show and move them. */
export const fakeMaps: Record<string, MapProps> = {};

export function Map(props: MapProps) {
  useEffect(() => {
    fakeMaps[props.label] = props;
  });
  return (
    <View accessibilityLabel={props.label}>
      {props.markers?.map(({ id, view }) => (
        <View key={id}>{view}</View>
      ))}
    </View>
  );
}
