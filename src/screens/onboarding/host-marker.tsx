/*
 * Turns a list of hosts into markers for a map. Each marker keeps its host's coordinates and draws
 * a white pill with a picture and a monthly amount, above a small pointer.
 */
import { StyleSheet, Text, View } from 'react-native';

import { picture } from '@/components/pictures/picture';
import type { NearbyHost } from '@/core/onboarding/carousel';
import type { MapMarker } from '@/platform/map/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

const Host = picture('hostDefault', 24);

/** What a host near the visitor earns, pointing at where he shares his car. */
const HostMarker = ({ currency = '', earnings = 0 }: NearbyHost) => (
  <View style={styles.marker}>
    <View style={styles.pill}>
      <Host />
      <Text
        style={typography.overlineDefault}
      >{`${currency}${earnings.toLocaleString()}/month`}</Text>
    </View>
    <View style={styles.pointer} />
  </View>
);

/**
 * The id is the host's position in the list, so it holds only as long as the order does. Without a
 * list there are no markers.
 */
export const hostMarkers = (hosts: NearbyHost[] = []): MapMarker[] =>
  hosts.map((host, index) => ({
    id: String(index),
    latitude: host.latitude,
    longitude: host.longitude,
    view: <HostMarker {...host} />,
  }));

/**
 * The pointer is a square of 10 turned by 45 degrees. Its top margin of -5 pulls it halfway under
 * the pill's edge, so that a corner sticks out below.
 */
const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    padding: 4,
    paddingEnd: 8,
    borderRadius: 16,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 1px 4px rgba(0, 0, 0, .3)',
  },
  pointer: {
    width: 10,
    height: 10,
    marginTop: -5,
    transform: [{ rotate: '45deg' }],
    backgroundColor: theme['color-background-white'],
  },
});
