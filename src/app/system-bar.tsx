import { StatusBar, StyleSheet, View } from 'react-native';

import { useInsets } from '@/components/screen/use-insets';
import { theme } from '@/theme/theme';

/** Phones draw their clock and signs right over the app, so the app lays a dark strip below them. */
export function SystemBar() {
  const { top } = useInsets();
  return (
    <>
      <StatusBar barStyle="light-content" />
      <View style={[styles.strip, { height: top }]} pointerEvents="none" />
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    backgroundColor: theme['color-background-titlebar'],
  },
});
