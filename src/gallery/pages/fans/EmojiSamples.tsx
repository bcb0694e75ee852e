/*
 * Shows emoji reactions on plays, an emoji search beside a text input, and a floating emoji that
 * can be replayed. Each reaction row registers a local play with PlayStore, so toggles and counts
 * pass through the same stores that real plays use, and it unregisters on unmount. The composer
 * sends the word after a colon to EmojiStore as the query, and both the list below it and the
 * picker draw on that shared search.
 */
import { sample } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayRecord } from '@/api/records/content';
import { AllEmojis, CelebratoryEmojis } from '@/constants/Emojis';
import { ToastStore } from '@/core/stores/ToastStore';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { EmojiStore } from '@/models/fans/EmojiStore';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { AutoFloatingEmojis } from '@/shared/emojis/AutoFloatingEmojis';
import { CommentEmojiControl } from '@/shared/emojis/CommentEmojiControl';
import { type ChosenEmoji, EmojiSelectorButton } from '@/shared/emojis/EmojiSelectorButton';
import { InteractionRow } from '@/shared/emojis/InteractionRow';
import type { InteractionRowProps, ToggledEmoji } from '@/shared/emojis/InteractionRowProps';
import { useFlashEmoji } from '@/shared/emojis/useFlashEmoji';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { KivoText } from '@/ui/text/KivoText';

const { Fire, Goat, ColdFace, Eyes } = AllEmojis;
/**
 * Shifting right by the place halves the count each time: 48, 24, 12, 6. The list is therefore in
 * descending order.
 */
const counts = [Fire, Goat, ColdFace, Eyes].map((emojiId, place) => ({ emojiId, count: 48 >> place }));

/**
 * Returns a handler and shows nothing by itself; the toast appears when the returned function is
 * called.
 */
const says = (message: string) => () => ToastStore.Info({ message });
/**
 * Spread before the row's own props, so a sample can override it: 'none yet' passes commentCount 0
 * and that replaces the 12.
 */
const buttons = { commentCount: 12, onAddComment: says('Comments'), onShare: says('Share') };
const rewards = { zibAmount: 1250, onZib: says('Zib'), cardCount: 3, onCards: says('Cards') };

/**
 * The ids must differ between samples, because the rows look up their active emoji in PlayStore by
 * id. They are negative, which keeps them apart from positive play ids.
 */
export function EmojiSamples() {
  // Serves as the key of AutoFloatingEmojis, so raising it mounts a new instance and the
  // animation, which runs once, plays again.
  const [turn, setTurn] = useState(0);
  return (
    <Samples>
      <Section title="Reactions">
        <Reactions label="live" id={-1} isDynamic onWatch={says('Watch')} hasCrowd />
        <Reactions label="none yet" id={-2} emojis={[]} commentCount={0} />
        <Reactions label="with rewards" id={-3} {...rewards} onVault={says('Album')} hideQuickAdd />
        <Reactions label="replay" id={-4} isReplay isDynamic isFloatingHorizontal />
        <Reactions label="compact" id={-5} isCompact interactionSize={14} />
        <Reactions label="in a shared picture" id={-6} showBranding />
      </Section>
      <Composer />
      <Section title="Floating">
        <Sample label="by itself, once">
          <View>
            <KivoImage emojiId={Fire} size={24} />
            <AutoFloatingEmojis key={turn} emojiId={Fire} style={styles.origin} />
          </View>
        </Sample>
        <PrimaryButton size="sm" text="Again" onPress={() => setTurn(turn + 1)} />
      </Section>
    </Samples>
  );
}

interface ReactionsProps extends InteractionRowProps, Pick<PlayRecord, 'id' | 'emojis'> {
  label: string;
  hasCrowd?: boolean;
}

/** A play that no server hears of. */
const Reactions = observer(({ label, id, emojis = counts, hasCrowd, ...row }: ReactionsProps) => {
  // Stable for the life of this component and unique among those mounted, so unregistering
  // releases this row's claim and no other's.
  const registrationId = useId();
  // The initialiser runs on mount only, so the play is registered once and later changes to id or
  // emojis are not picked up. The double brackets take the first play that Process returns, and
  // the state setter is left out.
  const [[play]] = useState(() =>
    PlayStore.Process({ registrationId, items: [{ id, emojis } as PlayRecord] }),
  );
  // Does nothing on mount; its returned cleanup undoes the registration made above. The void keeps
  // the cleanup from returning a value.
  useEffect(() => () => void PlayStore.Unregister(registrationId), [registrationId]);
  const [flash, startFlash] = useFlashEmoji(id);

  const toggle = ({ emojiId, shouldForceAdd }: ToggledEmoji) => {
    // The toggle stands first so that it always runs; with the operands swapped, a forced add
    // would skip it. The flash starts if the toggle returns a truthy result or the add was forced.
    if (EmojiUsageStore.ToggleEmojiOnPlay({ playId: id, emojiId }) || shouldForceAdd) startFlash(emojiId);
  };
  // Imitates another user's reaction by raising the count of a random celebratory emoji, leaving
  // the viewer's own active emoji alone.
  const cheer = () => {
    const emojiId = sample(CelebratoryEmojis);
    // An emoji not yet on the play counts as 0, so its first cheer sets it to 1; one standing at
    // 48 goes to 49.
    const count = play.emojis?.find((emoji) => emoji.emojiId === emojiId)?.count ?? 0;
    play.SetEmojiCount({ emojiId, count: count + 1 });
  };

  return (
    <Sample label={label} isWide>
      <View testID={label}>
        {hasCrowd && (
          <View style={styles.play}>
            <KivoText bold>Chen-Reyes scores from half court</KivoText>
            <PrimaryButton size="sm" text="Somebody reacts" onPress={cheer} />
          </View>
        )}
        <InteractionRow
          {...buttons}
          {...row}
          content={play}
          activeEmojiId={PlayStore.emojiUsages[id]}
          onToggleEmoji={toggle}
        />
        {flash}
      </View>
    </Sample>
  );
});

/**
 * Matches a colon and the unbroken characters after it up to the end of the text. 'nice :fa'
 * captures 'fa', while 'nice :face ' has no match because of the trailing space.
 */
const lastEmojiWord = /:(\S*)$/;

const Composer = observer(() => {
  const [text, setText] = useState('');
  // Empty both when no word is open and when only the colon has been typed.
  const query = text.match(lastEmojiWord)?.[1] ?? '';
  // EmojiStore is shared, so the cleanup clears the query before the next one is set and on
  // unmount; otherwise the search would linger for other users of the store.
  useEffect(() => {
    EmojiStore.SetQuery(query);
    return () => void EmojiStore.SetQuery('');
  }, [query]);
  // Replaces the unfinished word with the chosen name: 'nice :fa' and an emoji named face give
  // 'nice :face '. The trailing space matters, as it ends the match and so closes the search. With
  // no open word, the name is appended to the text.
  const write = ({ emoji }: ChosenEmoji) => setText(`${text.replace(lastEmojiWord, '')}:${emoji?.name} `);

  // The same write handles a pick from the control and from the result list. Results appear only
  // while a search is on, and are cut to the first 20 to limit what is mounted on each keystroke.
  return (
    <Section title="Beside a composer">
      <Sample label="what a word after a colon finds is also what the picker offers" isWide>
        <KivoInput placeholder="Try :face" value={text} onChangeText={setText} />
        <CommentEmojiControl style={styles.bar} isSpacedLeft onAddEmoji={write} />
        <View style={styles.found} testID="found">
          {EmojiStore.IsSearching &&
            EmojiStore.SearchEmojis.slice(0, 20).map((emoji) => (
              <EmojiSelectorButton
                key={emoji.id}
                emoji={emoji}
                isFlexed={false}
                hitSlop={null}
                onPress={write}
              />
            ))}
        </View>
      </Sample>
    </Section>
  );
});

const styles = StyleSheet.create({
  play: { alignItems: 'flex-end', gap: 8, paddingBottom: 8 },
  origin: { top: 0, left: 0 },
  bar: { marginHorizontal: -16 },
  found: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
});
