/*
 * Gives two samples of the accordion item, a plain one and one that nests two more items under a
 * picture and a long title.
 */
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { settings } from '@/core/config/settings';
import { theme } from '@/theme/theme';

import { AccordionItem } from './accordion-item';

/**
 * No sample passes isOpen, so each item keeps its own state and starts closed. The long title
 * shows how text wraps between the picture and the chevron.
 */
export const accordionItemSamples: Samples = {
  'With a description': () => (
    <AccordionItem title="Who pays for the fuel?" description="The guest pays for the fuel." />
  ),
  'With items inside, a picture and a long title': () => (
    <View style={{ padding: 16, backgroundColor: theme['color-background-section'] }}>
      <AccordionItem
        title={longText}
        icon={`${settings.vlApiHost}/pictures/flag-india.png`}
        customStyles={{ paddingHorizontal: 16 }}
      >
        <AccordionItem title="First question" description={longText} />
        <AccordionItem title="Second question" description={longText} />
      </AccordionItem>
    </View>
  ),
};
