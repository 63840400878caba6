import type { ShapeProps } from './types';

/** The browser draws it by itself, which spares the first page a whole library. */
export const Shape = ({ path, size, color }: ShapeProps) => (
  <svg width={size} height={size} viewBox="0 0 24 24" aria-hidden style={{ display: 'block' }}>
    <path d={path} fill={color} />
  </svg>
);
