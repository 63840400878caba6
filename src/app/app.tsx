/*
 * Puts the app together: App nests the providers around the first screen, and the exported
 * HeadlessCheck adds the wrappers for updates, chat and notifications. Control passes from the
 * outermost wrapper inwards, so App's own effect runs only once the wrappers let it mount.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ModalProvider } from '@/components/modals/modal-provider';
import { startAttribution } from '@/core/analytics/attribution';
import { tenantSettings } from '@/core/config/tenant-settings';
import { store } from '@/core/store/store';
import { layoutDirection } from '@/platform/layout-direction';

import { ApplicationState } from './application-state';
import { NetworkDebugger } from './developer/network-debugger';
import { GestureRoot } from './gesture-root';
import { withHeadlessCheck } from './headless-check';
import { Init } from './init/init';
import { SystemBar } from './system-bar';
import { withCodePush } from './with-code-push';
import { withNotification } from './with-notification';
import { withSendbird } from './with-sendbird';

function App() {
  useEffect(() => {
    if (!tenantSettings.isDebug) startAttribution();
  }, []);
  // The store's Provider stands above the modals and screens, so both can read it. NetworkDebugger
  // wraps Init alone, which leaves ApplicationState and SystemBar outside whatever it does to its
  // children.
  return (
    <GestureRoot style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <layoutDirection.Root>
          <Provider store={store}>
            <ModalProvider>
              <ApplicationState />
              <SystemBar />
              <NetworkDebugger>
                <Init />
              </NetworkDebugger>
            </ModalProvider>
          </Provider>
        </layoutDirection.Root>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });

/**
 * The headless check is applied last and so is outermost, where it can hold back everything inside
 * it during a start without a screen.
 */
export const HeadlessCheck = withHeadlessCheck(withCodePush(withSendbird(withNotification(App))));
