/*
 * Draws the shell of a market card: a header with title and aside, the caller's children, and a
 * "View more" button when there is a handler for it. The shell becomes one link when onPress is
 * given and a plain View otherwise, with the same content and style in both. Layout events come
 * from that outer element either way, so a caller can measure the frame whether or not it can be
 * pressed.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { KivoTouchable, type KivoTouchableProps } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface MarketFrameProps {
  /** Compact, for inside a link's card. Otherwise a row of a list. */
  isEmbed?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Props extends MarketFrameProps, Pick<KivoTouchableProps, 'onLayout'> {
  title: string;
  titleLines: number;
  /** Across from the title. */
  aside: ReactNode;
  onPress?: () => unknown;
  onViewMore?: () => unknown;
  children: ReactNode;
}

/** What the cards of a market and of a group of futures have in common. */
export function MarketFrame(props: Props) {
  const { title, titleLines, aside, isEmbed, onPress, onViewMore, onLayout, children } = props;
  const { gray0Border } = useContext(ThemeContext);
  // The caller's style comes last, so it wins over the padding and the border. The bottom border
  // parts the rows of a list, and an embed goes without it.
  const style = [styles.frame, !isEmbed && [styles.listed, gray0Border], props.style];
  const content = (
    <>
      <View style={styles.header}>
        <KivoText
          type={isEmbed ? 'defaultPlus' : 'comment'}
          color={onPress && !isEmbed ? 'primary' : 'default'}
          bold
          numberOfLines={titleLines}
          style={styles.title}
        >
          {title}
        </KivoText>
        <View style={styles.aside}>{aside}</View>
      </View>
      {children}
      {onViewMore && (
        <IconTextButton
          text="View more"
          icon="caretRight"
          align="right"
          onPress={() => onViewMore()}
          style={styles.more}
        />
      )}
    </>
  );
  // Both branches must pass onLayout on, or a caller that sizes its content by the frame would
  // never learn the width. The handler is called with no arguments, so the press event doesn't
  // reach it.
  return onPress ? (
    <KivoTouchable
      role="link"
      aria-label={title}
      hitSlop={null}
      onPress={() => onPress()}
      onLayout={onLayout}
      style={style}
    >
      {content}
    </KivoTouchable>
  ) : (
    <View onLayout={onLayout} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: StyleConstants.ItemPadding,
  listed: { borderBottomWidth: 1 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginBottom: 8 },
  title: { flex: 1 },
  aside: { alignItems: 'flex-end', gap: 2 },
  more: { alignSelf: 'flex-end', marginTop: 12 },
});
