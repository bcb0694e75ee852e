/*
 * Fills the shared PerformanceCard with what is particular to a player: the avatar, the detail
 * line, the interaction row, the page that a press opens, and the name with stats as its child.
 * The card options pass through untouched, and three of them also go to the display inside. One
 * screenshot taker is shared by the card and the row, so that the row can ask for a picture of the
 * card and show the branding while it is taken.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { TextColor } from '@/ui/theme/ThemeStore';
import { opponentOf } from './opponentOf';
import { PerformanceCard, type PerformanceCardOptions } from './PerformanceCard';
import { PlayerPerformanceDisplay } from './PlayerPerformanceDisplay';
import { PlayerPerformanceInteractionRow } from './PlayerPerformanceInteractionRow';
import { useStartText } from './useStartText';

interface PlayerPerformanceProps extends PerformanceCardOptions {
  playerBoxScore?: PlayerBoxScoreModel | null;
  /** Those of the list around it: with any, a press opens a switcher over them. */
  playerBoxScoreInfos?: readonly PlayerBoxScoreInfo[] | null;
  /** The picture and the name open the player's page. */
  canNavigateToPlayer?: boolean;
}

/**
 * Matched against the whole label: "W" is green and "L" red, while any other text falls back to
 * the secondary colour.
 */
const resultColors: Record<string, TextColor> = { W: 'green', L: 'red' };

/** The card of one player's game, wherever performances are listed. */
export const PlayerPerformance = observer(function PlayerPerformance(props: PlayerPerformanceProps) {
  const { playerBoxScore, playerBoxScoreInfos, canNavigateToPlayer, ...options } = props;
  // These are read but not taken out of `options`, so the card receives them as well as the
  // display.
  const { hideLabel, onKivoValuePress, kivoValueIconFill } = options;
  // The hook has to run before the early return below, because React needs the same hooks in the
  // same order on each render.
  const taker = useScreenshotTaker();
  if (!playerBoxScore) return null;
  const { id, player, team, sport, season, emojiId, positionDisplay } = playerBoxScore;
  // Read during this component's own render, and not first inside `renderRow`, which the card
  // calls when it chooses.
  const { isScreenshotting } = taker;

  // With a list that is not empty, `open` pushes the switcher and drops the card's `params`; with
  // an empty or absent one it pushes the single page and hands them on. `taker.Take` is passed
  // without its object, so it has to work when called on its own.
  return (
    <PerformanceCard
      {...options}
      id={id}
      taker={taker}
      open={(params) =>
        playerBoxScoreInfos?.length
          ? Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreId: id, playerBoxScoreInfos })
          : Navigation.PlayerBoxScore.Push({ playerBoxScoreId: id, ...params })
      }
      avatar={
        <PlayAvatar
          player={player}
          team={team}
          sport={sport}
          season={season}
          emojiId={emojiId}
          avatarTopLeftDisplay={positionDisplay}
          canNavigate={canNavigateToPlayer}
        />
      }
      renderRow={(row) => (
        <PlayerPerformanceInteractionRow
          {...row}
          playerBoxScore={playerBoxScore}
          onRetrieveScreenshot={taker.Take}
          showBranding={isScreenshotting}
        />
      )}
      detail={<Detail playerBoxScore={playerBoxScore} />}
    >
      <PlayerPerformanceDisplay
        playerBoxScore={playerBoxScore}
        canNavigateToPlayer={canNavigateToPlayer}
        hideLabel={hideLabel}
        onKivoValuePress={onKivoValuePress}
        kivoValueIconFill={kivoValueIconFill}
      />
    </PerformanceCard>
  );
});

/** When, against whom or in which tournament, and how it ended. */
const Detail = observer(function Detail({ playerBoxScore }: { playerBoxScore: PlayerBoxScoreModel }) {
  const { dateTime, isTournament, tournamentName, gameResultLabel } = playerBoxScore;
  const { isHome, opponent } = opponentOf(playerBoxScore);
  // Undefined once the game has begun or if it has no time; before that it stands in for the text
  // of a time still ahead.
  const startText = useStartText(dateTime);
  // May be false, null or an empty string, which is why it is tested with a ternary below: an
  // empty string must not end up as a bare child of a View.
  const tournament = isTournament && tournamentName;
  // A tournament takes the place of the opponent, so with `isTournament` set and no name neither
  // is shown. Otherwise an opponent with the key "BOS" reads "vs BOS" at home and "@ BOS" away.
  return (
    <>
      <Timestamp timestamp={dateTime} soonText={startText} type="label" style={styles.time} />
      {opponent && !isTournament && (
        <>
          <KivoText type="label" color="secondary">{`${isHome ? 'vs' : '@'} ${opponent.key ?? ''}`}</KivoText>
          <TeamImage team={opponent} size={16} style={styles.logo} />
        </>
      )}
      {gameResultLabel ? (
        <KivoText
          type="label"
          bold
          color={resultColors[gameResultLabel] ?? 'secondary'}
          style={styles.result}
        >
          {gameResultLabel}
        </KivoText>
      ) : null}
      {tournament ? (
        <KivoText type="label" color="secondary" style={styles.tournament}>
          {`${StyleConstants.Bullet} ${tournament}`}
        </KivoText>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  time: { marginRight: 4 },
  logo: { marginLeft: 3 },
  result: { marginLeft: 8, marginRight: 4 },
  tournament: { flex: 1 },
});
