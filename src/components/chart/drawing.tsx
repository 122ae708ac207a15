/*
 * Gives charts shapes and groups that can be hidden by a flag; a path becomes a string just before
 * it is handed to the native outline.
 */
import type { ReactNode } from 'react';

import { Outline, OutlineGroup, type OutlineProps } from '@/native/drawing/drawing';

import type { Path } from './Path';

export { Surface } from '@/native/drawing/drawing';
export { Path } from './Path';

export function Group({ visible = true, children }: { visible?: boolean; children?: ReactNode }) {
  return visible ? <OutlineGroup>{children}</OutlineGroup> : null;
}

type ShapeProps = Omit<OutlineProps, 'd'> & { d: Path | string; visible?: boolean };

/** One path, in points from the surface's top left corner. */
export function Shape({ visible = true, d, ...rest }: ShapeProps) {
  // An empty path gives an empty string, and then no outline is mounted.
  const outline = String(d);
  return visible && outline ? <Outline {...rest} d={outline} /> : null;
}
