import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { InvalidStateView } from '@/components/base/invalid-state-view';
import { Wheel } from '@/components/base/wheel';
import { picture } from '@/components/pictures/picture';
import { RefreshLine } from '@/components/refresh-line/refresh-line';
import { Reveal } from '@/components/reveal/reveal';
import { error as describe, isUnanswered } from '@/core/api/response';
import type { ResourceStatus } from '@/core/store/resource';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

const ErrorPicture = picture('error');
const OfflinePicture = picture('offline');

interface Props {
  /** The fields `isFetching` and `error` of the slice. */
  status: ResourceStatus;
  /** Whether there is something to show, an old answer included. */
  hasData: boolean;
  /** Fetches again. */
  onRetry: () => void;
  /** Drawn while the first answer is on its way: `Shimmer` blocks where the content will be. */
  placeholder?: ReactNode;
  children: ReactNode;
}

/**
 * What a screen shows of data that is fetched: a placeholder at first; then the data, which stays
 * while newer data is on its way or when that couldn't be had.
 */
export function ResourceView({ status, hasData, onRetry, placeholder, children }: Props) {
  const { isFetching, error } = status;
  const failed = Boolean(error) && !isFetching;

  if (!hasData && failed) {
    const offline = !error?.res;
    // "Bad Gateway" tells a host nothing
    const told = isUnanswered(error) ? null : error;
    const { msg } = describe(told, translate('common', 'please-try-again'));
    return (
      <InvalidStateView
        Image={offline ? OfflinePicture : ErrorPicture}
        title={translate('common', 'something-went-wrong')}
        message={offline ? translate('own', 'check-connection') : msg}
        btnTitle={translate('common', 'retry')}
        onBtnPress={onRetry}
      />
    );
  }
  if (!hasData) {
    return (
      <View style={styles.fill} role="progressbar" aria-label={translate('own', 'loading')}>
        {placeholder ?? (
          <Reveal shown entrance="fade" delay={300} style={styles.centre}>
            <Wheel size="large" />
          </Reveal>
        )}
      </View>
    );
  }
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {children}
        {isFetching && <RefreshLine />}
      </View>
      {failed && (
        <View style={styles.failed} role="alert">
          <Text style={[typography.body2Inverse, styles.message]}>
            {translate('own', 'not-refreshed')}
          </Text>
          <Button
            title={translate('common', 'retry')}
            onPress={onRetry}
            style={styles.retry}
            textStyle={[typography.button1Inverse, styles.retryText]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  failed: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 16,
    marginTop: 8,
    paddingStart: 16,
    borderRadius: 8,
    backgroundColor: theme['color-background-base'],
  },
  message: { flex: 1, paddingVertical: 12 },
  retry: { paddingHorizontal: 16 },
  retryText: { fontWeight: 'bold' },
});
