/*
 * Gives a tile its height, padding, border and the corners that belong to its place in the grid.
 * The border is a layer of its own above the children: it takes no room from them, cannot be
 * covered by them and lets presses through. Only with `onPress` is the tile touchable; otherwise
 * `hitSlop` and `isDisabled` have no effect.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivoTouchable, type KivoTouchableProps } from '@/ui/buttons/KivoTouchable';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type TilePosition, tileCorners } from './tileCorners';

interface GridItemWrapperProps
  extends TilePosition,
    Pick<KivoTouchableProps, 'onPress' | 'hitSlop' | 'isDisabled' | 'style' | 'children'> {
  isInProgress?: boolean;
  isFullWidth?: boolean;
}

/**
 * `GamesItem` also reckons with it to see whether its columns fit the window, so the tile's style
 * must not get a width of its own.
 */
export const TileWidth = 250;

/** The frame of a tile in a grid. */
export function GridItemWrapper(props: GridItemWrapperProps) {
  const { isInProgress, isFullWidth, onPress, hitSlop, isDisabled } = props;
  const { primaryBorder, gray1Border } = useContext(ThemeContext);
  const corners = tileCorners(props);
  const style = [styles.tile, !isFullWidth && styles.narrow, corners, props.style];
  const content = (
    <>
      {props.children}
      <View
        style={[StyleSheet.absoluteFill, styles.border, corners, isInProgress ? primaryBorder : gray1Border]}
      />
    </>
  );
  return onPress ? (
    <KivoTouchable onPress={onPress} hitSlop={hitSlop} isDisabled={isDisabled} style={style}>
      {content}
    </KivoTouchable>
  ) : (
    <View style={style}>{content}</View>
  );
}

const styles = StyleSheet.create({
  tile: {
    height: 100,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: 6,
  },
  narrow: { width: TileWidth },
  border: { borderWidth: 1, pointerEvents: 'none' },
});
