/*
 * Shows a map of hosts and, below it, the page's title, a search for another place and the hosts'
 * testimonials. useMapArea ties map and search together: it supplies the map's region and the name
 * on the search button, and takes in where the map settled and what was picked in PlacesSheet. It
 * also gets setArea, through which the page of another area is asked for.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Card } from '@/components/card/card';
import { CardRow } from '@/components/card/card-row';
import { Icon } from '@/components/icon/icon';
import { PlacesSheet } from '@/components/places/places-sheet';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { VideoPlayer } from '@/components/video/video-player';
import type { HostStory } from '@/core/onboarding/details';
import { device } from '@/platform/device';
import type { Coordinates } from '@/platform/location/types';
import { Map } from '@/platform/map';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { hostMarkers } from '../../host-marker';
import type { VisitorPlace } from '../../use-visitor-place';
import { PageHeading, type PageProps, type Report, TitleBand } from '../page-parts';

import { type Area, useMapArea } from './use-map-area';

/**
 * Latitude span at the start. The longitude span is scaled by the window's width over its height,
 * so 400 by 800 gives half of this.
 */
const SPAN = 0.018011202968246248;

interface Props extends PageProps {
  /**
   * May be undefined, and the map can do without it, since centre is there in any case.
   */
  place: VisitorPlace | undefined;
  /** Where the map begins. */
  centre: Coordinates;
  report: Report;
  /** Asks for the page of another area. */
  setArea: (area: Area) => void;
  /** The page holds still while the map is moved. */
  setScrolls: (scrolls: boolean) => void;
}

/** What hosts around a place earn. */
export function NearbyHosts({ data, color, place, centre, report, setArea, setScrolls }: Props) {
  const { width, height } = useWindowDimensions();
  const start = {
    ...centre,
    latitudeDelta: SPAN,
    longitudeDelta: (SPAN * width) / height,
  };
  // settle takes the area on which the map has come to rest, and pick takes the address from the
  // sheet.
  const { region, name, settle, pick } = useMapArea({ start, place, setArea, report });
  // Only opens and closes the sheet; the chosen address goes to pick and not into this state.
  const [isSearching, setIsSearching] = useState(false);
  // Decides whether a gesture may zoom the map, and how high the sheet is. The zoom buttons don't
  // depend on it.
  const isIos = device.platform === 'ios';
  return (
    <View style={styles.page}>
      <Map
        label={translate('own', 'hosts-nearby')}
        region={region}
        markers={hostMarkers(data.host_details)}
        clusters={{ radius: 4, color: '#6f81d6' }}
        gestures={{ rotate: false, zoom: isIos }}
        zoomButtons
        position="shown"
        minZoom={12}
        maxZoom={20}
        inset={30}
        onMoveStart={() => setScrolls(false)}
        onSettled={(shown) => {
          // The settled area is handed on first, then the page is released. Without the second
          // call it would stay still after a move, since onMoveStart has stopped it.
          settle(shown);
          setScrolls(true);
        }}
        style={styles.map}
      />
      <TitleBand data={data} color={color} />
      <Button onPress={() => setIsSearching(true)} style={styles.place}>
        <Icon name="map-marker-outline" color={theme['color-icon-primary']} />
        <Text style={[typography.body2Default, styles.name]}>
          {name || translate('onboarding', 'select-location')}
        </Text>
        <Icon name="magnify" />
      </Button>
      {data.info && <Text style={[typography.body2Secondary, styles.info]}>{data.info}</Text>}

      <PageHeading>{translate('onboarding', 'hear-it-from-the-hosts')}</PageHeading>
      <CardRow
        items={data.testimonials}
        keyOf={({ name: host }) => host}
        onScroll={() => report('testimonial_carousel_scrolled')}
      >
        {(story) => <Story {...story} onPlay={() => report('testimonial_played')} />}
      </CardRow>

      <PlacesSheet
        isOpen={isSearching}
        close={() => setIsSearching(false)}
        height={isIos ? 700 : 320}
        label={translate('onboarding', 'enter-location')}
        city={place?.city ?? 'bangalore'}
        setAddress={pick}
      />
    </View>
  );
}

/**
 * A card takes 0.8 of the column, 320 of 400, so that the edge of the next one can be seen beside
 * it. The width comes from a hook, so Story has to be drawn as a component and not called as a
 * plain function.
 */
const Story = ({ video_id, title, subtexts, onPlay }: HostStory & { onPlay: () => void }) => (
  <Card style={[styles.story, { width: useColumnWidth() * 0.8 }]}>
    <VideoPlayer video={video_id} label={title ?? ''} onPlay={onPlay} style={styles.video} />
    <Text style={typography.captionSecondary}>{title}</Text>
    <Text style={typography.title1Default}>{subtexts?.desc1}</Text>
    <Text style={typography.body2Secondary}>{subtexts?.desc2}</Text>
  </Card>
);

/**
 * The map has a fixed height because it stands in the page's vertical scroll view, where there is
 * no given height for it to fill.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  map: { height: 430 },
  place: {
    columnGap: 12,
    margin: 16,
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-icon-inactive'],
  },
  name: { flex: 1 },
  info: {
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: theme['color-background-section'],
  },
  story: { rowGap: 4, padding: 12 },
  video: { height: 140, marginBottom: 8 },
});
