/*
 * Shows a Leaflet map inside React. BrowserMap makes the map once, in an element that an effect
 * puts into the page, and sets the first view when that element has a width. Each finished move
 * reaches arrive, which stores region and size in scene; drawnMarkers works out the pins from it.
 * Pins, dot and buttons are components that share the map object, and pressing a cluster leads
 * back to moveTo.
 */
import L from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { createPortal } from 'react-dom';

import { translate } from '@/translations/translate';

import { location } from '../location';
import { permissions } from '../permissions';

import './browser-map-styles';
import { drawnMarkers, type DrawnMarker } from './drawn-markers';
import type { MapProps, Region } from './types';
import { useRegion } from './use-region';

const icons = {
  plus: 'M19 13h-6v6h-2v-6H5v-2h6V5h2v6h6z',
  minus: 'M19 13H5v-2h14z',
  here: 'M12 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8m9 3a9 9 0 0 0-8-8V1h-2v2a9 9 0 0 0-8 8H1v2h2a9 9 0 0 0 8 8v2h2v-2a9 9 0 0 0 8-8h2v-2zm-9 8a7 7 0 1 1 0-14 7 7 0 0 1 0 14',
};

function createMap({ gestures = {}, minZoom, maxZoom = 20, label }: MapProps) {
  const container = document.createElement('div');
  container.className = 'map';
  container.style.position = 'absolute'; // else the library, not seeing our styles yet, sets it
  container.dir = 'ltr'; // it places everything from the left
  // Gestures left out count as allowed. With both off the map is a picture, which the role tells
  // assistive technology.
  const { scroll = true, zoom = true } = gestures;
  container.setAttribute('role', scroll || zoom ? 'application' : 'img');
  container.setAttribute('aria-label', label);
  const map = L.map(container, {
    zoomControl: false,
    attributionControl: false,
    minZoom,
    maxZoom,
    dragging: scroll,
    keyboard: scroll,
    touchZoom: zoom,
    doubleClickZoom: zoom,
    scrollWheelZoom: zoom,
    boxZoom: zoom,
  });
  // Presses then go through to what lies beneath; the styles switch them on again for clusters.
  if (!scroll && !zoom) container.style.pointerEvents = 'none';
  const credit = process.env.EXPO_PUBLIC_MAP_CREDIT;
  if (credit) L.control.attribution({ prefix: false }).addTo(map);
  // Tiles are fetched up to level 19; at level 20 those of 19 are enlarged.
  L.tileLayer(process.env.EXPO_PUBLIC_MAP_TILES ?? '', {
    maxNativeZoom: 19,
    maxZoom: 20,
    attribution: credit,
  }).addTo(map);
  return map;
}

/** The closest level at which the map shows the whole region. */
function zoomFor(map: L.Map, region: Region, inset = 0) {
  // The deltas are whole spans around the centre: latitude 12 with a delta of 2 reaches from 11 to
  // 13.
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const bounds = L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
  // The padding is taken off the map's full size, so an inset of 20 on both sides counts as 40.
  // The false asks for a level at which the region fits inside the map.
  return map.getBoundsZoom(bounds, false, L.point(inset * 2, inset * 2));
}

function shownRegion(map: L.Map): Region {
  const { lat, lng } = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

export default function BrowserMap(props: MapProps) {
  const { region, inset, position, zoomButtons, onMoveStart } = props;
  const place = useRef<HTMLDivElement>(null);
  // The initialiser runs at the first render, so gestures, zoom limits and label are read then and
  // the map outlives later renders.
  const [map] = useState(() => createMap(props));
  // A width of 0 means that no move has ended yet; the dot and the comparison in moveTo wait for
  // more.
  const [scene, setScene] = useState({ region, width: 0, height: 0 });

  const moveTo = (next: Region) => {
    // a region as wide as the one shown is another place at the same level
    const isAsWide = scene.width > 0 && next.latitudeDelta === scene.region.latitudeDelta;
    // Keeping the level avoids a jump in zoom when just the centre changes.
    const zoom = isAsWide ? map.getZoom() : zoomFor(map, next, inset);
    map.setView([next.latitude, next.longitude], zoom, { animate: false });
  };
  const settle = useRegion(props, moveTo);

  // These three are called from an effect that runs once per map. As effect events they see the
  // latest props and scene without being dependencies, which would tear the map down at each
  // change.
  const start = useEffectEvent(() => moveTo(region));
  const leave = useEffectEvent(() => onMoveStart?.());
  const arrive = useEffectEvent(() => {
    const { x: width, y: height } = map.getSize();
    // What settle returns, not the raw region, goes into scene, and the markers are worked out
    // anew from it.
    setScene({ region: settle(shownRegion(map)), width, height });
  });

  useEffect(() => {
    const container = map.getContainer();
    map.on('movestart', leave);
    map.on('moveend', arrive);
    place.current?.append(container);
    let isShown = false;
    const observer = new ResizeObserver(() => {
      // Leaflet remembers its size and has to be told when the element changes.
      map.invalidateSize({ animate: false });
      // The zoom level is derived from the map's size, so the first view needs a width. The flag
      // keeps later resizes from going back to the starting region.
      if (isShown || !map.getSize().x) return;
      isShown = true;
      start();
    });
    observer.observe(container);
    return () => {
      observer.disconnect();
      // Listeners go first, so a movement that remove stops can't call arrive any more.
      map.off().remove();
      container.remove();
    };
  }, [map]);

  return (
    <>
      <div ref={place} style={{ position: 'absolute', inset: 0 }} />
      {drawnMarkers(props, scene).map((marker, index) => (
        <Pin key={marker.id} map={map} marker={marker} order={index} onOpen={moveTo} />
      ))}
      {position && scene.width > 0 && <Here map={map} />}
      {(zoomButtons || position === 'with-button') && (
        <Buttons map={map} zoom={zoomButtons} here={position === 'with-button'} />
      )}
    </>
  );
}

function markerElement({ cluster }: DrawnMarker) {
  const element = document.createElement('div');
  element.className = cluster ? 'map-marker map-cluster' : 'map-marker';
  // The map's container is always left to right, so the marker's content takes the page's
  // direction back.
  element.dir = document.documentElement.dir;
  return element;
}

interface PinProps {
  map: L.Map;
  marker: DrawnMarker;
  order: number;
  onOpen: (region: Region) => void;
}

function Pin({ map, marker, order, onOpen }: PinProps) {
  // The element is kept while the effect below replaces the Leaflet marker around it, so the
  // content that React draws into it stays mounted.
  const [element] = useState(() => markerElement(marker));
  const { latitude, longitude, cluster } = marker;
  const open = useEffectEvent(() => cluster && onOpen(cluster.region));

  // As a dependency the count is compared by value, so a new cluster object with the same count
  // doesn't replace the marker.
  const count = cluster?.count;
  useEffect(() => {
    // Without a count the marker can't be pressed or reached by keyboard. Leaflet stacks markers
    // by their height on the screen plus the offset: the first pin at 600 pixels gets 600, the
    // second at 100 gets 1100 and lies on top.
    const pin = L.marker([latitude, longitude], {
      icon: L.divIcon({ html: element, className: '', iconSize: [0, 0] }),
      interactive: Boolean(count),
      keyboard: Boolean(count),
      title: count,
      zIndexOffset: order * 1000,
    }).addTo(map);
    pin.on('click', open);
    return () => void pin.remove();
  }, [map, element, latitude, longitude, count, order]);

  return createPortal(marker.view, element);
}

const TIME_LIMIT = 5000;
const currentPosition = () => location.position({ highAccuracy: false, timeLimit: TIME_LIMIT });

/** Where the device is: a blue dot, only when that needs no question. */
function Here({ map }: { map: L.Map }) {
  useEffect(() => {
    // The coordinates only fill the place until the position is known; the dot isn't on the map
    // before that.
    const dot = L.circleMarker([0, 0], {
      radius: 8,
      color: 'white',
      weight: 3,
      fillColor: '#4285f4',
      fillOpacity: 1,
      interactive: false,
    });
    let isGone = false;
    void (async () => {
      // Checking first keeps the browser from asking for permission just because a map is shown.
      if ((await permissions.check('location')) !== 'granted') return;
      const answer = await currentPosition();
      // The component may have gone during the wait, and the dot must not be added to a map that
      // was removed.
      if (isGone || !('found' in answer)) return;
      dot.setLatLng([answer.found.latitude, answer.found.longitude]).addTo(map);
    })();
    return () => {
      isGone = true;
      dot.remove();
    };
  }, [map]);
  return null;
}

function Buttons({ map, zoom, here }: { map: L.Map; zoom?: boolean; here: boolean }) {
  // Unlike the dot, a press on the button looks for the position without checking first, so the
  // browser may ask. Without a position the map stays where it is.
  const goHere = async () => {
    const answer = await currentPosition();
    if ('found' in answer) map.panTo([answer.found.latitude, answer.found.longitude]);
  };
  // The icon is hidden from assistive technology, so the label gives the button its name.
  const button = (label: string, icon: string, onClick: () => void) => (
    <button type="button" aria-label={label} title={label} onClick={onClick}>
      <svg viewBox="0 0 24 24" width="24" height="24" fill="currentColor" aria-hidden>
        <path d={icon} />
      </svg>
    </button>
  );
  return (
    <div className="map-buttons">
      {here && button(translate('own', 'my-position'), icons.here, () => void goHere())}
      {zoom && button(translate('own', 'zoom-in'), icons.plus, () => map.zoomIn())}
      {zoom && button(translate('own', 'zoom-out'), icons.minus, () => map.zoomOut())}
    </div>
  );
}
