import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Coordinates } from '../location/types';

/** A piece of the world: its centre, and how far it reaches from edge to edge in degrees. */
export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker extends Coordinates {
  id: string;
  /** Our own view; the middle of its lower edge stands on the place. */
  view: ReactNode;
}

export interface MapProps {
  /** What a screen reader calls the map. */
  label: string;
  /** The map shows it at once whenever it changes. Handing back a region that it reported is fine. */
  region: Region;
  /** Later markers lie above earlier ones. */
  markers?: MapMarker[];
  /** Draws markers that are closer than `radius` points as one circle with their number. */
  clusters?: { radius: number; color: string };
  /** What the host can do with the map: everything that isn't switched off. */
  gestures?: { scroll?: boolean; zoom?: boolean; tilt?: boolean; rotate?: boolean };
  zoomButtons?: boolean;
  /** Shows where the device is, once location is allowed; a button moves the map there. */
  position?: 'shown' | 'with-button';
  /** Zoom levels: 0 is the whole world, 20 a house. */
  minZoom?: number;
  maxZoom?: number;
  /** Points at every edge that the region keeps clear of. */
  inset?: number;
  onMoveStart?: () => void;
  /**
   * The map has come to rest: what it shows now, from corner to corner. Also when it appears and
   * after `region` has moved it; then the centre is exactly the one that was asked for.
   */
  onSettled?: (region: Region) => void;
  style?: StyleProp<ViewStyle>;
}
