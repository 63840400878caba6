/*
 * Puts the host's bookings on the dashboard and opens a waiting survey when it may. Bookings,
 * section titles and survey all come from homeItems in the store. HomepageBookingCards reads them,
 * picks one of two layouts and hands it the shared card props; the layouts only differ in how they
 * sort bookings into lists. The survey runs beside this and depends on the store's flag, not on
 * the layout.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SectionHeading } from '@/components/section-heading/section-heading';
import { setFeedbackRedirection } from '@/core/bookings/bookings-actions';
import type { BookingRecord } from '@/core/bookings/types';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { appPageToScreenName, type NavigateAnywhere } from '@/navigation/routes/page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { BookingCardFlatlist } from './booking-card-flatlist';
import type { CardRoute } from './open-drop-off';
import { useBookingCallbacks } from './use-booking-callbacks';

interface Props {
  route: CardRoute;
  newLandingPageEnabled?: boolean;
  /** False while something else asks for the host's attention: a survey then waits. */
  maySurvey?: boolean;
}

/** The bookings of the dashboard: by kind under chips, or in the older layout one row for each kind. */
export function HomepageBookingCards({ route, newLandingPageEnabled, maySurvey = true }: Props) {
  // Stands before the early return below, so a survey opens even when there are no bookings.
  useSurvey(maySurvey);
  const callbacks = useBookingCallbacks(route);
  const { sections = {}, bookings = [] } =
    useAppSelector(({ NewBooking }) => NewBooking.homeItems) ?? {};
  if (!bookings.length) return null;

  // Both layouts are defined outside this component and keep their identity between renders, so
  // the chosen chip survives a refresh of the bookings.
  const Layout = newLandingPageEnabled ? BookingTabs : OldBookingCardsView;
  return <Layout sections={sections} bookings={bookings} card={{ route, ...callbacks }} />;
}

/** Opens the survey that came with the bookings, once in a run of the app. */
function useSurvey(isFree: boolean) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const survey = useAppSelector(({ NewBooking }) => NewBooking.homeItems?.feedback_survey_object);
  const isOpened = useAppSelector(({ NewBooking }) => NewBooking.isFeedbackRedirected);
  // Turns false again once the flag is set, which is what makes the survey open only once.
  const isDue = isFree && !isOpened && survey !== undefined;

  // An effect event reads the latest survey and navigate without making them dependencies, so a
  // refresh that brings a new survey object doesn't run the effect again.
  const open = useEffectEvent(() => {
    // Set before the page is looked up, so a survey whose page has no screen counts as opened too
    // and isn't tried again.
    dispatch(setFeedbackRedirection());
    const screen = appPageToScreenName(survey?.app_page);
    const params = { touchPoint: survey?.touch_point, bookingId: survey?.booking_id };
    if (screen) (navigate as NavigateAnywhere)(screen, params);
  });
  useEffect(() => {
    if (isDue) open();
  }, [isDue]);
}

interface LayoutProps {
  sections: Record<string, string>;
  bookings: BookingRecord[];
  /**
   * What every card receives alike, whichever list it stands in.
   */
  card: { route: CardRoute } & ReturnType<typeof useBookingCallbacks>;
}

function BookingTabs({ sections, bookings, card }: LayoutProps) {
  // Undefined until a chip is pressed; the first tab is shown until then.
  const [chosen, setChosen] = useState<string>();
  // The chips follow the order of the keys in sections, and a section without bookings gets no
  // chip.
  const tabs = Object.entries(sections)
    .map(([key, title]) => ({
      key,
      title,
      items: bookings.filter(({ booking_type }) => booking_type === key),
    }))
    .filter(({ items }) => items.length > 0);
  // the chosen kind may be gone after a refresh
  const shown = tabs.find(({ key }) => key === chosen) ?? tabs[0];
  // There may be no tabs at all, when no booking's type matches a section. The chips may still
  // read shown.key, as their map then never runs, but the list needs its check. Its key gives each
  // kind a fresh list instead of reusing the last one.
  return (
    <View>
      <SectionHeading heading={translate('home', 'your-bookings')} customStyles={styles.heading} />
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tabs.map(({ key, title, items }) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="tab"
            aria-selected={key === shown.key}
            activeOpacity={0.6}
            onPress={() => setChosen(key)}
            style={styles.target}
          >
            <Text
              style={[
                key === shown.key ? typography.captionInverse : typography.captionDefault,
                styles.chip,
                key === shown.key && styles.chosen,
              ]}
            >{`${title} (${items.length})`}</Text>
          </TouchableOpacity>
        ))}
      </ScrollView>
      {shown && (
        <BookingCardFlatlist
          key={shown.key}
          {...card}
          items={shown.items}
          currentSection={shown.key}
        />
      )}
    </View>
  );
}

/**
 * A booking with action_card goes only to the section whose key contains "action", and the others
 * leave it out, so it isn't shown twice. An upcoming booking with action_card thus stands under
 * action_items and not under upcoming.
 */
const OldBookingCardsView = ({ sections, bookings, card }: LayoutProps) => (
  <View>
    {Object.entries(sections).map(([key, title]) => (
      <BookingCardFlatlist
        key={key}
        {...card}
        isOld
        sectionTitle={title}
        currentSection={key}
        items={bookings.filter(({ action_card, booking_type }) =>
          key.includes('action') ? action_card : booking_type === key && !action_card,
        )}
      />
    ))}
  </View>
);

/**
 * The target keeps a height of 44 for the finger, while the chip inside it may be lower.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: 8 },
  tabs: { gap: 8, paddingHorizontal: 16, marginBottom: 8 },
  target: { minHeight: 44, justifyContent: 'center' },
  chip: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 20,
    overflow: 'hidden',
    textTransform: 'capitalize',
    backgroundColor: theme['color-background-section'],
  },
  chosen: { backgroundColor: theme['color-background-titlebar'] },
});
