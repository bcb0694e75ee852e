/*
 * Shows the people or emojis that fit the word being typed, in a panel laid over the host. The
 * control's inlineInfo flows through a MobX reaction into a SuggestionSearch, and the panel
 * renders what that search publishes. A chosen row goes back to the control as text. The search
 * lives as long as the component, but it is ended whenever the control changes or the panel
 * unmounts.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { useCallback, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsFocus } from '@/platform/input/textFields';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { SearchLoading } from '@/ui/feedback/SearchLoading';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { AddCommentControl } from './AddCommentControl';
import { CommentEmojiSuggestion } from './CommentEmojiSuggestion';
import { CommentMentionSuggestion } from './CommentMentionSuggestion';
import { SuggestionSearch } from './SuggestionSearch';

interface CommentSuggestionsProps {
  /**
   * Without a control the search follows null, so the panel stays hidden.
   */
  commentControl?: Pick<AddCommentControl, 'inlineInfo' | 'chooseSuggestion'> | null;
  /** Above the lower edge of its host. */
  bottom?: number;
}

/** Covers its host, all but the composer, while a mention or an emoji is being typed there. */
export const CommentSuggestions = observer(function CommentSuggestions(props: CommentSuggestionsProps) {
  const { commentControl, bottom = 0 } = props;
  const { background } = useContext(ThemeContext);
  // The initializer runs once per mount, so renders share one search and its pending request.
  const [search] = useState(() => new SuggestionSearch());
  // The immediate first run picks up a word that was already being typed when the panel mounted.
  useEffect(() => {
    const stop = reaction(
      () => commentControl?.inlineInfo ?? null,
      (inlineInfo) => search.follow(inlineInfo),
      { fireImmediately: true },
    );
    // The reaction stops first, so that it cannot start the search again. Following null then
    // cancels a waiting request and resets the query in EmojiStore, which other code shares.
    return () => {
      stop();
      search.follow(null);
    };
  }, [commentControl, search]);
  // Drops the second argument of onChoose, since the control needs only the text.
  const choose = useCallback((text: string) => commentControl?.chooseSuggestion(text), [commentControl]);

  const { inlineInfo, isLoading, mentions, emojis } = search;
  const count = mentions.length + emojis.length;
  // With no results the panel stays only while loading. If a mention finds nobody, it shows the
  // search state until the answer arrives and then disappears, uncovering the host.
  if (!inlineInfo || (count === 0 && !isLoading)) return null;
  return (
    <View style={[styles.panel, background, { bottom }]} testID="suggestions" {...keepsFocus}>
      <ScrollView keyboardShouldPersistTaps="always" contentContainerStyle={styles.rows}>
        <SearchLoading
          value={inlineInfo.value}
          isLoading={isLoading}
          numResults={count}
          style={StyleConstants.ItemPadding}
        />
        {mentions.map((user) => (
          <CommentMentionSuggestion key={user.id} suggestion={user} onChoose={choose} />
        ))}
        {emojis.map((emoji) => (
          <CommentEmojiSuggestion key={emoji.id} suggestion={emoji} onChoose={choose} />
        ))}
        <KeyboardSpacer useTextInputBuffer />
      </ScrollView>
    </View>
  );
});

/**
 * The panel is pinned to the other three edges, and its lower edge comes from the bottom prop:
 * with 56, the last 56 points of the host stay free.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  rows: { paddingBottom: 80 },
});
