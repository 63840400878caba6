import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Reports how far a page has been read: in percent, whenever it is as far as ever. */
export function useScrollDepth(report: (activity: string, fields: object) => void) {
  const deepest = useRef(0);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const seen = layoutMeasurement.height + contentOffset.y;
    const depth = Math.round((seen * 100) / contentSize.height);
    if (depth < deepest.current) return;
    deepest.current = depth;
    report('scroll', { scrollPercentage: `${depth}%` });
  };
}
