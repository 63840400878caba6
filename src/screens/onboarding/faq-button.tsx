/*
 * Draws the pill-shaped button for the questions and leaves it to its parent where a press leads.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/**
 * Made once, outside the component: a new component type at each render would make React mount the
 * icon afresh.
 */
const Faq = picture('onboardingFaq', 24);

/** Leads to the page with all questions and answers. */
export const FaqButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    title="FAQ"
    left={<Faq />}
    onPress={onPress}
    testID="faq-button"
    style={styles.pill}
    textStyle={typography.button2Default}
  />
);

const styles = StyleSheet.create({
  pill: {
    columnGap: 6,
    paddingStart: 10,
    paddingEnd: 14,
    borderRadius: 22,
    backgroundColor: theme['color-background-section-primary'],
  },
});
