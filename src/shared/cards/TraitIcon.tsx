/*
 * Draws a trait's icon from vector paths looked up by name. The paths of an icon are built on
 * first use and then shared by all faces that show it; size and colour are set on the outer `Svg`,
 * so one drawing serves them all.
 */
import { memo, type ReactElement, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type RawTraitIcon, RawTraitIcons } from './traits/RawTraitIcons';

interface TraitIconProps extends Omit<IconProps, 'name'> {
  /** The server's. One that this version does not know draws the hashtag. */
  name: string;
}

const icons = new Map(RawTraitIcons.map((icon) => [icon.name, icon]));
/**
 * The cast relies on the list having an icon named `hashtag`. Without it, an unknown name would
 * fail when its `viewBox` is read.
 */
const fallback = icons.get('hashtag') as RawTraitIcon;

/** A screen of cards shows the same few icons hundreds of times: each is built once. */
const drawings = new Map<string, ReactElement>();

/**
 * Stored under the name of the icon that was found, so all unknown names share one drawing. The
 * path data doubles as the key, so an icon must not contain the same path twice.
 */
function drawingOf({ name, paths }: RawTraitIcon) {
  const drawing = drawings.get(name) ?? (
    <G>
      {paths.map(({ d, opacity = 1 }) => (
        <Path key={d} d={d} opacity={opacity} />
      ))}
    </G>
  );
  drawings.set(name, drawing);
  return drawing;
}

export const TraitIcon = memo(function TraitIcon(props: TraitIconProps) {
  // Width and height each fall back to `size`: a width of 10 alone gives 10 by 20.
  const { name, size = 20, width = size, height = size, fill, style } = props;
  const { textColor } = useContext(ThemeContext);
  const icon = icons.get(name) ?? fallback;
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      fill={fill || textColor}
      viewBox={icon.viewBox}
      style={[styles.icon, style]}
    >
      {drawingOf(icon)}
    </Svg>
  );
});

const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
