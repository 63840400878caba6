/*
 * Lays out a details page that has a row of figures between the title and the cards. Everything
 * comes from the page's data, in the order it has there.
 */
import { StyleSheet, Text, View } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Cover, MediaCards, type PageProps, type Report, TitleBand } from './page-parts';

/**
 * The label is the key of a figure, so labels must differ within a page. Each figure takes an
 * equal share of the width: with three of them, a third. Sections without cards are left out, so
 * one that has only questions doesn't appear here.
 */
export const WelcomePage = ({ data, color, report }: PageProps & { report: Report }) => (
  <View style={styles.page}>
    <Cover data={data} />
    <TitleBand data={data} color={color} />
    {data.info && <Text style={[typography.captionSecondary, styles.info]}>{data.info}</Text>}
    <View style={styles.stats}>
      {data.stats.map(({ text, label }) => (
        <View key={label} style={styles.stat}>
          <Text style={typography.h6Inverse}>{text}</Text>
          <Text style={[typography.captionInverse, styles.label]}>{label}</Text>
        </View>
      ))}
    </View>
    {data.sections.map(
      (section, index) =>
        section.cards && (
          <MediaCards
            key={index}
            title={section.title}
            cards={section.cards}
            pictureHeight={150}
            report={report}
          />
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  info: { paddingHorizontal: 16, paddingVertical: 8 },
  stats: {
    flexDirection: 'row',
    paddingVertical: 16,
    backgroundColor: theme['color-background-base'],
  },
  stat: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
