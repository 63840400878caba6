import { StyleSheet, View, type ViewStyle } from 'react-native';

import { leavingTime, type RevealProps } from './types';

/**
 * The browser's own animations run beside the app's code, so they stay smooth while a sheet's
 * content is still being made. The toolkit's types don't know them.
 */
const animation = (style: object) => ({ animationFillMode: 'both', ...style }) as ViewStyle;
const arriving = { animationDuration: '420ms' };
const leaving = { animationDuration: `${leavingTime}ms`, animationTimingFunction: 'ease-in' };
const below = { transform: 'translateY(100%)' };
const unseen = { opacity: 0 };

const motions = StyleSheet.create({
  riseIn: animation({
    ...arriving,
    // a spring that doesn't bounce
    animationTimingFunction: 'cubic-bezier(0.2, 0.9, 0.25, 1)',
    animationKeyframes: { from: below },
  }),
  riseOut: animation({ ...leaving, animationKeyframes: { to: below } }),
  fadeIn: animation({ animationDuration: '200ms', animationKeyframes: { from: unseen } }),
  fadeOut: animation({ ...leaving, animationKeyframes: { to: unseen } }),
});

export function Reveal({ shown, entrance, style, children }: RevealProps) {
  const motion = entrance !== 'none' && motions[`${entrance}${shown ? 'In' : 'Out'}`];
  return <View style={[style, motion]}>{children}</View>;
}
