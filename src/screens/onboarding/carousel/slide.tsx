/*
 * Shows one slide as a card that is a single button: its cover on top, its words below on a panel
 * in the colour of its kind. The same entry of pageKinds supplies the Next component and the name
 * for analytics. A press tracks the click and opens OnboardingDetails with the kind, the order of
 * the slides and, for a map, its centre.
 */
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { track } from '@/core/analytics/analytics';
import type { OnboardingSlide, PageKind } from '@/core/onboarding/carousel';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';

import { pageKinds } from '../page-kinds';
import type { VisitorPlace } from '../use-visitor-place';

import { SlideCover } from './slide-cover';

interface Props {
  item: OnboardingSlide;
  place: VisitorPlace | undefined;
  screensOrder: PageKind[];
}

/** One reason to become a host, which opens to a page about it. */
export function Slide({ item, place, screensOrder }: Props) {
  const { sub_type: type, title, caption, cover } = item;
  const { color, Next, screenName } = pageKinds[type];
  const { navigate } = useAppNavigation();
  // Heights follow the window: with 800 the card is at least 480 high and its cover 268.8, and the
  // panel takes the rest.
  const height = useWindowDimensions().height * 0.6;

  const open = () => {
    void track('link_clicked', { activity: 'details_click', screenName });
    // Only a map cover has a centre to pass on. Otherwise this is undefined, and spreading it adds
    // no coordinates to the params.
    const centre = cover?.type === 'map' ? cover.center : undefined;
    navigate('OnboardingDetails', { type, screensOrder, ...centre });
  };
  return (
    <Pressable role="button" onPress={open} style={[styles.card, { minHeight: height }]}>
      {/* a map would keep the press for itself */}
      <View style={[styles.cover, { height: height * 0.56 }]}>
        <SlideCover cover={cover} place={place} />
      </View>
      <View style={[styles.panel, { backgroundColor: color }]}>
        <Text style={typography.h6Inverse}>{title}</Text>
        <Text style={[typography.body2Inverse, styles.caption]}>{caption}</Text>
        <Next />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 16,
    overflow: 'hidden',
    boxShadow: '0px 2px 8px rgba(0, 0, 0, .2)',
  },
  cover: { pointerEvents: 'none' },
  panel: { flex: 1, padding: 16 },
  caption: { flex: 1, marginVertical: 4 },
});
