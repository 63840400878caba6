/*
 * Lays a cover over the platform's web view according to how loading went: an indicator at first,
 * nothing once loaded, a message after a failure. The view's own events drive these states, and
 * the caller's handlers run after them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvalidStateView } from '@/components/base/invalid-state-view';
import { Wheel } from '@/components/base/wheel';
import { picture } from '@/components/pictures/picture';
import { webViews } from '@/platform/web-view';
import type { WebViewProps } from '@/platform/web-view/types';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

/**
 * Made once, outside the component: a new component type in each render would be mounted afresh
 * every time.
 */
const OfflinePicture = picture('offline');

/**
 * A web page that fills its parent, under an indicator until it has first been loaded. One that
 * couldn't be had can be tried again, unless it is sent something: a payment must not go out twice.
 */
export function WebPage({ onLoad, onFail, ...page }: WebViewProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Serves as the key of the web view. A new number makes React discard the old view and mount
  // another, which loads again.
  const [attempt, setAttempt] = useState(1);
  // A source that names no method counts as one that can be asked for again.
  const canRetry = !('method' in page.source && page.source.method === 'POST');
  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  return (
    <View style={styles.page}>
      <webViews.View
        key={attempt}
        {...page}
        onLoad={() => {
          // A load reported after a failure must not uncover the page, so 'failed' stays until a
          // retry.
          setState((current) => (current === 'loading' ? 'shown' : current));
          onLoad?.();
        }}
        onFail={() => {
          // Applies in any state, even to a page already shown.
          setState('failed');
          onFail?.();
        }}
      />
      {state === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <Wheel size="large" />
        </View>
      )}
      {state === 'failed' && (
        <View style={StyleSheet.absoluteFill}>
          <InvalidStateView
            Image={OfflinePicture}
            message={translate('own', 'screen-not-loaded')}
            btnTitle={canRetry ? translate('common', 'retry') : undefined}
            onBtnPress={retry}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Touches pass through the indicator to the page; the failure cover takes them, for its button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme['color-background-white'] },
  loading: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
