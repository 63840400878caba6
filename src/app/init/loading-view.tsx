/*
 * Draws nothing at first, then fades in a car, the logo and a row with a wheel and a translated
 * text. A timer that starts with the mounting sets one flag, and that flag alone decides between
 * nothing and the picture.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Wheel } from '@/components/base/wheel';
import { Reveal } from '@/components/reveal/reveal';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { InitImages } from './init-images';

const { Car, LogoBlack } = InitImages;

/** Milliseconds that a restore may take before there is anything to see of it. */
const PATIENCE = 100;

/** Shown while a host's session is restored, unless that is quickly done. */
export function LoadingView() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), PATIENCE);
    // A restore that ends after 60 ms unmounts the view before the timer fires, and clearing it
    // here means that the picture never flashes up.
    return () => clearTimeout(timer);
  }, []);
  if (!isDrawn) return null;
  return (
    <Reveal shown entrance="fade" style={styles.screen}>
      <Car style={styles.car} />
      <View style={styles.bottom}>
        <LogoBlack style={styles.logo} />
        <View style={styles.row} accessibilityLiveRegion="polite">
          <Wheel />
          <Text style={[typography.body2Default, styles.text]}>
            {translate('init', 'loading-car-data')}
          </Text>
        </View>
      </View>
    </Reveal>
  );
}

/**
 * The car takes whatever height the bottom block leaves. The text may shrink, so a long
 * translation wraps beside the wheel instead of running out of the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-white'] },
  car: { flex: 1, width: '100%' },
  bottom: { alignItems: 'center', paddingHorizontal: 16, marginBottom: 60, gap: 8 },
  logo: { width: 120, height: 50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
