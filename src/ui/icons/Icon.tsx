import { memo, type ReactElement, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { IconName } from '@/constants/IconName';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { glyphs } from './glyphs';

export interface IconProps {
  /** Without a name, or with one from the server that is not in the set, it draws nothing but takes its room. */
  name?: IconName | null;
  size?: number;
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

// Browsers squeeze drawings beside a long text.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });

/** What was drawn so far. A list shows the same few glyphs hundreds of times: each is built once. */
const drawings = new Map<IconName, ReactElement>();

function getDrawing(name: IconName) {
  let drawing = drawings.get(name);
  const art = drawing ? null : glyphs.get(name)?.art;
  if (art) {
    drawing = typeof art === 'string' ? <Path d={art} /> : art();
    drawings.set(name, drawing);
  }
  return drawing;
}

export const Icon = memo(function Icon({ name, size = 20, width, height, fill, style }: IconProps) {
  const { textColor } = useContext(ThemeContext);
  // On phones the opacity of a drawing's style counts twice, that of its property once.
  const { opacity, ...rest }: ViewStyle = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      aria-hidden
      style={[styles.icon, rest]}
      opacity={opacity as number | undefined}
      width={width || size}
      height={height || size}
      fill={fill || textColor}
      viewBox={(name && glyphs.get(name)?.viewBox) || '0 0 512 512'}
    >
      {name ? getDrawing(name) : null}
    </Svg>
  );
});
