import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useColumnMargin } from '@/components/screen/use-column-width';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { BackButton } from './back-button';

interface Side {
  tintColor?: string;
}

/** What routes and screens tell about their header, under the navigation library's names. */
export interface HeaderOptions {
  headerShown?: boolean;
  title?: string;
  headerTitle?: string | ((props: { children: string }) => ReactNode);
  headerStyle?: { backgroundColor?: string };
  headerTintColor?: string;
  headerLeft?: (props: Side) => ReactNode;
  headerRight?: (props: Side) => ReactNode;
}

/** The header of every screen that doesn't draw its own. A long title wraps; nothing is cut. */
export function ScreenHeader({ options }: { options: object }) {
  const { top } = useSafeAreaInsets();
  const {
    title = '',
    headerTitle,
    headerStyle,
    headerTintColor: tintColor = theme['color-icon-inverse'],
    headerLeft,
    headerRight,
  }: HeaderOptions = options;
  // without a title it is but a way back, which then stands over the page's column
  const margin = useColumnMargin();
  const paddingStart = title || headerTitle ? 0 : margin;
  return (
    <View style={[styles.header, { paddingTop: top, paddingStart }, headerStyle]}>
      {headerLeft ? headerLeft({ tintColor }) : <BackButton color={tintColor} />}
      <View style={styles.title}>
        {typeof headerTitle === 'function' ? (
          headerTitle({ children: title })
        ) : (
          <Text role="heading" style={[typography.subheadDefault, { color: tintColor }]}>
            {headerTitle ?? title}
          </Text>
        )}
      </View>
      {headerRight?.({ tintColor })}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingEnd: 8,
    backgroundColor: theme['color-background-titlebar'],
  },
  title: { flex: 1, paddingVertical: 8, paddingHorizontal: 6 },
});
