import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { InteractionBufferSize } from '@/constants/LayoutSizes';
import { useFlashEmoji } from '@/shared/emojis/useFlashEmoji';
import { CapturedView } from '@/shared/sharing/CapturedView';
import type { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { usePressPause } from '@/ui/buttons/usePressPause';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { PerformanceRowOptions } from './PerformanceInteractionRow';
import type { NameLineOptions } from './PerformanceNameLine';

export interface PerformanceHandle {
  /** Lets the emoji pop over the card: for a page that draws the row of reactions itself. */
  onEmojiAdded(emojiId: string): void;
}

/** What a player's and a team's card both take. */
export interface PerformanceCardOptions extends NameLineOptions {
  ref?: Ref<PerformanceHandle>;
  /** A press opens the box score's page. On by default. */
  canNavigate?: boolean;
  hideAvatar?: boolean;
  hideInteractionRow?: boolean;
  hideDetailInfo?: boolean;
  showVault?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of what is in the picture when the card is shared. */
  contentStyle?: StyleProp<ViewStyle>;
}

interface PerformanceCardProps extends PerformanceCardOptions {
  id: Id;
  /** For a card that is shared with its picture. */
  taker?: ScreenshotTaker;
  open: (params: { isCommentEntry: boolean }) => unknown;
  avatar: ReactNode;
  renderRow: (options: PerformanceRowOptions) => ReactNode;
  detail: ReactNode;
  children: ReactNode;
}

/** The frame of a player's or a team's performance. */
export function PerformanceCard({ ref, id, taker, canNavigate = true, ...props }: PerformanceCardProps) {
  const [poppingEmoji, onEmojiAdded] = useFlashEmoji(id);
  useImperativeHandle(ref, () => ({ onEmojiAdded }), [onEmojiAdded]);
  const counts = usePressPause(1000);
  const onNavigate = (params: { isCommentEntry: boolean }) => {
    if (counts()) props.open(params);
  };

  const contentStyle = [styles.contents, props.contentStyle];
  const contents = (
    <>
      {!props.hideAvatar && props.avatar}
      <View key={id} style={styles.column}>
        {props.children}
        {!props.hideInteractionRow &&
          props.renderRow({ onNavigate, onEmojiAdded, showVault: props.showVault, style: styles.row })}
        {!props.hideDetailInfo && <View style={styles.detail}>{props.detail}</View>}
      </View>
      {poppingEmoji}
    </>
  );
  const body = taker ? (
    <CapturedView taker={taker} style={contentStyle}>
      {contents}
    </CapturedView>
  ) : (
    <View style={contentStyle}>{contents}</View>
  );

  if (!canNavigate) return <View style={props.style}>{body}</View>;
  return (
    <KivoTouchable
      testID="performance"
      hitSlop={null}
      style={props.style}
      onPress={() => onNavigate({ isCommentEntry: false })}
    >
      {body}
    </KivoTouchable>
  );
}

const { Row, ScreenPadding, VerticalItemPadding } = StyleConstants;

const styles = StyleSheet.create({
  contents: {
    flexDirection: 'row',
    columnGap: 8,
    paddingTop: VerticalItemPadding,
    paddingHorizontal: ScreenPadding,
    // The row of reactions brings the rest.
    paddingBottom: VerticalItemPadding - InteractionBufferSize,
  },
  column: { flex: 1 },
  row: { zIndex: 10 },
  detail: { ...Row, marginTop: 1, marginBottom: InteractionBufferSize },
});
