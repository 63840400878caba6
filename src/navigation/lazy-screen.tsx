import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { Wheel } from '@/components/base/wheel';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

type Load<Name extends string = string> = () => Promise<Record<Name, ComponentType<any>>>;

const loaded = new WeakMap<Load, Record<string, ComponentType<any>>>();

/** Loads screens that will be opened soon, which are then drawn at once. */
export const preload = (load: Load): Promise<void> =>
  load().then((module) => void loaded.set(load, module));

/**
 * A screen whose code loads when it is first opened:
 * `lazyScreen(() => import('@/screens/trips/lock-screen'), 'LockScreen')`. Screens that share a `load`
 * come together: whoever opens one has the others at once.
 */
export function lazyScreen<Name extends string>(load: Load<Name>, name: Name): ComponentType<any> {
  return function LazyScreen(props: object) {
    const [Screen, setScreen] = useState(() => loaded.get(load)?.[name]);
    const [attempt, setAttempt] = useState(1);
    const [failedAttempt, setFailedAttempt] = useState(0);

    useEffect(() => {
      if (Screen) return;
      preload(load).then(
        () => setScreen(() => loaded.get(load)?.[name]),
        () => setFailedAttempt(attempt),
      );
    }, [Screen, attempt]);

    if (Screen) return <Screen {...props} />;
    return (
      <View style={styles.page}>
        {failedAttempt === attempt ? (
          <>
            <Text style={[typography.body2Default, styles.text]}>
              {translate('own', 'screen-not-loaded')}
            </Text>
            <Button
              title={translate('common', 'retry')}
              textStyle={typography.button1Tinted}
              onPress={() => setAttempt(attempt + 1)}
            />
          </>
        ) : (
          <Wheel size="large" />
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
