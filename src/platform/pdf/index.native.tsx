/*
 * Shows a document inside a labelled box, passing its address through `webAddress` first. When the
 * viewer reports an error it is taken away, and the box keeps its room and its label.
 */
import { useState } from 'react';
import { View } from 'react-native';
import PdfView from 'react-native-pdf';

import { webAddress } from '../web-view/address';

import type { Pdf as PdfType, PdfProps } from './types';

export const Pdf: PdfType = ({ url, label }: PdfProps) => {
  // Stays true until the component unmounts, so later renders don't mount the failed viewer again.
  const [failed, setFailed] = useState(false);
  return (
    <View style={{ flex: 1 }} accessibilityLabel={label}>
      {!failed && (
        <PdfView
          // a document's address isn't checked by the library, and by default no certificate either
          source={{ uri: webAddress(url), cache: true }}
          trustAllCerts={false}
          fitPolicy={0}
          onError={() => setFailed(true)}
          style={{ flex: 1, backgroundColor: 'transparent' }}
        />
      )}
    </View>
  );
};
