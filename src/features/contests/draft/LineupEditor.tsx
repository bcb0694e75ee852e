/*
 * Edits a lineup that its parent owns. Presses on the slots, the Remove button and the search each
 * compute a new draft with the functions of `lineupEdits` and pass it up through `onChange`;
 * nothing is kept here. The selected player in the draft decides what the middle row shows and
 * whether a full lineup can still be searched for.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ContestDraftInfo, LineupPlayer } from '@/api/records/contests';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { Navigation } from '@/navigation/Navigation';
import { playerKeyOf } from '@/shared/contests/lineups';
import { PlayerRatingLineup } from '@/shared/contests/PlayerRatingLineup';
import { PlayerSuggestion } from '@/shared/people/PlayerSuggestion';
import { AnimationTools } from '@/ui/AnimationTools';
import { TextButton } from '@/ui/buttons/TextButton';
import { SearchSelector } from '@/ui/inputs/SearchSelector';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { chooseFromSearch, type LineupDraft, pressSlot, removePlayer } from './lineupEdits';

interface LineupEditorProps {
  /**
   * Used only to narrow the search, together with the game.
   */
  contestId: Id;
  info: ContestDraftInfo;
  draft: LineupDraft;
  /**
   * Gets the whole new draft. The parent may ignore it, and then the old one stays on screen.
   */
  onChange: (draft: LineupDraft) => void;
}

/**
 * The fixed part of the search request; game and contest are added on drawing.
 */
const searchParams = { includeNoOneOption: false, includeClearOption: false, searchType: 'ratingLineup' };

/** The slots of a lineup, above the search that fills them. */
export function LineupEditor({ contestId, info, draft, onChange }: LineupEditorProps) {
  const { lineup, selectedPlayer } = draft;
  // The search is shut when the lineup is full and nobody is selected. With a size of 5, five
  // players shut it, and selecting one of them opens it again. A found player without a sport of
  // its own gets this `sport`.
  const { lineupSize, defaultMultipliers, sport, gameId } = info;

  // Every edit goes through here, so each gives the same light tap.
  const change = (changed: LineupDraft) => {
    HapticFeedbackTools.LightImpact();
    onChange(changed);
  };
  // Serves both the slots and the Remove button, which passes the selected player.
  const remove = (player: LineupPlayer) => change(removePlayer(draft, player));
  const press = (player: LineupPlayer) => {
    // Asked for before the draft changes, so that the coming layout is the one animated. A first
    // press only selects and moves nobody.
    if (selectedPlayer) AnimationTools.LayoutDefault();
    change(pressSlot(draft, player));
  };

  return (
    <>
      <View style={styles.top}>
        <KivoText centered numberOfLines={null}>
          {info.descriptionText}
        </KivoText>
        <PlayerRatingLineup
          lineup={lineup}
          lineupSize={lineupSize}
          defaultMultipliers={defaultMultipliers}
          selectedPlayer={selectedPlayer}
          isConfigurable
          onPressPlayer={press}
          onRemovePlayer={remove}
        />
      </View>
      <View style={styles.controls}>
        {selectedPlayer ? (
          <>
            <TextButton text="Remove" onPress={() => remove(selectedPlayer)} />
            <TextButton
              text="View"
              onPress={() =>
                Navigation.Player.Push({ playerId: selectedPlayer.id, sport: selectedPlayer.sport })
              }
            />
          </>
        ) : (
          <KivoText type="label" color="secondary">
            Press two players to swap. Long-press to remove.
          </KivoText>
        )}
      </View>
      <SearchSelector
        type="player"
        sport={sport}
        suggestionComponent={PlayerSuggestion}
        suggestionParams={{ showViewButton: true }}
        extraParams={{ ...searchParams, gameId, contestId }}
        selectedKeyMap={Object.fromEntries(lineup.map((player) => [playerKeyOf(player), true]))}
        isDisabled={lineup.length >= lineupSize && !selectedPlayer}
        style={styles.search}
        onSelect={(found) =>
          change(chooseFromSearch(draft, { ...found, sport: found.sport ?? sport }, lineupSize))
        }
      />
    </>
  );
}

/**
 * The controls have a fixed height, so changing between the hint and the two buttons does not
 * shift the search below.
 */
const styles = StyleSheet.create({
  top: { paddingHorizontal: StyleConstants.ScreenPadding, paddingTop: 8, gap: 8 },
  /** In a low window it keeps so much, and the editor scrolls. */
  search: { flexBasis: 300 },
  controls: { ...StyleConstants.Row, justifyContent: 'center', height: 32, gap: 32 },
});
