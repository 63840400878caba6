import { Image, type ImageProps } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { PictureName } from '@/assets/velmora-pictures';
import { layoutDirection } from '@/platform/layout-direction';

export type PictureProps = Omit<ImageProps, 'source'>;

/** These point along the line of reading, so they turn around with it. */
const turns = /^(arrow|chevron)(Left|Right)|^nextButton/;

/** A component that draws one of the edition's pictures; with a size always as large. */
export function picture(name: PictureName, fixedWidth?: number, fixedHeight = fixedWidth) {
  const points = turns.test(name);
  return function Picture({ style, width, height, ...image }: PictureProps) {
    const turned = points && layoutDirection.isRightToLeft();
    const given = fixedWidth
      ? { width: fixedWidth, height: fixedHeight }
      : [{ width, height }, style];
    return (
      <Image
        {...image}
        {...(fixedWidth && { resizeMode: 'contain' as const })}
        source={pictures[name]}
        style={[given, turned && { transform: [{ scaleX: -1 }] }]}
      />
    );
  };
}
