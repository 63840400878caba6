import { StyleSheet, Text, View } from 'react-native';

import { fonts } from '@/theme/fonts';

import { groupMarkers, regionAround, type Scene } from './clusters';
import type { MapMarker, MapProps, Region } from './types';

export interface DrawnMarker extends MapMarker {
  /** Of a circle: how many markers it holds, and the region in which they come apart. */
  cluster?: { count: string; region: Region };
}

/** The markers as the map draws them: close ones as a circle with their number. */
export function drawnMarkers({ markers = [], clusters }: MapProps, scene: Scene): DrawnMarker[] {
  if (!clusters || !scene.width) return markers;
  return groupMarkers(markers, scene, clusters.radius).map((group) => {
    if (group.length === 1) return group[0];
    const { latitude, longitude, id } = group[0];
    const count = String(group.length);
    return {
      latitude,
      longitude,
      id: `${id} and more`,
      cluster: { count, region: regionAround(group) },
      view: (
        <View style={[styles.circle, { backgroundColor: clusters.color }]}>
          <Text style={styles.count}>{count}</Text>
        </View>
      ),
    };
  });
}

const styles = StyleSheet.create({
  circle: {
    minWidth: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 4,
    borderColor: 'rgba(255, 255, 255, .7)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { ...fonts.semiBold, color: 'white', fontSize: 14 },
});
