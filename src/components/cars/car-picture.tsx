import { useState } from 'react';
import { Image, type ImageProps } from 'react-native';

import { pictures } from '@/assets/pictures';

interface Props extends Omit<ImageProps, 'source'> {
  address?: string;
}

/** A car's own picture, or the drawing of a car when it has none or it doesn't load. */
export function CarPicture({ address, ...image }: Props) {
  const [failed, setFailed] = useState<string>();
  const source = address && address !== failed ? { uri: address } : pictures.defaultCar;
  return <Image {...image} source={source} onError={() => setFailed(address)} />;
}
