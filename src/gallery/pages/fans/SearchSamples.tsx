/*
 * Lets the reader switch between nine kinds of search, one selector at a time. The pill toggle
 * sets `kind`, and that picks the selector's type, its row component and whether one or several
 * suggestions can be chosen. Players have a suggestion component of their own, while the other
 * kinds share a plain row with a checkbox.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KivoGroupId } from '@/constants/SharedConstants';
import { player } from '@/gallery/sampleData';
import { PlayerSuggestion } from '@/shared/people/PlayerSuggestion';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import type { SearchType, SuggestionProps } from '@/ui/inputs/searches';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The state's type is derived from this list, so a new entry becomes a tab and a valid kind at
 * once. 'follow' is not passed on as a search type: it runs the player search with a follow
 * button.
 */
const kinds = [
  'player',
  'follow',
  'user',
  'userMention',
  'team',
  'groups',
  'groupMembers',
  'poll',
  'tag',
] as const;
const tabs = kinds.map((id) => ({ id, label: id }));

/**
 * Holds no selection itself: it draws the flags it is given and reports a press through
 * `onChoose`.
 */
function PlainRow({ suggestion, onChoose, isSelected, isDisabled }: SuggestionProps<SearchType>) {
  // Suggestions of different kinds carry a name or a label. A null or undefined name falls back to
  // the label.
  const { name, label }: { name?: string | null; label?: string } = suggestion;
  return (
    <KivoTouchable
      role="checkbox"
      aria-checked={isSelected}
      hitSlop={null}
      isDisabled={isDisabled}
      onPress={() => onChoose('', suggestion)}
      style={styles.row}
    >
      <KivoText bold>{name ?? label}</KivoText>
      <Checkbox isSelected={isSelected} isDisabled={isDisabled} />
    </KivoTouchable>
  );
}

/** Each of the searches, against the backend. Of teams only one can be chosen. */
export function SearchSamples() {
  // The kind is also the selector's key, so a switch mounts a new selector and drops the state of
  // the previous one, even between 'player' and 'follow', which search the same type.
  const [kind, setKind] = useState<(typeof kinds)[number]>('player');
  return (
    <>
      <PillToggle tabs={tabs} value={kind} onChange={setKind} isCompact />
      {kind === 'player' || kind === 'follow' ? (
        <SearchSelector
          key={kind}
          type="player"
          header="Players"
          sport={player.sport}
          suggestionComponent={PlayerSuggestion}
          suggestionParams={{ showFollowButton: kind === 'follow', showViewButton: true }}
          showDone
        />
      ) : (
        <SearchSelector
          key={kind}
          type={kind}
          sport={player.sport}
          extraParams={{ groupId: KivoGroupId, pollId: 1 }}
          suggestionComponent={PlainRow}
          isSingleSelect={kind === 'team'}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, justifyContent: 'space-between' },
});
