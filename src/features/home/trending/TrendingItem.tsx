/*
 * Lays out an activity as a touchable row: an optional live dot, an image with the message, and a
 * count at the end. The texts and the path come from `entityData`, and a press navigates to that
 * path. What a long press does is left to the caller.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TrendingActivity } from '@/api/records/home';
import { serverIcon } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TrendingItemProps {
  item: TrendingActivity;
  showLiveIndicator?: boolean;
  /**
   * Goes with `onLongPress` through the rest props to `KivoTouchable`. The row's own `onPress`
   * comes after that spread and so cannot be replaced by it.
   */
  isDisabled?: boolean;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A trending activity in one line, which opens what it is about. */
export const TrendingItem = memo(function TrendingItem({
  item,
  showLiveIndicator,
  style,
  ...press
}: TrendingItemProps) {
  // An empty image source or a count of 0 draws nothing. The checks below use a ternary with null
  // because `&&` would pass the 0 or the empty string on as a child, which React Native does not
  // accept outside a text.
  const { path, displayMessage, imageSource, impressionIcon, impressionCount } = item.entityData;
  // Read from context, so a change of theme redraws the row even though `memo` sees the same
  // props.
  const { primaryColor } = useContext(ThemeContext);
  return (
    <KivoTouchable
      {...press}
      hitSlop={null}
      onPress={() => Navigation.NavigateToPath(path)}
      style={[styles.row, style]}
    >
      {showLiveIndicator && <LiveIndicator style={styles.live} />}
      <View style={styles.entity}>
        {imageSource ? <KivoImage source={imageSource} size={24} /> : null}
        <RotatingText text={displayMessage} bold style={styles.message} />
      </View>
      {impressionCount ? (
        <View style={styles.count}>
          {impressionIcon ? <Icon name={serverIcon(impressionIcon)} size={12} fill={primaryColor} /> : null}
          <RotatingText
            text={StringTools.GetNumberAbbreviation(impressionCount)}
            type="label"
            color="primary"
          />
        </View>
      ) : null}
    </KivoTouchable>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * In the banner's slot of 48 a row of 40 leaves 4 above and below. `entity` takes the free width
 * and `message` may shrink within it, so a long message gives way to the count.
 */
const styles = StyleSheet.create({
  row: { ...Row, height: 40, paddingHorizontal: ScreenPadding, overflow: 'hidden' },
  live: { position: 'relative', left: -5, width: 10, height: 10, borderRadius: 5, marginRight: 3 },
  entity: { ...Row, flex: 1, gap: 6 },
  message: { flexShrink: 1 },
  count: { ...Row, gap: 3, marginLeft: 8 },
});
