/*
 * Shows one round's score card above a toggle for the round and, where the card names modes, a
 * button that picks what the holes show. The mode is local state, while the chosen round lives in
 * the breakouts. A new round is awaited first and the mode is settled afterwards, because a mode
 * may have no row on the new card.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { ScoreCardRecord } from '@/api/records/scoreCards';
import type { Breakouts } from '@/features/boxScore/Breakouts';
import { PeriodToggle } from '@/features/boxScore/PeriodToggle';
import { GamePlayerScoreCard } from '@/features/boxScore/scoreCard/GamePlayerScoreCard';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { SelectorButton } from '@/ui/buttons/SelectorButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ScoreCardSectionProps {
  playerBoxScore: PlayerBoxScoreModel;
  /** Of the chosen round. */
  scoreCard: ScoreCardRecord;
  breakouts: Breakouts;
}

/** The mode that every card has. */
const Scores = 'scores';

/** A golfer's holes, with a choice of round and of what the holes show. */
export const ScoreCardSection = observer(function ScoreCardSection(props: ScoreCardSectionProps) {
  const { playerBoxScore, scoreCard, breakouts } = props;
  const { sport, gameId, playerId, numBreakouts } = playerBoxScore;
  const { modes, firstNine } = scoreCard;
  const [scoreCardMode, setScoreCardMode] = useState(Scores);

  // The card is read again after the await, since the one in the props belongs to the render that
  // made this handler. The mode stays if the new first nine has a row under its name. Otherwise
  // the card's default applies, then 'scores': from 'putts' to a card with neither a putts row nor
  // a default, the mode becomes 'scores'.
  const chooseRound = async (scoreCardBreakout: Id) => {
    await breakouts.Choose({ scoreCardBreakout });
    const card = breakouts.scoreCard ?? playerBoxScore.scoreCard;
    setScoreCardMode((mode) => (card?.firstNine?.[mode] ? mode : (card?.defaultMode ?? Scores)));
  };

  // Modes without a row in the first nine are left out of the menu. 'scores' needs none, as
  // NineHoles falls back to the nine itself. An unconfirmed menu changes nothing.
  const chooseMode = async () => {
    const options = modes?.filter(({ value }) => value === Scores || firstNine?.[value]) ?? [];
    const answer = await ModalStore.Modals.Menu({ selectedValue: scoreCardMode, options });
    if (answer.confirmed) setScoreCardMode(answer.value);
  };

  return (
    <>
      <ErrorBoundary resetKey={scoreCard}>
        <GamePlayerScoreCard
          scoreCard={scoreCard}
          sport={sport}
          gameId={gameId}
          playerId={playerId}
          mode={scoreCardMode}
          isLoading={!breakouts.breakoutInfo.breakouts}
        />
      </ErrorBoundary>
      {numBreakouts ? (
        <View style={styles.toggles}>
          <PeriodToggle
            boxScore={playerBoxScore}
            value={breakouts.breakoutInfo.scoreCardBreakout}
            onChange={chooseRound}
            style={styles.rounds}
          />
          {modes && (
            <SelectorButton
              selectedOption={modes.find(({ value }) => value === scoreCardMode)}
              onPress={chooseMode}
            />
          )}
        </View>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  toggles: { ...StyleConstants.Row, paddingRight: StyleConstants.ScreenPadding },
  rounds: { flexGrow: 1, flexShrink: 1 },
});
