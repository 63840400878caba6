/*
 * Lists the questions as accordion items under a heading and keeps the index of the open one, so
 * that opening another closes it. A press on a heading goes through toggle, which sets that index
 * and reports openings but not closings.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { AccordionItem } from '@/components/accordion/accordion-item';
import type { Faq } from '@/core/onboarding/details';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { PageHeading, type Report } from './page-parts';

/** Questions, of which one at a time shows its answer. */
export function FaqList({ faqs, report }: { faqs: Faq[]; report: Report }) {
  // Undefined while all are closed, as at the start. 0 is the first question, so compare it with
  // an index instead of testing for truth.
  const [open, setOpen] = useState<number>();

  // With question 0 open, a press on index 1 opens that one and reports faq_2_opened, as the names
  // count from one. Another press on it sets undefined and reports nothing. Both lines read open
  // as it was at the render, so their order doesn't matter.
  const toggle = (index: number) => {
    setOpen(open === index ? undefined : index);
    if (open !== index) report(`faq_${index + 1}_opened`);
  };
  return (
    <>
      <PageHeading>{translate('onboarding', 'faqs').toUpperCase()}</PageHeading>
      <View style={styles.list}>
        {faqs.map(({ icon, question, answer }, index) => (
          <AccordionItem
            key={index}
            title={question}
            description={answer}
            icon={icon ?? pictures.faqCar}
            isOpen={open === index}
            onHeadingPress={() => toggle(index)}
            customStyles={styles.item}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: 16 },
  item: { paddingHorizontal: 12, borderWidth: 1, borderColor: theme['color-border'] },
});
