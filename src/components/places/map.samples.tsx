/*
 * Shows the map in three set-ups: for picking a place, with clustered markers, and without
 * gestures. They share one owner component that keeps the region in its state, hands it to the map
 * and takes it back when the map settles.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import type { Samples } from '@/components/samples';
import { Map } from '@/platform/map';
import type { MapProps } from '@/platform/map/types';
import { palette } from '@/theme/palettes';
import { typography } from '@/theme/typography';

/**
 * The deltas are the visible span in degrees: 0.018 of latitude is about 2 km.
 */
const bangalore = {
  latitude: 12.9784,
  longitude: 77.6408,
  latitudeDelta: 0.018,
  longitudeDelta: 0.018,
};

/**
 * Lays the markers out in a spiral: each is turned 2 radians further and lies 0.002 degrees
 * further out. The first sits exactly on the centre, the last 0.012 degrees away.
 */
const markers = [0, 1, 2, 3, 4, 5, 6].map((index) => ({
  id: String(index),
  latitude: bangalore.latitude + Math.sin(index * 2) * 0.002 * index,
  longitude: bangalore.longitude + Math.cos(index * 2) * 0.002 * index,
  view: (
    <View
      style={{
        backgroundColor: 'white',
        borderRadius: 16,
        padding: 8,
        boxShadow: '0 1px 4px #0006',
      }}
    >
      <Text style={typography.captionDefault}>₹{12 + index},400/month</Text>
    </View>
  ),
}));

/** A map whose owner follows it, as the screens do, and tells what it hears. */
const following = (props: Partial<MapProps>) =>
  function Following() {
    const [region, setRegion] = useState(bangalore);
    const [told, setTold] = useState('');
    return (
      <>
        <Map
          label="Map"
          style={{ height: 360 }}
          region={region}
          onMoveStart={() => setTold('moving')}
          onSettled={(settled) => {
            // The settled region becomes the prop again, so the next render doesn't ask for the
            // old place.
            setRegion(settled);
            // Five decimals of a degree of latitude are about a metre.
            setTold(`${settled.latitude.toFixed(5)}, ${settled.longitude.toFixed(5)}`);
          }}
          {...props}
        />
        <Text style={typography.captionSecondary}>{told}</Text>
      </>
    );
  };

/**
 * Each call makes its component once, so a sample keeps its state between renders.
 */
export const mapSamples: Samples = {
  'To pick a place on': following({ position: 'with-button', maxZoom: 19 }),
  'Markers in clusters': following({
    markers,
    clusters: { radius: 40, color: palette.info05 },
    zoomButtons: true,
    inset: 30,
  }),
  'A still picture': following({
    markers,
    gestures: { scroll: false, zoom: false, tilt: false, rotate: false },
  }),
};
