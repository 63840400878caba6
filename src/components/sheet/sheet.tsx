import { memo, type ReactNode, useEffect, useState } from 'react';
import {
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Overlay } from '@/components/overlay/overlay';
import { Reveal } from '@/components/reveal/reveal';
import { type Entrance, leavingTime } from '@/components/reveal/types';
import { useInsets } from '@/components/screen/use-insets';
import { ToastComponent } from '@/components/toast/toast-component';
import { theme } from '@/theme/theme';

export interface SheetProps {
  visible: boolean;
  /**
   * Runs when the host taps beside the sheet, presses the phone's back button or Escape. Without it
   * the sheet can only be left through its content.
   */
  onDismiss?: () => void;
  entrance?: Entrance;
  /** In points. A longer content makes the sheet grow, up to the window's height. */
  height?: number;
  /** Covers the status bar's strip as well. */
  fullScreen?: boolean;
  /** False for a content with a list or other scrolling part of its own: it gets `height` exactly. */
  scrolls?: boolean;
  /** Stays in its place while the content scrolls. */
  header?: ReactNode;
  /** The colour over the screen below. */
  backdrop?: string;
  /** What a screen reader calls the sheet. */
  label?: string;
  /** In a browser the sheet on the higher layer lies in front; else the one opened later. */
  layer?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The base of everything that rises over a screen. Closed, it draws nothing. */
export function Sheet({ visible, ...props }: SheetProps) {
  const [present, setPresent] = useState(visible);
  if (visible && !present) setPresent(true);

  useEffect(() => {
    if (visible) return;
    const gone = setTimeout(() => setPresent(false), leavingTime);
    return () => clearTimeout(gone);
  }, [visible]);

  const stays = visible || (present && props.entrance !== 'none');
  return stays ? <OpenSheet visible={visible} {...props} /> : null;
}

function OpenSheet({
  visible,
  onDismiss,
  entrance = 'rise',
  height,
  fullScreen = false,
  scrolls = true,
  header,
  backdrop = 'rgba(0, 0, 0, .6)',
  label,
  layer,
  style,
  children,
}: SheetProps) {
  const window = useWindowDimensions();
  const insets = useInsets();
  const room = fullScreen ? window.height : window.height - insets.top - 16;
  const foot = fullScreen ? 0 : insets.bottom;
  const wanted = fullScreen ? room : Math.min((height ?? 0) + foot, room);
  const size = scrolls
    ? { minHeight: wanted, maxHeight: room }
    : { height: wanted || undefined, maxHeight: room };

  const content = <Kept leaving={!visible}>{children}</Kept>;
  return (
    <Overlay active={visible} onBack={() => onDismiss?.()} label={label} layer={layer}>
      <Reveal
        shown={visible}
        entrance={entrance === 'none' ? 'none' : 'fade'}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]}
      />
      {/* the close control and the back button do the same for keys and screen readers */}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onDismiss}
        accessible={false}
        tabIndex={-1}
        aria-hidden
      />
      <KeyboardAvoidingView behavior="padding" style={styles.place} pointerEvents="box-none">
        <Reveal
          shown={visible}
          entrance={entrance}
          style={[styles.sheet, !fullScreen && styles.edge, size, style]}
        >
          {header}
          {scrolls ? (
            <ScrollView
              style={styles.scroll}
              contentContainerStyle={styles.content}
              keyboardShouldPersistTaps="handled"
              bounces={false}
            >
              {content}
            </ScrollView>
          ) : (
            content
          )}
          <View style={{ height: foot }} />
        </Reveal>
      </KeyboardAvoidingView>
      {/* the screens' own lies below the sheet */}
      <ToastComponent />
    </Overlay>
  );
}

/** A leaving sheet shows what it showed, though its owner has often forgotten the content by then. */
const Kept = memo(
  ({ children }: { leaving: boolean; children: ReactNode }) => <>{children}</>,
  (_, next) => next.leaving,
);
Kept.displayName = 'Kept';

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    backgroundColor: theme['color-background-white'],
    overflow: 'hidden',
  },
  edge: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
  },
  scroll: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
});
