/*
 * Shows one row that opens the page of frequent questions in a web view. The address of that page
 * depends on the locale in the store, so a change of language leads to another page without any
 * change in the section's data.
 */
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { faqPageFor } from '@/core/onboarding/faq-page';
import type { SectionOf } from '@/core/onboarding/landing';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';

import { useLandingEvents } from './use-landing-events';

const Chevron = picture('chevronRight');

export function MoreQuestionsSection({ section }: { section: SectionOf<'more_questions'> }) {
  const locale = useAppSelector(({ Locale }) => Locale.locale);
  const { navigate } = useAppNavigation();
  const { moreQuestions } = useLandingEvents();
  return (
    <Button
      style={styles.row}
      onPress={() => {
        // Navigation comes first and the report follows; the report is not awaited, so it can't
        // delay the page.
        navigate('CustomWebView', { url: faqPageFor(locale), title: 'FAQs' });
        moreQuestions();
      }}
    >
      <Text style={[typography.title1Default, styles.title]}>{section.title}</Text>
      <Chevron width={24} height={24} />
    </Button>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, marginHorizontal: 16, marginBottom: 24 },
  title: { flex: 1 },
});
