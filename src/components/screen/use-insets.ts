import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the window loses at its edges to the status bar, a notch or the home indicator. */
export const useInsets = () =>
  useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;
