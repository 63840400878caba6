/*
 * Draws the sign-in pictures, built once at load; only the dark logo depends on the edition.
 */
import { editionFlavor, tenantWord } from '@/platform/device/tenant-word';

import { picture } from './picture';

/**
 * Both words have to match; with either one different the plain black logo is used.
 */
const isHostApp = tenantWord === 'velmora' && editionFlavor === 'pelio';

/** The sign-in screens' pictures. */
export const LoginImages = {
  LogoBlack: isHostApp ? picture('hostLogoDark', 180, 70) : picture('logoBlack'),
  Otp: picture('otp'),
  ChangePassword: picture('changePassword'),
  LogoApple: picture('signInApple', 32),
  LogoGoogle: picture('signInGoogle', 32),
  LogoFacebook: picture('signInFacebook', 32),
};
