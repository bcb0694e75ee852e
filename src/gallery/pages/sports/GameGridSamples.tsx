/*
 * Builds games and a tournament leaderboard from sample data, puts the games in `GameStore`, and
 * draws them as strips, a leaders list and grids. The leaders are made at module load and attached
 * to tournament games as those are stored. Storing happens in the first state initializer, before
 * any child that reads the store is rendered. The later states derive from its result, so all the
 * samples refer to the same ids.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { TournamentLeader } from '@/api/records/gameDetails';
import { SportTypes } from '@/constants/SharedConstants';
import { GameSwitcherSelector } from '@/features/game/switcher/GameSwitcherSelector';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { sampleGames } from '@/gallery/sampleGames';
import { GameStore } from '@/models/sports/GameStore';
import type { GameInfo } from '@/navigation/ScreenParams';
import { GamesItem } from '@/shared/games/grid/GamesItem';
import { leaderBoxScoreInfos } from '@/shared/games/tournament/leaderBoxScoreInfos';
import { TournamentLeadersListDisplay } from '@/shared/games/tournament/TournamentLeadersListDisplay';
import { PlayerBoxScoreSwitcherSelector } from '@/shared/switcher/PlayerBoxScoreSwitcherSelector';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const sport = SportTypes.Golf;
/**
 * One tee time serves two rows in different fields: as the next round's for a player who has
 * finished, and as the coming start for one who has no score for the current round.
 */
const teeTime = '2025-04-13T14:10:00Z';

/**
 * Each row carries a different mix of fields: a round under way with positive momentum and
 * emphasis, a long name with negative momentum, a finished round with a rating, and one with only
 * a total, a tee time and comments. Fields left out stay undefined.
 */
const rounds: [firstName: string, lastName: string, round: TournamentLeader][] = [
  [
    'Callum',
    'Ashdown',
    { score: '-14', currentPeriodScore: '-5', thru: '16', momentum: 3, isEmphasized: true },
  ],
  ['Maximilian', 'Oberhauser-Lindqvist', { score: '-12', currentPeriodScore: '+2', thru: '9', momentum: -1 }],
  [
    'Zhen',
    'Liao',
    { score: '-9', currentPeriodScore: 'E', thru: 'F', value: 4.25, nextRoundTeeTime: teeTime },
  ],
  ['Rui', 'Figueira', { score: '+1', teeTime, commentCount: 1250 }],
];

/**
 * The order of `rounds` decides everything derived here: the row at index 0 gets id 1 and position
 * "1", the last gets id 4 and position "4". The one number serves as player id, box score id and
 * position.
 */
const leaders = rounds.map(([firstName, lastName, round], index): TournamentLeader => {
  const id = index + 1;
  const player = { id, sport, firstName, lastName };
  // `round` is spread first, so the generated player, ids and position win if a row should ever
  // carry the same fields.
  return { ...round, player, playerId: id, playerBoxScoreId: id, position: String(id) };
});

/** The grid and the strip draw only what the store holds. */
function storeGames() {
  // Ids are renumbered from 1 in the order of `sampleGames`, replacing whatever the record held,
  // so that each game has its own entry in the store. Leaders go to tournaments only, and other
  // games get an explicit null.
  const games = sampleGames.map(([, game], index) => ({
    ...game.toRecord(),
    id: index + 1,
    tournamentLeaders: game.isTournament ? leaders : null,
  }));
  GameStore.AddGames({ games });
  return games;
}

export function GameGridSamples() {
  // Passing the function itself, not its result, makes React run it when the component mounts
  // rather than at each render, so a re-render doesn't add the games to the store again.
  const [games] = useState(storeGames);
  // The filter keeps the ids given above, so they may have gaps: if the second of three games were
  // a tournament, the matches would be 1 and 3.
  const [matches] = useState(() => games.filter(({ isTournament }) => !isTournament));
  const [gameInfos] = useState(() => matches.map(({ id, sport }) => ({ gameId: id, sport })));
  // Starts from one of the very objects in `gameInfos`, which requires at least one sample game
  // that is not a tournament.
  const [selected, select] = useState<GameInfo>(gameInfos[0]);
  return (
    <Samples>
      <Section title="Strips">
        <Sample label="of games, and of a tournament's leaders" isWide>
          <GameSwitcherSelector
            gameInfos={gameInfos}
            selectedGameInfo={selected}
            onChange={select}
            hasBackButton={false}
          />
          <PlayerBoxScoreSwitcherSelector
            playerBoxScoreInfos={leaderBoxScoreInfos(leaders)}
            navigation={{ goBack() {} }}
            selectorWidth={82}
            hasBackButton={false}
            hasOptionsButton={false}
            isTournament
          />
        </Sample>
      </Section>
      <Section title="Leaders">
        <Sample label="with a favourite and a cut line" isWide>
          <TournamentLeadersListDisplay
            game={{ sport, period: 3 }}
            leaderboard={leaders}
            favoriteItems={leaders.slice(2, 3)}
            cutLine={{ index: 3, displayText: 'Projected cut E' }}
          />
        </Sample>
      </Section>
      <Section title="Grid">
        <Sample label="sideways" isWide>
          <GamesItem games={matches} style={styles.edgeToEdge} />
        </Sample>
        <Sample label="vertical" isWide>
          <GamesItem
            games={games}
            config={{ gamesLayout: 'vertical' }}
            showDayOnGames
            style={styles.edgeToEdge}
          />
        </Sample>
      </Section>
    </Samples>
  );
}

const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -StyleConstants.ScreenPadding } });
