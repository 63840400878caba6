/*
 * Shows the heading with a short translated text and with a long one, where the rules shrink and
 * the text wraps.
 */
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { translate } from '@/translations/translate';

import { SectionHeading } from './section-heading';

export const sectionHeadingSamples: Samples = {
  'Short and long': () => (
    <View>
      <SectionHeading heading={translate('home', 'your-bookings')} />
      <SectionHeading heading={longText} />
    </View>
  ),
};
