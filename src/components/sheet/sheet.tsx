import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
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
import { useColumnMargin } from '@/components/screen/use-column-width';
import { useInsets } from '@/components/screen/use-insets';
import { ToastComponent } from '@/components/toast/toast-component';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { countSheet } from './open-sheets';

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
  /** Around the content, which scrolls under it to the sheet's edges. */
  padding?: number;
  /** Lies over the sheet and all around it: what celebrates. */
  inFront?: ReactNode;
  /** The colour over the screen below. */
  backdrop?: string;
  /** What a screen reader calls the sheet. */
  label: string | undefined;
  /** In a browser the sheet on the higher layer lies in front; else the one opened later. */
  layer?: number;
  /** A place in the window or a margin below lifts it off the lower edge: a card or a bubble. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** In milliseconds: whoever presses a button twice doesn't close what it opened. */
const doublePress = 400;

/** Whether the style takes the sheet away from the window's lower edge. */
function isLifted(style: StyleProp<ViewStyle>): boolean {
  const {
    position,
    margin,
    marginVertical = margin,
    marginBottom = marginVertical,
  } = StyleSheet.flatten(style) ?? {};
  return position === 'absolute' || Boolean(marginBottom);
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
  padding = 0,
  inFront,
  backdrop = 'rgba(0, 0, 0, .6)',
  label,
  layer,
  style,
  children,
}: SheetProps) {
  const window = useWindowDimensions();
  const insets = useInsets();
  const side = useColumnMargin();
  const stands = !fullScreen && !isLifted(style);
  const room = fullScreen ? window.height : window.height - insets.top - 16;
  const foot = stands ? insets.bottom : 0;
  const wanted = fullScreen ? room : Math.min((height ?? 0) + foot, room);
  const size = scrolls
    ? { minHeight: wanted, maxHeight: room }
    : { height: wanted || undefined, maxHeight: room };

  useEffect(() => (visible ? countSheet() : undefined), [visible]);
  const openedAt = useRef(0);
  useEffect(() => {
    if (visible) openedAt.current = Date.now();
  }, [visible]);
  const dismiss = () => {
    if (Date.now() - openedAt.current > doublePress) onDismiss?.();
  };

  const inside = { paddingTop: header ? 0 : padding, paddingHorizontal: padding };
  return (
    <Overlay active={visible} onBack={() => onDismiss?.()} label={label} layer={layer}>
      <Reveal
        shown={visible}
        entrance={entrance === 'none' ? 'none' : 'fade'}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]}
      />
      {/* keys have Escape */}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={dismiss}
        tabIndex={-1}
        role="button"
        aria-label={translate('own', 'dismiss')}
        accessible={Boolean(onDismiss)}
        aria-hidden={!onDismiss}
      />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.place, { paddingHorizontal: fullScreen ? 0 : side }]}
        pointerEvents="box-none"
      >
        <Reveal
          shown={visible}
          entrance={entrance}
          style={[styles.sheet, stands && styles.rounded, size, style]}
        >
          <Kept leaving={!visible}>
            {header}
            {scrolls ? (
              <ScrollView
                style={styles.scroll}
                contentContainerStyle={[styles.content, inside, { paddingBottom: padding }]}
                keyboardShouldPersistTaps="handled"
                bounces={false}
              >
                {children}
              </ScrollView>
            ) : (
              <View style={[styles.scroll, inside]}>{children}</View>
            )}
            <View style={{ height: foot }} />
          </Kept>
        </Reveal>
      </KeyboardAvoidingView>
      {inFront}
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
  rounded: { borderTopStartRadius: 16, borderTopEndRadius: 16 },
  scroll: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1 },
});
