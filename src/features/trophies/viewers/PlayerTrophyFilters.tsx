/*
 * Draws the medal buttons, the view selector and the player selector for a PlayerTrophyCase. It
 * keeps no state: presses and finished dialogs call the case's setters, and the observer redraws
 * from the changed fields. The whole bar is left out when there is nothing to filter.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { MedalLetters } from '@/shared/trophies/UserPlayerTrophy';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SelectorButton } from '@/ui/buttons/SelectorButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type PlayerTrophyCase, ViewOptions } from './PlayerTrophyCase';

/** The id of the search's entry that clears the choice. */
const ClearId = -2;

/** The medals, the order and the player of a list of player trophies. */
export const PlayerTrophyFilters = observer(function PlayerTrophyFilters({
  trophies,
}: {
  trophies: PlayerTrophyCase;
}) {
  const { sport, view, player, hiddenRanks, count, counts } = trophies;
  // A filter that has emptied the list must stay within reach.
  const isFiltered = hiddenRanks.length > 0 || player !== null;
  // The index is the rank that ToggleRank takes: 0 for numPerfect, 1 for numSilver, 2 for
  // numBronze.
  const medals = [counts?.numPerfect ?? 0, counts?.numSilver ?? 0, counts?.numBronze ?? 0];
  // Without a filter, the bar needs counts, and either a total above 0 or a list still loading.
  // With ranks 2 and 0 hidden and a total of 0, isFiltered keeps it on screen.
  if (!isFiltered && !(counts && (count || !trophies.list.HasLoaded))) return null;

  async function chooseView() {
    const { value } = await ModalStore.Modals.Menu({ options: ViewOptions, selectedValue: view });
    // A menu that ends without a value leaves the view as it is.
    if (value) trophies.SetView(value);
  }

  // Takes the sport as an argument because its button is drawn only when one is chosen, so it
  // cannot be null here.
  async function choosePlayer(sport: SportTypes) {
    const { player } = await ModalStore.Modals.PlayerSearch({
      sport,
      includeClearOption: true,
      includeNoOneOption: false,
    });
    // No player means no change, while the clearing entry sets null. Number lets an id that comes
    // as text match ClearId.
    if (player) trophies.SetPlayer(Number(player.id) === ClearId ? null : player);
  }

  return (
    <>
      <View style={[styles.row, styles.medals]}>
        {medals.map((held, rank) => {
          const isHidden = hiddenRanks.includes(rank);
          return (
            (held > 0 || isHidden) && (
              <PrimaryButton
                key={MedalLetters[rank]}
                size="sm"
                text={`${StringTools.GetNumberAbbreviation(held)} ${MedalLetters[rank]}`}
                onPress={() => trophies.ToggleRank(rank)}
                style={isHidden && styles.hidden}
              />
            )
          );
        })}
      </View>
      <View style={[styles.row, styles.selectors]}>
        <SelectorButton
          selectedOption={ViewOptions.find(({ value }) => value === view)}
          onPress={chooseView}
        />
        {sport && (
          <TextButton
            text={player?.displayName ?? 'Select player...'}
            onPress={() => void choosePlayer(sport)}
          />
        )}
      </View>
    </>
  );
});

const { Row, ScreenPadding, DisabledOpacity } = StyleConstants;

/**
 * A hidden medal is only dimmed; its button still takes the press that brings it back.
 */
const styles = StyleSheet.create({
  row: { ...Row, height: 40, paddingRight: ScreenPadding },
  medals: { gap: 8, paddingLeft: ScreenPadding },
  selectors: { justifyContent: 'space-between' },
  hidden: { opacity: DisabledOpacity },
});
