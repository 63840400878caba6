import { HeaderShownContext } from '@react-navigation/elements';
import { type ReactNode, useContext, useRef } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { theme } from '@/theme/theme';

import { Busy } from './busy';
import { Loader } from './loader';
import { useColumnMargin } from './use-column-width';
import { useInsets } from './use-insets';
import { useReturningFocus } from './use-returning-focus';

interface Props {
  /** A request of the screen is in flight: its buttons take no presses, going back still works. */
  loading?: boolean;
  /** The button that was pressed turns a wheel: none covers the screen. */
  hasOwnWheel?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The outermost element of a screen: clear of the status bar, the home indicator and the keyboard,
 * and in a readable column on a wide window.
 */
export function ScreenWrapper({ loading = false, hasOwnWheel = false, style, children }: Props) {
  const hasHeader = useContext(HeaderShownContext);
  const insets = useInsets();
  const content = useRef<View>(null);
  useReturningFocus(content);
  const edges = {
    paddingTop: hasHeader ? 0 : insets.top,
    paddingBottom: insets.bottom,
    paddingHorizontal: useColumnMargin(),
  };
  return (
    <Busy value={loading}>
      <KeyboardAvoidingView behavior="padding" style={[styles.screen, edges]}>
        <View ref={content} style={[styles.content, style]} aria-busy={loading || undefined}>
          {children}
        </View>
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <Loader loading={loading && !hasOwnWheel} loaderStyle={styles.veil} />
        </View>
      </KeyboardAvoidingView>
    </Busy>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-white'] },
  content: { flex: 1 },
  busy: { pointerEvents: 'none' },
  veil: { backgroundColor: 'rgba(255, 255, 255, .5)' },
});
