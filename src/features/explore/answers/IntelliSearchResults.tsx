/*
 * Draws an answer made of rich text documents, with optional sharing, feedback and a flying emoji.
 * The same tree serves the screen and the picture for a share: while the taker is at work, the
 * component redraws with the question, branding and documents adapted for the picture. Sharing can
 * start from the button here or from a parent through the ref. Depending on useScrollView, the
 * result stands alone in a scroll view or is returned bare.
 */
import { observer } from 'mobx-react';
import { type Ref, useContext, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchAnswer } from '@/api/records/home';
import { AppConfig } from '@/core/AppConfig';
import { FlashEmoji } from '@/shared/emojis/FlashEmoji';
import { Content } from '@/shared/richText/Content';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ListScrollComponent, type ListScrollProps } from '@/ui/lists/ListScrollComponent';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { AnswerFeedback } from './AnswerFeedback';
import { forScreenshot } from './forScreenshot';

/** What a reference to it offers. */
export interface IntelliSearchResults {
  /**
   * The interface has the same name as the component, so createRef<IntelliSearchResults>() means
   * this handle. Without a searchId, share resolves and does nothing.
   */
  share(): Promise<void>;
}

interface IntelliSearchResultsProps
  extends Partial<SearchAnswer>,
    Pick<ListScrollProps, 'animatedScrollValue' | 'onScrollEndDrag' | 'bounces' | 'style'> {
  /**
   * Taken out of the props, so it does not travel on with them when they are spread into
   * AnswerFeedback.
   */
  ref?: Ref<IntelliSearchResults>;
  query?: string;
  flashEmojiId?: string | null;
  onFlashEmojiComplete?: () => void;
  hideShareButton?: boolean;
  hideFeedback?: boolean;
  /** Off, it stands in its parent's scroll view. */
  useScrollView?: boolean;
  /** Off, the question shows only in the picture of a share. */
  showQueryText?: boolean;
}

/**
 * The wrapper keeps the scroll event from reaching Dismiss as an argument.
 */
const dismissKeyboard = () => KeyboardStore.Dismiss();

/** The answer to a question in words. */
export const IntelliSearchResults = observer(function IntelliSearchResults({
  ref,
  ...props
}: IntelliSearchResultsProps) {
  const { query, contents, searchId, traceId, flashEmojiId, useScrollView = true } = props;
  const theme = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  // Read during render in an observer, so that the picture variant can be drawn when the taker
  // starts and taken away when it is done.
  const { isScreenshotting } = taker;

  const share = async () => {
    // The picture is awaited before the share service is called, because arguments are worked out
    // first. If taking it fails, nothing is shared.
    if (searchId) await ShareService.ShareIntelliSearch({ searchId, screenshotInfo: await taker.Take() });
  };
  // With no dependency list the handle is renewed after each render, so a parent calls the share
  // that knows the current searchId.
  useImperativeHandle(ref, () => ({ share }));

  // Stands below the hooks, which must run in each render. A missing or empty list of contents
  // draws nothing at all, not even the scroll view.
  if (!contents?.length) return null;
  // Documents without nodes are left out: of three with one lacking nodes, two are drawn. The
  // index keys below count the filtered list.
  const documents = contents.filter(({ nodes }) => nodes);
  const processedContents = isScreenshotting ? documents.map(forScreenshot) : documents;
  // What lies inside CapturedView belongs to the picture. The share row, the feedback and the
  // emoji stand outside it and so stay out of the picture. Feedback needs a traceId, which is
  // passed after the spread so that its type is surely a string. The emoji id is the key, so a
  // different emoji starts a new flight.
  const answer = (
    <View>
      <CapturedView taker={taker} style={styles.answer}>
        {(props.showQueryText || isScreenshotting) && (
          <View style={[styles.question, theme.itemBackground]}>
            <KivoText type="defaultPlus" bold numberOfLines={null}>
              {query}
            </KivoText>
          </View>
        )}
        {processedContents.map((content, index) => (
          <Content
            // biome-ignore lint/suspicious/noArrayIndexKey: documents have no ids, and keep their order.
            key={index}
            content={content}
            requiresPadding
          />
        ))}
        {isScreenshotting && <ScreenshotBranding style={styles.branding} />}
      </CapturedView>
      {searchId && !props.hideShareButton && !AppConfig.IsWeb ? (
        <View style={[styles.shareRow, theme.gray0Border]}>
          <TouchableIcon
            name="share"
            size={18}
            fill={theme.secondaryTextColor}
            aria-label="Share"
            onPress={share}
          />
        </View>
      ) : null}
      {traceId && !props.hideFeedback ? <AnswerFeedback {...props} traceId={traceId} /> : null}
      {flashEmojiId ? (
        <FlashEmoji key={flashEmojiId} emojiId={flashEmojiId} onComplete={props.onFlashEmojiComplete} />
      ) : null}
    </View>
  );
  // A parent that scrolls gets the bare answer; a second scroll view inside its own would compete
  // for the same drag.
  if (!useScrollView) return answer;
  // Dragging the list puts the keyboard away, and the spacer at the end makes room for it while it
  // is open.
  return (
    <ListScrollComponent
      contentHeight={null}
      animatedScrollValue={props.animatedScrollValue}
      bounces={props.bounces}
      onScrollBeginDrag={dismissKeyboard}
      onScrollEndDrag={props.onScrollEndDrag}
      style={[styles.fill, props.style]}
    >
      {answer}
      <KeyboardSpacer />
    </ListScrollComponent>
  );
});

const { ScreenPadding } = StyleConstants;

/**
 * The gap parts the question, the documents and the branding evenly, so none of them needs a
 * vertical margin of its own towards the next.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  answer: { paddingTop: ScreenPadding, gap: 12 },
  question: { marginHorizontal: ScreenPadding, padding: 12, borderRadius: 12 },
  branding: { alignSelf: 'flex-end', marginRight: ScreenPadding, marginBottom: 8 },
  shareRow: { alignItems: 'flex-end', paddingHorizontal: ScreenPadding, paddingTop: 12, borderTopWidth: 1 },
});
