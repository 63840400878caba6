import type { ComponentPropsWithRef } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = ComponentPropsWithRef<typeof View> & { reached: boolean };

/** Keeps a browser's keys and screen readers away from what is covered; phones do so by themselves. */
export function InReach({ reached, ...view }: Props) {
  // the toolkit's types don't know it
  const inert = { inert: !reached } as object;
  return <View style={styles.fill} {...inert} {...view} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
