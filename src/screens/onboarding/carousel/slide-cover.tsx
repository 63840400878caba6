/*
 * Turns a slide's cover into one of three views by its type: a picture, a sketch of monthly
 * earnings or a map of hosts. A missing cover draws nothing. The map is there to be looked at,
 * with its gestures switched off, and it is centred on the visitor's place once that is known.
 */
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import type { SlideCover as Cover } from '@/core/onboarding/carousel';
import { Map } from '@/platform/map';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { hostMarkers } from '../host-marker';
import type { VisitorPlace } from '../use-visitor-place';
import { usualCentre } from '../usual-centre';

/**
 * Latitude span of the map. The longitude span follows from it and the window's proportions: a
 * window of 400 by 800 gets half as many degrees across as down.
 */
const SPAN = 0.027016074564365798;

interface Props {
  cover: Cover | undefined;
  place: VisitorPlace | undefined;
}

export function SlideCover({ cover, place }: Props) {
  const { width, height } = useWindowDimensions();
  if (cover?.type === 'image') return <Image source={{ uri: cover.src }} style={styles.fill} />;
  if (cover?.type === 'earnings') return <EarningsCover {...cover} />;
  if (cover?.type === 'map') {
    // The later spread wins: a center from the cover replaces the usual one, and spreading an
    // undefined center changes nothing.
    const { latitude, longitude } = { ...usualCentre, ...cover.center };
    return (
      <Map
        label={translate('own', 'hosts-nearby')}
        region={{
          latitude: place?.latitude || latitude,
          longitude: place?.longitude || longitude,
          latitudeDelta: SPAN,
          longitudeDelta: (SPAN * width) / height,
        }}
        markers={hostMarkers(cover.markers_data)}
        gestures={{ scroll: false, zoom: false, tilt: false, rotate: false }}
        position="shown"
        maxZoom={19}
        inset={20}
        style={styles.fill}
      />
    );
  }
  return null;
}

type Earnings = Extract<Cover, { type: 'earnings' }>;

/**
 * An amount of 0 leaves its line out just like a missing one. The explicit null matters, because
 * React Native can't draw a bare number outside a Text.
 */
const EarningsCover = ({ title, img, currency = '', monthlyAmount, caption }: Earnings) => (
  <View style={[styles.fill, styles.earnings]}>
    <Text style={[typography.title1Default, styles.title]}>{title}</Text>
    <Image source={{ uri: img }} resizeMode="contain" style={styles.picture} />
    {monthlyAmount ? (
      <Text style={typography.h6Default}>
        {`${currency}${monthlyAmount.toLocaleString()} / month`}
      </Text>
    ) : null}
    <Text style={typography.body2Secondary}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  earnings: {
    alignItems: 'center',
    padding: 16,
    backgroundColor: theme['color-background-white'],
  },
  title: { textTransform: 'capitalize', textAlign: 'center' },
  picture: { flex: 1, width: '100%', marginVertical: 8 },
});
