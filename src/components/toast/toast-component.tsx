/*
 * Listens for toast requests and shows the latest in a box that fades in and out. A request
 * replaces the one on show and starts a timer; when that runs out the box fades, and only then is
 * it removed.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Platform, StyleSheet, Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { toast } from '@/platform/toast';
import type { ToastRequest } from '@/platform/toast/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** In milliseconds: long enough to read it without hurry. */
const timeToRead = (text: string) => Math.max(4000, text.length * 60);
/**
 * The web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';

/** Draws the app's toasts; mounted once, above the screens. */
export function ToastComponent() {
  const [shown, setShown] = useState<ToastRequest>();
  const [opacity] = useState(() => new Animated.Value(0));
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // A new animation on the same value ends the running one with finished false. So a toast that
    // arrives during a fade-out isn't removed by the callback of the one before.
    const fade = (toValue: number, done?: () => void) =>
      Animated.timing(opacity, { toValue, duration: 150, useNativeDriver }).start(
        ({ finished }) => finished && done?.(),
      );
    const stop = toast.onShow((request) => {
      // Otherwise the timer of the previous toast would hide this one too early.
      clearTimeout(hiding.current);
      setShown(request);
      fade(1);
      // 100 characters stay for 6 seconds, and 66 or fewer for the minimum of 4, counted from the
      // start of the fade-in.
      hiding.current = setTimeout(
        () => fade(0, () => setShown(undefined)),
        timeToRead(request.text1),
      );
    });
    return () => {
      stop();
      clearTimeout(hiding.current);
    };
  }, [opacity]);

  const failed = shown?.type === 'customError';
  // An error keeps its picture whatever showIcon says; for the others only an explicit false
  // removes it.
  const withIcon = failed || shown?.props?.showIcon !== false;
  return (
    // always there, because screen readers only announce what changes inside a region they know
    <View style={styles.place} aria-live="polite">
      {shown && (
        <Animated.View style={[styles.box, { opacity }]}>
          {withIcon && (
            <Image
              source={failed ? pictures.circleCancel : pictures.circleOk}
              style={styles.icon}
            />
          )}
          <Text style={[typography.captionInverse, styles.text]}>{shown.text1}</Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', start: 0, end: 0, bottom: 130, pointerEvents: 'none' },
  box: {
    alignSelf: 'center',
    width: '80%',
    maxWidth: 560,
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 20,
    borderRadius: 30,
    backgroundColor: theme['color-background-base'],
  },
  icon: { width: 24, height: 24, marginEnd: 10 },
  text: { flex: 1, alignSelf: 'center', marginEnd: 30 },
});
