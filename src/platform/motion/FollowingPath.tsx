import { autorun } from 'mobx';
import { useLayoutEffect, useRef } from 'react';
import { Path } from 'react-native-svg';
import type { FollowingPathProps } from './motionProps';

/** A line inside an `Svg` that changes its shape without being drawn again by React. */
export function FollowingPath({ getPath, ...path }: FollowingPathProps) {
  const ref = useRef<Path & { setNativeProps(props: { d: string }): void }>(null);
  useLayoutEffect(() => autorun(() => ref.current?.setNativeProps({ d: getPath() })), [getPath]);
  return <Path {...path} ref={ref} d="" fill="none" />;
}
