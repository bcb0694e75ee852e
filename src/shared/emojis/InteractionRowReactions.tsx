/*
 * Chooses between two states of the row's left side: without a reaction from the user, an add
 * button and quick emojis; with one, the summary. Which applies depends on `activeEmojiId`, or in
 * a replay on local state that a quick tap sets. Choices go out through `onToggleEmoji`, so
 * outside a replay the summary appears only once the owner passes the new `activeEmojiId` back.
 */
import { compact, sumBy } from 'es-toolkit';
import { compareStructural, computed } from 'mobx';
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InteractionBufferSize, InteractionSize } from '@/constants/LayoutSizes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { chooseEmoji } from './chooseEmoji';
import { InteractionButton } from './InteractionButton';
import { InteractionRowEmojis } from './InteractionRowEmojis';
import type { InteractionRowProps, ToggledEmoji } from './InteractionRowProps';
import { InteractionRowQuickAdd } from './InteractionRowQuickAdd';

interface InteractionRowReactionsProps extends InteractionRowProps {
  replayCount?: number;
}

/** The left of the interaction row: ways to react, and the summary once the user has. */
export const InteractionRowReactions = observer(function InteractionRowReactions(
  props: InteractionRowReactionsProps,
) {
  const { content, defaultEmojiIds, hideQuickAdd, isReplay, replayCount, isDynamic, isCompact } = props;
  // In a replay the tapped emoji lives only here. `InteractionRow` keys a replay by item id, so
  // the choice does not carry over to another item.
  const [replayEmojiId, setReplayEmojiId] = useState<string | null>(null);
  const activeEmojiId = isReplay ? replayEmojiId : props.activeEmojiId;
  // Drops emojis whose count has fallen to 0. The structural comparison keeps the former array
  // when a new one holds equal values, which spares a render; the memo keeps one computed per
  // item, as a fresh one on each render would have nothing to compare with.
  const emojis = useMemo(
    () => computed(() => (content?.emojis ?? []).filter(({ count }) => count), { equals: compareStructural }),
    [content],
  ).get();
  const size = props.interactionSize ?? InteractionSize;
  const look = { size, isDynamic, isCompact, style: styles.control };

  // Not returned: no button is busy while a reaction is under way.
  const toggle = (toggled: ToggledEmoji) => void props.onToggleEmoji?.(toggled);

  const openPicker = async () => {
    const chosen = await chooseEmoji({ emojis, sport: props.sport });
    if (chosen) toggle(chosen);
  };

  // Sets the local choice first in a replay, so the summary replaces the quick emojis whatever the
  // owner does with the report.
  const quickAdd = ({ emojiId }: ToggledEmoji) => {
    if (isReplay) setReplayEmojiId(emojiId);
    toggle(isReplay ? { emojiId, shouldForceAdd: true } : { emojiId });
  };

  if (activeEmojiId) {
    return (
      <View style={styles.area}>
        <InteractionRowEmojis
          {...look}
          emojis={emojis}
          activeEmojiId={activeEmojiId}
          sport={props.sport}
          replayCount={replayCount}
          onAddEmoji={toggle}
        />
      </View>
    );
  }

  // Defaults come first, then the item's emojis in the order it holds them. Defaults x, null and b
  // before a, b, c and d give x, b and a. `InteractionRowQuickAdd` removes repeats and fills free
  // places.
  const quickIds = compact([...(defaultEmojiIds ?? []), ...emojis.map(({ emojiId }) => emojiId)]).slice(0, 3);
  return (
    <View style={styles.area}>
      <InteractionButton
        {...look}
        icon="addemoji"
        label="Add reaction"
        count={replayCount ?? sumBy(emojis, ({ count }) => count)}
        onPress={openPicker}
      />
      {!hideQuickAdd && <InteractionRowQuickAdd emojiIds={quickIds} size={size} onAddEmoji={quickAdd} />}
    </View>
  );
});

/**
 * The area takes the width that the buttons on the right leave, and clips what does not fit.
 */
const styles = StyleSheet.create({
  area: {
    ...StyleConstants.Row,
    flex: 1,
    marginRight: 8,
    overflow: 'hidden',
    pointerEvents: 'box-none',
    // What is clipped cannot be pressed: this keeps the buttons' reach above and below.
    paddingVertical: StyleConstants.DefaultVerticalHitSlop.top,
  },
  control: { paddingHorizontal: InteractionBufferSize },
});
