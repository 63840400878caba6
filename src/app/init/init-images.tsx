/*
 * Makes picture components for the start screens from the shared picture set, choosing the logo
 * once, when the module loads, by the bundle's flavor.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { pictures } from '@/assets/pictures';
import { bundleFlavor } from '@/core/config/tenant-settings';

interface PictureProps {
  style?: StyleProp<ImageStyle>;
}

const isHostApp = bundleFlavor.flavor === 'pelio';

/**
 * The fixed style comes last, so its width and height win over those a caller passes.
 */
const picture = (source: keyof typeof pictures, fixed?: ImageStyle) =>
  function Picture({ style }: PictureProps) {
    return <Image source={pictures[source]} style={[style, fixed]} resizeMode="contain" />;
  };

/** The pictures of the start; the host app has a logo of its own. */
export const InitImages = {
  LogoBlack: isHostApp
    ? picture('hostLogoStacked', { width: 80, height: 50 })
    : picture('logoBlack'),
  Car: picture('loadingCar'),
  Offline: picture('offline'),
};
