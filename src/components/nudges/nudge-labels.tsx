/*
 * Draws each label as a title over a text, in a pair of colours looked up by its type. The result
 * is a bare list without a wrapper, so the parent decides how the labels are laid out.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { NudgeLabel } from '@/core/home/card-types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/**
 * Background first, then text colour. A label type added to the card types needs an entry here,
 * because the pair is destructured straight from the lookup.
 */
const looks = {
  warning_label: ['color-background-section-warning', 'color-text-warning'],
  critical_label: ['color-background-section-error', 'color-text-error'],
  info_label: ['color-background-section-primary', 'color-text-primary'],
  unknown: ['color-background-section', 'color-text-default'],
} as const;

/** Short coloured notes, one below the other. */
export const NudgeLabels = ({ labels }: { labels: NudgeLabel[] }) =>
  labels.map(({ type, title, text }, index) => {
    // A label without a type takes the neutral pair.
    const [background, colour] = looks[type ?? 'unknown'];
    return (
      <View key={index} style={[styles.label, { backgroundColor: theme[background] }]}>
        <Text style={[typography.title2Default, { color: theme[colour] }]}>{title}</Text>
        <Text style={[typography.captionDefault, { color: theme[colour] }]}>{text}</Text>
      </View>
    );
  });

const styles = StyleSheet.create({
  label: { gap: 2, paddingHorizontal: 16, paddingVertical: 10 },
});
