/*
 * Lists the frequent questions as accordions on two levels: the outer items are topics, the inner
 * ones their questions with the answers. Pressing a heading on either level is reported through
 * the same event, with the heading's text as the title.
 */
import { StyleSheet, View } from 'react-native';

import { AccordionItem } from '@/components/accordion/accordion-item';
import type { SectionOf } from '@/core/onboarding/landing';
import { theme } from '@/theme/theme';

import { SectionTitle } from './section-title';
import { useLandingEvents } from './use-landing-events';

export function FaqSection({ section: { title, cards } }: { section: SectionOf<'faq'> }) {
  const { faqPressed } = useLandingEvents();
  // Titles and questions serve as React keys, so topics must differ within the section and
  // questions within a topic. The last question gets no dividing line, since the card's border
  // already closes it off.
  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      {cards.map((card) => (
        <AccordionItem
          key={card.title}
          title={card.title}
          icon={card.icon}
          customStyles={styles.card}
          onHeadingPress={() => faqPressed(card.title)}
        >
          {card.description.map(({ question, answer }, index) => (
            <AccordionItem
              key={question}
              title={question}
              description={answer}
              customStyles={index < card.description.length - 1 && styles.divided}
              onHeadingPress={() => faqPressed(question)}
            />
          ))}
        </AccordionItem>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 16, marginBottom: 16 },
  card: { paddingHorizontal: 16, borderWidth: 1, borderColor: theme['color-border'] },
  divided: { borderRadius: 0, borderBottomWidth: 1, borderColor: theme['color-border'] },
});
