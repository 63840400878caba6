import { type ImageSourcePropType, PixelRatio, Platform } from 'react-native';

import { tenantWord } from '@/platform/device/tenant-word';

import { krmotorPictures } from './krmotor-pictures';
import { type PictureName, velmoraPictures } from './velmora-pictures';

/**
 * A browser build names every picture at 1x, although the sharper files lie beside it: ask for the
 * one that fits the screen. Phones choose by themselves.
 */
function forScreen(picture: ImageSourcePropType): ImageSourcePropType {
  const density = Math.min(3, Math.ceil(PixelRatio.get()));
  if (Platform.OS !== 'web' || density < 2) return picture;
  const { uri, ...size } = picture as { uri: string; width: number; height: number };
  return { ...size, uri: uri.replace(/\.png$/, `@${density}x.png`) };
}

/** The running edition's pictures; the operator's where the edition has none of its own. */
export const pictures = Object.fromEntries(
  Object.entries({ ...velmoraPictures, ...(tenantWord === 'krmotor' && krmotorPictures) }).map(
    ([name, picture]) => [name, forScreen(picture)],
  ),
) as Record<PictureName, ImageSourcePropType>;
