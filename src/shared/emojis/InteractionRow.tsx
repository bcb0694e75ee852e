import { useContext, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { InteractionBufferSize, InteractionButtonSize } from '@/constants/LayoutSizes';
import { PlatformInfo } from '@/core/PlatformInfo';
import { SecureWindow } from '@/platform/views/SecureWindow';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type FloatingLayer, FunFloatingEmojis } from './FunFloatingEmojis';
import { InteractionRowButtons } from './InteractionRowButtons';
import type { InteractionRowProps } from './InteractionRowProps';
import { InteractionRowReactions } from './InteractionRowReactions';
import { useReplayCrowd } from './useReplayCrowd';

/**
 * The reactions and buttons under a play, post, box score or search answer. It changes no counts and asks no server:
 * its owner applies what `onToggleEmoji` reports.
 */
export function InteractionRow(props: InteractionRowProps) {
  // Rolling digits and a replay's crowd belong to one item. Other rows are cheaper to use again than to mount.
  const hasMemory = props.isDynamic || props.isReplay;
  return <Row key={hasMemory ? props.content?.id : undefined} {...props} />;
}

function Row(props: InteractionRowProps) {
  const { content, isReplay, isPadded, isCompact, showBranding, showBrandingInScreenshots } = props;
  const { background } = useContext(ThemeContext);
  const layer = useRef<FloatingLayer>(null);
  const crowd = useReplayCrowd(isReplay, content, layer);

  useEffect(() => {
    const float = (emojiId: string) => layer.current?.add({ emojiId });
    content?.registerEmojiCallback(float);
    return () => content?.unregisterEmojiCallback(float);
  }, [content]);

  const renderButtons = () => {
    if (showBranding) return <ScreenshotBranding style={styles.branding} />;
    const buttons = (
      <InteractionRowButtons {...props} commentCount={crowd?.commentCount ?? props.commentCount} />
    );
    if (!showBrandingInScreenshots || !PlatformInfo.IsIOS) return buttons;
    return (
      <>
        <View style={styles.behind} aria-hidden>
          <ScreenshotBranding style={styles.branding} />
        </View>
        <SecureWindow style={background}>{buttons}</SecureWindow>
      </>
    );
  };

  return (
    <View style={[styles.row, isPadded && styles.padded, isCompact && styles.compact, props.style]}>
      {props.onToggleEmoji && <InteractionRowReactions {...props} replayCount={crowd?.emojiCount} />}
      <View style={styles.end}>{renderButtons()}</View>
      {!showBranding && (
        <FunFloatingEmojis
          key={content?.id}
          ref={layer}
          isHorizontal={props.isFloatingHorizontal}
          style={[styles.floating, props.floatingStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    height: InteractionButtonSize,
    // Lines the outer icons up with the content above.
    marginHorizontal: -InteractionBufferSize,
    pointerEvents: 'box-none',
  },
  padded: { marginHorizontal: StyleConstants.ScreenPadding - InteractionBufferSize },
  compact: { height: 24, overflow: 'hidden' },
  end: { marginLeft: 'auto' },
  branding: { marginRight: 8 },
  // No wider than the buttons that hide it.
  behind: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  floating: { top: 0, left: 0 },
});
