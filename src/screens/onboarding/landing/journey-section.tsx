/*
 * Draws the opening section: a wide picture over a centred title, subtitle and info text, with no
 * state or events of its own.
 */
import { StyleSheet, Text, View } from 'react-native';

import { picture } from '@/components/pictures/picture';
import type { SectionOf } from '@/core/onboarding/landing';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

const Hosts = picture('landing');

export const JourneySection = ({
  section,
}: {
  section: SectionOf<'start_entrepreneurial_journey'>;
}) => (
  <View style={styles.section}>
    <Hosts style={styles.picture} resizeMode="cover" />
    <Text role="heading" style={[typography.h4Default, styles.title]}>
      {section.title}
    </Text>
    <Text style={[typography.subheadDefault, styles.text]}>{section.subtitle}</Text>
    <Text style={[typography.body2Secondary, styles.text]}>{section.info}</Text>
  </View>
);

/**
 * The picture's height follows its width at 1.85 until the cap of 190, which is reached at a width
 * of about 351. Beyond that the box is wider than the ratio, and "cover" crops the picture instead
 * of stretching it.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', rowGap: 6, paddingHorizontal: 16, paddingBottom: 24 },
  picture: {
    width: '100%',
    aspectRatio: 1.85,
    maxHeight: 190,
    marginBottom: 10,
    borderRadius: 16,
    backgroundColor: theme['color-background-section'],
  },
  title: { color: theme['color-text-primary'], textAlign: 'center' },
  text: { textAlign: 'center' },
});
