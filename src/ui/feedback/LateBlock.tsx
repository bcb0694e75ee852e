import { type ReactNode, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { Settling } from './Settling';

/** Holds what loads by itself, in whatever size. As that changes, no finger presses what it pushes down. */
export function LateBlock({ children }: { children: ReactNode }) {
  const [layout, setLayout] = useState<LayoutRectangle>();
  return (
    <>
      <View onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}>{children}</View>
      {layout && <Settling after={layout.height} style={{ top: layout.y }} />}
    </>
  );
}
