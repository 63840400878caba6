import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { useInsets } from '@/components/screen/use-insets';
import { Sheet } from '@/components/sheet/sheet';
import { requestLog } from '@/core/api/request-log';
import { device } from '@/platform/device';
import { theme } from '@/theme/theme';

import { startDeveloperMenu } from './developer-menu';
import { RequestViewer } from './request-viewer';

/**
 * A bar above the screens, which opens the list of what the app sent and got. The app begins when the
 * tools are ready, so that its first request is in the list and goes to the chosen hosts, too.
 */
export function DebugBar({ children }: PropsWithChildren) {
  const [isOpen, setOpen] = useState(false);
  const [isReady, setReady] = useState(false);
  const { top, bottom } = useInsets();
  useEffect(() => {
    requestLog.start();
    const menu = device.platform === 'android' ? startDeveloperMenu() : Promise.resolve();
    void menu.then(() => setReady(true));
  }, []);

  const bar = (title: string, open: boolean) => (
    <Button
      title={title}
      onPress={() => setOpen(open)}
      style={styles.button}
      textStyle={styles.label}
    />
  );
  return (
    <>
      <View style={[styles.bar, { paddingTop: top }]}>
        {bar('See Logs', true)}
        <Sheet
          visible={isOpen}
          onDismiss={() => setOpen(false)}
          fullScreen
          scrolls={false}
          label="Logs"
          style={{ paddingTop: top, paddingBottom: bottom }}
          header={bar('Hide Logs', false)}
        >
          <RequestViewer />
        </Sheet>
      </View>
      {isReady && children}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-start', backgroundColor: theme['color-background-section'] },
  button: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  label: { color: theme['color-text-primary'] },
});
