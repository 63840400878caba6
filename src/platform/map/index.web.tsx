import { lazy, Suspense } from 'react';
import { View } from 'react-native';

import type { MapProps } from './types';

/** The map's code is big: it loads when a map is first shown, however long the network takes. */
const load = (): Promise<typeof import('./browser-map')> =>
  import('./browser-map').catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return load();
  });
const BrowserMap = lazy(load);

export const Map = (props: MapProps) => (
  <View style={[{ backgroundColor: '#f2efe9', overflow: 'hidden' }, props.style]}>
    <Suspense>
      <BrowserMap {...props} />
    </Suspense>
  </View>
);
