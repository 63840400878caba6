import { useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { RefreshLine } from '@/components/refresh-line/refresh-line';
import { theme } from '@/theme/theme';

import type { RefreshableScrollProps } from './types';

/** How far the wheel has to be pulled down, in points. */
const FAR_ENOUGH = 64;

/** The toolkit has no pulling in a browser, and the browser's own would load the whole app again. */
export function RefreshableScroll({ refreshing, onRefresh, children }: RefreshableScrollProps) {
  const [pulled, setPulled] = useState(0);
  const touch = useRef<{ startedAt?: number; top: number }>({ top: 0 });

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    // the browser's own event, which knows the finger's place by its touches alone
    const [finger] = nativeEvent.touches;
    if (touch.current.top > 0 || !finger) return;
    const { pageY } = finger;
    touch.current.startedAt ??= pageY;
    // the wheel follows half as fast as the finger, as if it were held back
    setPulled(Math.min(Math.max(0, (pageY - touch.current.startedAt) / 2), FAR_ENOUGH * 1.25));
  };
  const release = () => {
    if (pulled >= FAR_ENOUGH) onRefresh();
    touch.current.startedAt = undefined;
    setPulled(0);
  };
  return (
    <View style={styles.page} onTouchMove={follow} onTouchEnd={release} onTouchCancel={release}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          touch.current.top = nativeEvent.contentOffset.y;
        }}
      >
        {children}
      </ScrollView>
      {pulled > 0 ? (
        <View
          style={[
            styles.wheel,
            { opacity: pulled / FAR_ENOUGH, transform: [{ translateY: pulled - 40 }] },
          ]}
        >
          <Wheel animating={false} hidesWhenStopped={false} />
        </View>
      ) : (
        refreshing && <RefreshLine />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { overscrollBehaviorY: 'contain' } as ViewStyle,
  content: { flexGrow: 1 },
  wheel: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 2px 8px rgba(0, 0, 0, .16)',
    pointerEvents: 'none',
  },
});
