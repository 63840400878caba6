import { type StyleProp, View, type ViewStyle } from 'react-native';

import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';

import { iconPaths } from './icon-paths';
import { Shape } from './shape';

export type IconName = keyof typeof iconPaths;

/** Icons that point somewhere turn around with the direction of reading. */
const pointsSomewhere = /(^|-)(left|right|send|login|logout|exit|reply|undo|redo)(-|$)/;

interface Props {
  name: IconName;
  size?: number;
  color?: string;
  /** What a screen reader says; without it the icon is decoration beside a text. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

export function Icon({
  name,
  size = 24,
  color = theme['color-icon-default'],
  label,
  style,
}: Props) {
  const mirrored = layoutDirection.isRightToLeft() && pointsSomewhere.test(name);
  return (
    <View
      accessible={Boolean(label)}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      style={[
        { width: size, height: size, pointerEvents: 'none' },
        mirrored && { transform: [{ scaleX: -1 }] },
        style,
      ]}
    >
      <Shape path={iconPaths[name]} size={size} color={color} />
    </View>
  );
}
