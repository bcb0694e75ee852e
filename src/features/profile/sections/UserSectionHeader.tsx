/*
 * Lays out a title with its emoji and children on the left, followed by a spinner, a refresh
 * button and a "view more" button as the props ask. It holds no state: the caller owns the
 * refreshing flag and does the work in its callbacks.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { MediaTools } from '@/core/tools/MediaTools';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface UserSectionHeaderProps {
  header: string;
  /**
   * Null, undefined and an empty string draw no image.
   */
  emojiId?: string | null;
  /**
   * The spinner stands beside the refresh button, not in its place, and a press still calls
   * onRefresh meanwhile.
   */
  isRefreshing?: boolean;
  /**
   * Called without arguments, so the press event does not reach it.
   */
  onRefresh?: () => unknown;
  /** Without it there is no button. */
  onViewMore?: (() => unknown) | null;
  /** "View more" unless said. */
  viewMoreText?: string | null;
  /**
   * This and badged go to the "view more" button, and do nothing without onViewMore.
   */
  iconName?: IconName;
  badged?: boolean;
  /**
   * Applied after the row's own style, so it can override the margin and padding set below.
   */
  style?: StyleProp<ViewStyle>;
  /** After the title. */
  children?: ReactNode;
}

/** The title row of a section. It keeps clear of the screen's edges, and of what follows, by itself. */
export function UserSectionHeader(props: UserSectionHeaderProps) {
  const { header, emojiId, isRefreshing, onRefresh, onViewMore, viewMoreText, iconName, badged } = props;
  const { primaryColor } = useContext(ThemeContext);
  return (
    <View style={[styles.row, props.style]}>
      <View style={styles.title}>
        <KivoTextHeader type="heading5" style={styles.text}>
          {header}
        </KivoTextHeader>
        {emojiId ? <KivoImage source={MediaTools.GetEmojiPath(emojiId, 48)} size={16} /> : null}
        {props.children}
      </View>
      {isRefreshing && <Spinner />}
      {onRefresh && (
        <TouchableIcon
          name="refresh"
          size={16}
          fill={primaryColor}
          aria-label="Refresh"
          onPress={() => onRefresh()}
        />
      )}
      {onViewMore && (
        <IconTextButton
          text={viewMoreText ?? undefined}
          header={header}
          icon={iconName}
          badged={badged}
          onPress={() => void onViewMore()}
        />
      )}
    </View>
  );
}

const { Row, ScreenPadding } = StyleConstants;

/**
 * The title takes the free width and so pushes the buttons to the far edge. Its text may shrink,
 * which lets a long header give way to the emoji and the children beside it.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: 12, minHeight: 24, marginBottom: 8, paddingHorizontal: ScreenPadding },
  title: { ...Row, flex: 1, gap: 8 },
  text: { flexShrink: 1 },
});
