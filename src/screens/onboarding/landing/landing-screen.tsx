/*
 * Puts the landing page together from a list of sections that is fetched with the page. The list
 * decides which sections appear and in what order; a table maps each section's key to the
 * component that draws it. The fetched cars are handed down alongside, and the header and the
 * login button stay outside the part that depends on loading.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { ResourceView } from '@/components/resource-view/resource-view';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import type { LandingSection, SectionOf } from '@/core/onboarding/landing';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { OnboardingHeader } from '../frame/onboarding-header';
import { useLoginRoute } from '../use-login-route';

import { BenefitsSection } from './benefits-section';
import { CalculatorSection, type CalculatorCars } from './calculator-section';
import { FaqSection } from './faq-section';
import { JourneySection } from './journey-section';
import { LandingPlaceholder } from './landing-placeholder';
import { MoreQuestionsSection } from './more-questions-section';
import { TestimonialsSection } from './testimonials-section';
import { useLanding } from './use-landing';
import { useLandingEvents } from './use-landing-events';

/**
 * Ties each key to a component that accepts exactly that kind of section. A key added to
 * LandingSection fails to compile until the table below has a component for it.
 */
type Sections = {
  [Key in LandingSection['key']]: ComponentType<{ section: SectionOf<Key>; cars: CalculatorCars }>;
};

const sections: Sections = {
  start_entrepreneurial_journey: JourneySection,
  earning_calculator: CalculatorSection,
  benefits: BenefitsSection,
  testimonials: TestimonialsSection,
  faq: FaqSection,
  more_questions: MoreQuestionsSection,
};

/** The first page that a new host sees. It leads to signing up. */
export function LandingScreen() {
  // The page and the cars are separate resources: only the page's status decides between
  // placeholder, error and content, while the calculator's search deals with the status of the
  // cars.
  const { page, cars } = useLanding();
  // Every scroll event that arrives is reported, so the throttle of 300 ms on the ScrollView is
  // what limits their number.
  const { report, scrolled } = useLandingEvents();
  const { navigate } = useAppNavigation();
  const login = useLoginRoute();
  return (
    <ScreenWrapper>
      <OnboardingHeader place="landing" />
      <ResourceView
        status={page.status}
        hasData={Boolean(page.data)}
        onRetry={page.reload}
        placeholder={<LandingPlaceholder />}
      >
        <ScrollView onScroll={scrolled} scrollEventThrottle={300}>
          {page.data?.map((section, index) => {
            // TypeScript can't see that the section and the component looked up by its key belong
            // together, hence the cast. The Sections type has already checked each pair. All
            // components receive the cars, though only the calculator reads them.
            const Section = sections[section.key] as ComponentType<object>;
            return <Section key={index} {...{ section, cars }} />;
          })}
        </ScrollView>
      </ResourceView>
      <View style={styles.foot}>
        <Button
          title={translate('new-onboarding-landing', 'bottom-cta')}
          onPress={() => {
            // Reported before leaving for the route that useLoginRoute has chosen.
            report('main_cta_login');
            navigate(login);
          }}
          look="primary"
        />
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  foot: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
  },
});
