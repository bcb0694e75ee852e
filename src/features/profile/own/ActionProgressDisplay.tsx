/*
 * Draws a pressable row for a task: a picture or icon, one or two lines of text, and a progress
 * bar under them. It keeps no state of its own; the colours come from the theme context, and the
 * caller supplies the texts and numbers. One handler can serve many rows, since a press gives back
 * the row's `itemKey`.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { MediaTools } from '@/core/tools/MediaTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ActionProgressDisplayProps {
  avatarSource?: string;
  /** The picture, where there is no `avatarSource`. */
  emojiId?: string;
  /**
   * Independent of the picture: a row given both shows them side by side.
   */
  icon?: IconName;
  /** The upper line. */
  progressDisplay: string;
  title?: string;
  /**
   * Passed to the bar together with `total` and not scaled or clamped here, so the two must be in
   * the same unit.
   */
  fillValue: number;
  total: number;
  /** Handed back to `onPress`. */
  itemKey?: string;
  /**
   * Gets the key and not the press event; a row without an `itemKey` calls it with undefined.
   */
  onPress: (itemKey?: string) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Something to get done, with a bar of how much of it is. */
export function ActionProgressDisplay(props: ActionProgressDisplayProps) {
  const { avatarSource, emojiId, icon, progressDisplay, title, fillValue, total } = props;
  const theme = useContext(ThemeContext);
  // `avatarSource` wins over the emoji. With only an `emojiId` the path is asked for at 64 and
  // drawn at 28; with neither, the value is falsy and no picture takes up room in the row.
  const picture = avatarSource || (emojiId && MediaTools.GetEmojiPath(emojiId, 64));
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => props.onPress(props.itemKey)}
      style={[styles.row, theme.primaryBackground, theme.primaryDarkBorder, props.style]}
    >
      {picture ? <KivoImage source={picture} size={28} /> : null}
      {icon && <Icon name={icon} size={28} fill={theme.textOnPrimaryColor} />}
      <View style={styles.texts}>
        <KivoText type="label" color="onPrimary" numberOfLines={null}>
          {progressDisplay}
        </KivoText>
        {title ? (
          <KivoText color="onPrimary" bold numberOfLines={null}>
            {title}
          </KivoText>
        ) : null}
        <ProgressBar
          fillValue={fillValue}
          total={total}
          barWrapperBackground={theme.primaryDarkBackground}
          barBackground={theme.textOnPrimaryBackground}
          style={styles.bar}
        />
      </View>
    </KivoTouchable>
  );
}

const { Row, BorderRadius } = StyleConstants;

const styles = StyleSheet.create({
  row: { ...Row, gap: 12, padding: 10, borderRadius: BorderRadius, borderWidth: 2 },
  texts: { flex: 1 },
  bar: { marginTop: 4 },
});
