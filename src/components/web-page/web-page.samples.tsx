/*
 * Shows the web page screen with a long title, and with an empty address.
 */
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { settings } from '@/core/config/settings';

import { WebPageScreen } from './web-page-screen';

/**
 * The screen fills its parent, so it needs a box with a height.
 */
const page = (url: string, title?: string) => () => (
  <View style={{ height: 400 }}>
    <WebPageScreen url={url} title={title} onClose={() => {}} />
  </View>
);

export const webPageSamples: Samples = {
  'With a title': page(`${settings.site}/in/host/en/faq`, longText),
  'Without an address': page(''),
};
