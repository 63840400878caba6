import type { ReactNode } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View, type ViewStyle } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';

import { useDrag } from './use-drag';

interface Props {
  /** What a screen reader calls the slider, and how it says the value: "12 days". */
  label: string;
  valueText: string;
  value: number;
  min: number;
  max: number;
  step?: number;
  /** Points from the track's one end to the other; half a thumb stands out at either end. */
  length: number;
  thumbWidth: number;
  onChange: (value: number) => void;
  /** A drag begins and ends. */
  onSlide?: (sliding: boolean) => void;
  /** The thumb's look. */
  children: ReactNode;
}

/** A track with one thumb, for fingers, mouse, keys and screen readers. */
export function Slider({
  label,
  valueText,
  value,
  min,
  max,
  step = 1,
  length,
  thumbWidth,
  onChange,
  onSlide,
  children,
}: Props) {
  const room = Math.max(max - min, step);
  const change = (wanted: number) => {
    const stepped = min + Math.round((wanted - min) / step) * step;
    const next = Math.min(max, Math.max(min, stepped));
    if (next !== value) onChange(next);
  };
  const { shown, handlers } = useDrag({
    length,
    margin: thumbWidth / 2,
    place: Math.min(1, Math.max(0, (value - min) / room)),
    onMove: (place) => change(min + place * room),
    onSlide,
  });

  const forward = layoutDirection.isRightToLeft() ? 'ArrowLeft' : 'ArrowRight';
  const backward = layoutDirection.isRightToLeft() ? 'ArrowRight' : 'ArrowLeft';
  const keys: Record<string, number> = {
    [forward]: value + step,
    [backward]: value - step,
    ArrowUp: value + step,
    ArrowDown: value - step,
    PageUp: value + step * 5,
    PageDown: value - step * 5,
    Home: min,
    End: max,
  };
  // the toolkit's types don't know what only browsers have
  const forKeys: object = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (!(event.key in keys)) return;
      event.preventDefault();
      change(keys[event.key]);
    },
  };

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
        change(value + (nativeEvent.actionName === 'increment' ? step : -step))
      }
      {...forKeys}
      {...handlers}
      style={[styles.slider, { width: length + thumbWidth, paddingHorizontal: thumbWidth / 2 }]}
    >
      <View style={styles.track}>
        <View style={[styles.done, { width: `${shown * 100}%` }]} />
      </View>
      <View style={[styles.thumb, { width: thumbWidth, start: shown * length }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: {
    minHeight: 48,
    justifyContent: 'center',
    // a browser leaves sideways movements to the slider
    ...({ touchAction: 'pan-y', userSelect: 'none', cursor: 'pointer' } as ViewStyle),
  },
  track: {
    height: 4,
    borderRadius: 2,
    backgroundColor: theme['color-background-inactive'],
    pointerEvents: 'none',
  },
  done: { height: 4, borderRadius: 2, backgroundColor: theme['color-background-primary'] },
  thumb: { position: 'absolute', alignItems: 'center', pointerEvents: 'none' },
});
