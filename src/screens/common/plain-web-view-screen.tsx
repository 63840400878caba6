import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { useInsets } from '@/components/screen/use-insets';
import { track } from '@/core/analytics/analytics';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { webViews } from '@/platform/web-view';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useLeaveCommonStack } from './use-leave-common-stack';

/** A web page that knows nothing of the host, for the signed-in app and its visitors alike. */
export function PlainWebViewScreen() {
  const { url = '', title = '' } = useRouteParams('CustomWebView');
  const { top, bottom } = useInsets();
  const close = useLeaveCommonStack();
  const [isLoading, setLoading] = useState(url !== '');
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        <IconButton
          icon="close"
          label={translate('common', 'close')}
          color={theme['color-icon-default']}
          onPress={close}
        />
        {title !== '' && (
          <Text role="heading" style={[typography.title1Default, styles.title]}>
            {title}
          </Text>
        )}
      </View>
      <View style={styles.page}>
        <webViews.View
          source={{ url }}
          label={title}
          onLoad={() => setLoading(false)}
          onFail={() => setLoading(false)}
          onMessage={(activity) => void track('link_clicked', { activity })}
        />
        {isLoading && (
          <ActivityIndicator
            style={StyleSheet.absoluteFill}
            size="large"
            color={theme['color-highlight-progressbar']}
            accessibilityLabel={translate('own', 'loading')}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-titlebar'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingEnd: 16,
    backgroundColor: theme['color-background-white'],
  },
  title: { flex: 1 },
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
});
