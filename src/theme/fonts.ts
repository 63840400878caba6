import { Platform } from 'react-native';

/**
 * The app's faces. iOS knows the regular one only by the name that stands in the font's file;
 * everywhere else the build declares these names (app.config.ts, load-fonts.web.ts).
 */
export const fonts = {
  regular: {
    fontFamily: Platform.OS === 'ios' ? 'IBM Plex Sans' : 'IBMPlexSans',
    fontWeight: 'normal',
  },
  medium: { fontFamily: 'IBMPlexSans-Medium', fontWeight: '500' },
  semiBold: { fontFamily: 'IBMPlexSans-SemiBold', fontWeight: '600' },
} as const;
