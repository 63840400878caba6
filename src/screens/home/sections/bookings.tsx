/*
 * Shows the newer booking cards as a page section, but only where `showsNewScreen` holds. The
 * landing page flag picks the layout of the cards and of their placeholder alike.
 */
import { useRoute } from '@react-navigation/native';

import {
  BookingCardsLoader,
  OldBookingCardsLoader,
} from '@/components/bookings/booking-cards-loaders';
import { HomepageBookingCards } from '@/components/bookings/homepage-booking-cards';
import { showsNewScreen } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

import { useHome } from '../home-context';
import type { PageSection } from '../section-list';

const isLandingPage = ({ Home }: RootState) => Home.configInfo.new_landing_page_enabled;

function Bookings() {
  const route = useRoute();
  const { maySurvey } = useHome();
  return (
    <HomepageBookingCards
      route={route}
      newLandingPageEnabled={useAppSelector(isLandingPage)}
      maySurvey={maySurvey}
    />
  );
}

export const bookings: PageSection = {
  // Where `showsNewScreen` is false, the section is neither loading nor filled, which leaves the
  // place to the sections in `older-layout.tsx` that test the opposite. Both tests have to change
  // together, or bookings show twice or not at all.
  isLoading: (state) => showsNewScreen(state) && state.NewBooking.isHomeFetching !== false,
  hasContent: (state) =>
    showsNewScreen(state) && Boolean(state.NewBooking.homeItems?.bookings?.length),
  Content: Bookings,
  // Reads the same flag as the cards, so the placeholder matches the layout that follows it.
  Placeholder: () =>
    useAppSelector(isLandingPage) ? <BookingCardsLoader /> : <OldBookingCardsLoader />,
};
