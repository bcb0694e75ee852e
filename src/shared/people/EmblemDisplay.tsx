/*
 * Draws a row of small round badges, one for each emblem id, in the theme's primary colour. Ids
 * are looked up in a fixed map of icons, and nothing is drawn when there are none.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { readAsOne } from '@/platform/input/readingOrder';
import { Icon } from '@/ui/icons/Icon';
import { StyleCache } from '@/ui/theme/StyleCache';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface EmblemDisplayProps {
  emblemIds?: readonly string[] | null;
  isSmall?: boolean;
  border?: StyleProp<ViewStyle>;
  /**
   * When absent, `slice` gets undefined as its end and keeps all the ids.
   */
  maxToDisplay?: number;
  style?: StyleProp<ViewStyle>;
}

/** By the server's ids. One that this version does not know shows Kivo's mark. */
const emblemIcons = new Map<string, IconName>([
  ['verified', 'checkmark'],
  ['staff', 'kivo'],
  ['moderator', 'gavel'],
  ['host', 'microphone'],
  ['champion', 'trophy'],
  ['founder', 'starFilled'],
]);

/** The small marks of distinction beside a name. */
export const EmblemDisplay = memo(function EmblemDisplay(props: EmblemDisplayProps) {
  const { emblemIds, isSmall, border, maxToDisplay, style } = props;
  const { primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  // Stands after `useContext`, since hooks have to run in the same order in each render.
  if (!emblemIds?.length) return null;
  // The icon has to fit in its circle: 10 in 14 at normal size, 9 in 12 when small. A border takes
  // room from inside a small circle, so the icon there shrinks to 8.
  const circle = StyleCache.Get({ size: isSmall ? 12 : 14, circle: true });
  const smallIconSize = border ? 8 : 9;
  return (
    <View style={[StyleConstants.Row, styles.strip, style]}>
      {emblemIds.slice(0, maxToDisplay).map((id) => (
        <View
          {...readAsOne}
          key={id}
          role="img"
          aria-label={id}
          style={[styles.emblem, circle, primaryBackground, border, border && isSmall && styles.bordered]}
        >
          <Icon
            name={emblemIcons.get(id) ?? 'kivo'}
            size={isSmall ? smallIconSize : 10}
            fill={textOnPrimaryColor}
          />
        </View>
      ))}
    </View>
  );
});

/**
 * `pointerEvents` lets a press through to whatever lies behind the strip. `bordered` comes last in
 * the style list, so its width of 1 wins over the width in `border`, though only for small
 * emblems.
 */
const styles = StyleSheet.create({
  strip: { gap: 4, pointerEvents: 'none' },
  emblem: { alignItems: 'center', justifyContent: 'center' },
  bordered: { borderWidth: 1 },
});
