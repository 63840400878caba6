import type { ComponentType } from 'react';

/**
 * What the gallery shows of a widget: one component for each state, by the state's name. They stand
 * beside the widget in `<widget>.samples.tsx` and are named in src/app/gallery/widgets.ts.
 */
export type Samples = Record<string, ComponentType>;

/** As long as texts get in the app's languages. */
export const longText =
  'Kontrolin ang presyo, mga petsa at lokasyon ng iyong sasakyan mula sa iisang lugar, kahit kailan';
