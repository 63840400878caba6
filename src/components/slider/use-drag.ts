import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';

interface DragOptions {
  /** Points from the track's one end to the other, and before its start. */
  length: number;
  margin: number;
  /** Where the thumb stands, from 0 to 1. */
  place: number;
  /** A finger or the mouse is at this place now. */
  onMove: (place: number) => void;
  onSlide?: (sliding: boolean) => void;
}

/** So many points of movement tell a drag from a tap and from a page that is being scrolled. */
const SLACK = 4;

/**
 * Moves a thumb with the finger: taken by the thumb it keeps its distance, a touch elsewhere brings
 * it there. Until the finger has moved sideways, a page around the slider may still scroll.
 */
export function useDrag({ length, margin, place, onMove, onSlide }: DragOptions) {
  const [finger, setFinger] = useState<number>();
  const touch = useRef({ pageX: 0, from: 0, onThumb: false, moved: false });
  const direction = layoutDirection.isRightToLeft() ? -1 : 1;
  const within = (wanted: number) => Math.min(1, Math.max(0, wanted));

  function end() {
    if (touch.current.moved) onSlide?.(false);
    setFinger(undefined);
  }

  return {
    /** Where the thumb is drawn: under the finger, between two steps as well. */
    shown: finger ?? place,
    handlers: {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => !touch.current.moved,
      onResponderGrant({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) {
        const fromLeft = (locationX - margin) / length;
        const touched = within(direction > 0 ? fromLeft : 1 - fromLeft);
        const onThumb = Math.abs(touched - place) * length < margin;
        touch.current = { pageX, from: onThumb ? place : touched, onThumb, moved: false };
      },
      onResponderMove({ nativeEvent: { pageX } }: GestureResponderEvent) {
        const distance = (pageX - touch.current.pageX) * direction;
        if (!touch.current.moved) {
          if (Math.abs(distance) < SLACK) return;
          touch.current.moved = true;
          onSlide?.(true);
        }
        const now = within(touch.current.from + distance / length);
        setFinger(now);
        onMove(now);
      },
      onResponderRelease() {
        const { moved, onThumb, from } = touch.current;
        if (!moved && !onThumb) onMove(from);
        end();
      },
      onResponderTerminate: end,
    },
  };
}
