/**
 * What the native and the web drawing of an icon both take.
 */
export interface ShapeProps {
  path: string;
  size: number;
  color: string;
}
