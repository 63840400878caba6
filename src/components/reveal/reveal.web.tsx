import { StyleSheet, View, type ViewStyle } from 'react-native';

import { leavingTime, type RevealProps } from './types';

/**
 * The browser's own animations run beside the app's code, so they stay smooth while the content is
 * still being made. The toolkit's types don't know them.
 */
const animation = (style: object) => ({ animationFillMode: 'both', ...style }) as ViewStyle;
const leaving = { animationDuration: `${leavingTime}ms`, animationTimingFunction: 'ease-in' };
const below = { transform: 'translateY(100%)' };
const unseen = { opacity: 0 };

const motions = StyleSheet.create({
  riseIn: animation({
    animationDuration: '420ms',
    // a spring that doesn't bounce
    animationTimingFunction: 'cubic-bezier(0.2, 0.9, 0.25, 1)',
    animationKeyframes: { from: below },
  }),
  riseOut: animation({ ...leaving, animationKeyframes: { to: below } }),
  fadeIn: animation({ animationDuration: '200ms', animationKeyframes: { from: unseen } }),
  fadeOut: animation({ ...leaving, animationKeyframes: { to: unseen } }),
});

export function Reveal({ shown, entrance, delay = 0, style, children }: RevealProps) {
  const motion = entrance !== 'none' && motions[`${entrance}${shown ? 'In' : 'Out'}`];
  const wait = shown && delay > 0 && ({ animationDelay: `${delay}ms` } as ViewStyle);
  return <View style={[style, motion, wait]}>{children}</View>;
}
