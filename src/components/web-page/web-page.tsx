import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { webViews } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';
import { theme } from '@/theme/theme';

/** A web page that fills its parent, under an indicator until it has first been loaded. */
export function WebPage({ onLoad, onFail, ...page }: WebViewProps) {
  const [loading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <webViews.View
        {...page}
        onLoad={() => {
          setLoading(false);
          onLoad?.();
        }}
        onFail={() => {
          setLoading(false);
          onFail?.();
        }}
      />
      {loading && (
        <View style={styles.indicator}>
          <ActivityIndicator size="large" color={theme['color-highlight-progressbar']} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  indicator: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
