/*
 * An autorun writes the outline straight to the SVG element, at mount and after each change of
 * what `getPath` read.
 */
import { autorun } from 'mobx';
import { useLayoutEffect, useRef } from 'react';
import type { FollowingPathProps } from './motionProps';

export function FollowingPath({ getPath, ...path }: FollowingPathProps) {
  const ref = useRef<SVGPathElement>(null);
  // Another `getPath` ends the old autorun and starts a new one.
  useLayoutEffect(() => autorun(() => ref.current?.setAttribute('d', getPath())), [getPath]);
  return <path {...path} ref={ref} fill="none" />;
}
