import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { Fragment, memo, useContext } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ContentDocument, ContentNode } from '@/api/records/documents';
import { NodeTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ClientContentTools } from './ClientContentTools';
import { kindOfNode } from './nodeKinds';
import { RichContentEmbed } from './RichContentEmbed';
import type { TextOptions } from './richContentSlots';

interface ContentProps extends TextOptions {
  content: ContentDocument | null | undefined;
  /** A link that is a paragraph of its own becomes a card. */
  richContentEnabled?: boolean;
  isInMessage?: boolean;
  /** Off, polls and contests only keep their place. */
  isFocused?: boolean;
  /** For a document that reaches from edge to edge: all but its rows keep clear of them. */
  requiresPadding?: boolean;
  style?: StyleProp<TextStyle & ViewStyle>;
}

/** Draws a document: the body of a comment, a post, a message, a report. */
export const Content = memo(function Content(props: ContentProps) {
  const { content, type, style } = props;
  if (!content?.nodes) {
    return (
      <KivoText type={type} color="secondary" style={style}>
        Deleted
      </KivoText>
    );
  }
  const fallback = (
    <KivoText type={type} color="secondary" numberOfLines={null} style={style}>
      An error has occured, you might need to update your app
    </KivoText>
  );
  return (
    <ErrorBoundary resetKey={content} fallback={fallback}>
      <Nodes {...props} nodes={content.nodes} />
    </ErrorBoundary>
  );
});

const Nodes = observer(function Nodes(props: ContentProps & { nodes: readonly ContentNode[] }) {
  const { nodes, richContentEnabled, isInMessage, isFocused = true, requiresPadding, style } = props;
  const { type, bold, color, interactive = true, numberOfLines = null } = props;
  const { gray0Border } = useContext(ThemeContext);

  const embeds = richContentEnabled ? nodes.map(ClientContentTools.GetRichEmbedParamsFromNode) : [];
  const isTextOnly = nodes.every((node, index) => node.type === NodeTypes.Paragraph && !embeds[index]);
  const shared = { numberOfNodes: nodes.length, isTextOnly, type, bold, color, interactive, numberOfLines };

  // Lists use a row again for another document. Keys name what is shown, so that nothing of the last one stays.
  const drawn = nodes.map((node, index) => {
    const kind = kindOfNode(node);
    if (!kind) return null;
    const key = [index, node.type, kind.id?.(node), kind.isUserKeyed && AuthStore.UserId].join('_');
    if (kind.placeholder && !isFocused) return <View key={key} style={kind.placeholder} />;

    const params = embeds[index];
    if (params) {
      const spacing = [index > 0 && styles.above, index < nodes.length - 1 && styles.below];
      return (
        <ErrorBoundary key={key + JSON.stringify(params)}>
          <RichContentEmbed params={params} isInMessage={isInMessage} style={spacing} />
        </ErrorBoundary>
      );
    }

    const isFirstOfType = nodes.findIndex((each) => each.type === node.type) === index;
    const element = kind.draw(
      { ...shared, node, index },
      { border: gray0Border, gap: isFirstOfType ? styles.above : null },
    );
    if (!requiresPadding || kind.isRow || isTextOnly) return <Fragment key={key}>{element}</Fragment>;
    return (
      <View key={key} style={styles.padded}>
        {element}
      </View>
    );
  });

  if (!isTextOnly) return <View style={style}>{drawn}</View>;
  // To a phone's screen reader a text is what is written in it: pictures alone would be nothing.
  const emojiIds = Platform.OS === 'web' ? [] : ClientContentTools.GetEmojiIdsAlone(nodes);
  // One text, so that a limit of lines cuts across paragraphs. A view inside it would not wrap: it is padded whole.
  return (
    <KivoText
      aria-label={compact(emojiIds.map((id) => EmojiStore.NameOf(id))).join(', ') || undefined}
      type={type}
      color={color}
      numberOfLines={numberOfLines}
      style={[requiresPadding && styles.padded, style]}
    >
      {drawn}
    </KivoText>
  );
});

const styles = StyleSheet.create({
  above: { marginTop: 8 },
  below: { marginBottom: 8 },
  padded: { paddingHorizontal: StyleConstants.ScreenPadding },
});
