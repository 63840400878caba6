/*
 * Draws an icon's path with the SVG library, scaled from a 24-unit grid.
 */
import Svg, { Path } from 'react-native-svg';

import type { ShapeProps } from './types';

export const Shape = ({ path, size, color }: ShapeProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d={path} fill={color} />
  </Svg>
);
