/*
 * Lays out a details page whose sections are either lists of questions or rows of cards.
 */
import { StyleSheet, View } from 'react-native';

import { FaqList } from './faq-list';
import { Cover, MediaCards, type PageProps, type Report, TitleBand } from './page-parts';

/**
 * Questions win where a section has both, and a section with neither becomes a row without cards.
 * The keys are positions, which suits sections that keep their order.
 */
export const SafetyPage = ({ data, color, report }: PageProps & { report: Report }) => (
  <View style={styles.page}>
    <Cover data={data} />
    <TitleBand data={data} color={color} />
    {data.sections.map((section, index) =>
      section.faqs ? (
        <FaqList key={index} faqs={section.faqs} report={report} />
      ) : (
        <MediaCards
          key={index}
          title={section.title}
          cards={section.cards ?? []}
          pictureHeight={100}
          report={report}
        />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({ page: { paddingBottom: 24 } });
