/*
 * Draws a native Google map that follows its owner's `region` and regroups its markers as the view
 * changes. Layout and each finished movement are stored in `scene`, and the render that follows
 * lets `drawnMarkers` group by it. `useRegion` sits between owner and map: it calls `moveTo` when
 * the owner picks another region, and it corrects what the map reports before that becomes the
 * scene.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import { drawnMarkers } from './drawn-markers';
import type { MapProps, Region } from './types';
import { useRegion } from './use-region';

export function Map(props: MapProps) {
  const { region, gestures = {}, inset = 0 } = props;
  const view = useRef<MapView>(null);
  // Until the first layout the width is 0, and `drawnMarkers` hands back the markers ungrouped.
  const [scene, setScene] = useState({ region, width: 0, height: 0 });

  // A duration of 0 makes the map jump. Pressing a circle also comes through here, without
  // `useRegion` knowing; it learns of the new place from the report that follows.
  const moveTo = (next: Region) => view.current?.animateToRegion(next, 0);
  const settle = useRegion(props, moveTo);

  return (
    <MapView
      ref={view}
      provider={PROVIDER_GOOGLE}
      accessibilityLabel={props.label}
      style={props.style}
      initialRegion={region}
      scrollEnabled={gestures.scroll ?? true}
      zoomEnabled={gestures.zoom ?? true}
      zoomTapEnabled={gestures.zoom ?? true}
      pitchEnabled={gestures.tilt ?? true}
      rotateEnabled={gestures.rotate ?? true}
      toolbarEnabled={false}
      zoomControlEnabled={props.zoomButtons ?? false}
      showsUserLocation={Boolean(props.position)}
      showsMyLocationButton={props.position === 'with-button'}
      minZoomLevel={props.minZoom}
      maxZoomLevel={props.maxZoom}
      mapPadding={{ top: inset, right: inset, bottom: inset, left: inset }}
      onLayout={({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setScene((now) => ({ ...now, width: layout.width, height: layout.height }))
      }
      onRegionChangeStart={props.onMoveStart}
      onRegionChangeComplete={(reported: Region) => {
        // Settling comes first, so that the scene and the owner get the same corrected centre. The
        // size is carried over from the latest state, since layout sets it separately.
        const settled = settle(reported);
        setScene((now) => ({ ...now, region: settled }));
      }}
    >
      {drawnMarkers(props, scene).map((marker, index) => (
        <Marker
          key={marker.id}
          coordinate={marker}
          zIndex={index}
          anchor={{ x: 0.5, y: marker.cluster ? 0.5 : 1 }}
          tappable={Boolean(marker.cluster)}
          accessibilityLabel={marker.cluster?.count}
          onPress={() => marker.cluster && moveTo(marker.cluster.region)}
        >
          {marker.view}
        </Marker>
      ))}
    </MapView>
  );
}
