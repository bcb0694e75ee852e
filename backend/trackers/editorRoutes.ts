/*
 * Serves what an editor needs to set up a line: the stats of a sport with their ranges and the
 * day's games with their odds, then how often a chosen value was beaten in the past, and the
 * players of a game with their averages. The ranges, odds and splits are computed from the
 * season's figures on each request. The routes only read; creating and changing trackers is not
 * done here.
 */
import { meanBy } from 'es-toolkit';
import type { BoxScoreSplit } from '../../src/api/records/boxScores';
import type {
  PlayerRecord,
  StatTrackerEditorInfo,
  StatTrackerGroupRecord,
  TrackableStat,
} from '../../src/api/records/stats';
import { ActivityEntities, SeasonTypes, type SportTypes } from '../../src/constants/SharedConstants';
import { homeSpreadOf } from '../games/homeSpreadOf';
import type { Game, Tally } from '../games/simulator/played';
import { Seasons } from '../seasons/Seasons';
import { seasonAverages } from '../seasons/seasonAverages';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { gameSplits, marginOf, playerSplits, totalOf } from './lineSplits';
import { notificationTypes, recordOf, Trackers } from './Trackers';
import { amountOf, type Trackable, trackableStats } from './trackableStats';

type Editor = { info: StatTrackerEditorInfo; statTrackerGroup?: StatTrackerGroupRecord };

/** What a line's editor offers, and the past that helps to choose. All of it is read from the season. */
export function editorRoutes(route: Route, world: World): void {
  const { schedule } = world;
  const seasons = world.of(Seasons);

  // Gives each stat the span of values to choose from, as wide as the best single game among the
  // season's results.
  function withRanges(sport: SportTypes, stats: Trackable[]): TrackableStat[] {
    // The inner maximum is the best of one game, the outer one the best of all: 38 in one and 41
    // in another give 41. Without results the 2 remains, so a range is never empty.
    const results = seasons.results({ sport });
    const most = (entity: 'players' | 'teams', of: (tally: Tally) => number) =>
      Math.max(2, ...results.map((result) => Math.max(...result[entity].map(({ tally }) => of(tally)))));
    const rangeOf = (stat: Trackable) => {
      // Only players' stats have statFields, so what gets past this line is read from the teams'
      // tallies.
      if (stat.statFields) return { min: 0, max: most('players', (tally) => amountOf(stat, tally)) };
      // Equal ends leave nothing to choose, as a winner is picked without a value.
      if (stat.isMoneyline) return { min: -1, max: -1 };
      // The widest margin serves for both ends, since a spread may favour either side: 34 gives
      // -34 to 34.
      const max = most('teams', stat.isSpread ? marginOf : totalOf);
      return stat.isSpread
        ? { min: -max, max, defaultValueField: 'spread' }
        : { min: 0, max, defaultValueField: 'overUnder' };
    };
    return stats.map((stat) => ({ ...stat, entities: { [stat.entityType]: rangeOf(stat) } }));
  }

  function withOdds(sport: SportTypes, games: Game[]) {
    const teams = seasons.teams({ sport });
    // The mean of no games is NaN, which would spoil the overUnder, so it becomes 0. Means of 210
    // and 220 for the two teams give an overUnder of 215.
    const meanTotal = (teamId: Game['homeTeamId']) =>
      meanBy(teams.of(Number(teamId))?.lines ?? [], ({ tally }) => totalOf(tally)) || 0;
    return games.map((game) => ({
      ...game,
      overUnder: (meanTotal(game.homeTeamId) + meanTotal(game.awayTeamId)) / 2,
      spread: homeSpreadOf(game),
    }));
  }

  route('GET /stattrackergroups/:sport/info', ({ account, params: { sport }, query }): Editor => {
    const { day = '', statTrackerGroupId } = query;
    // Another account's tracker is refused by own. Without an id this stays falsy, and the answer
    // has no statTrackerGroup.
    const tracker = statTrackerGroupId && world.of(Trackers).own(account, statTrackerGroupId);
    const games = schedule.gamesOn(sport, day, Date.now());
    const { Player, Game } = ActivityEntities;
    // One tournament game on the day is enough to take away the tab for games.
    const kinds = games.some(({ isTournament }) => isTournament) ? [Player] : [Player, Game];
    return {
      info: {
        notificationTypes,
        defaultNotificationType: notificationTypes[0].value,
        tabs: kinds.map((value) => ({ id: value, value, label: value })),
        stats: withRanges(sport, trackableStats(sport)),
        games: withOdds(sport, games),
      },
      ...(tracker && { statTrackerGroup: recordOf(tracker) }),
    };
  });

  route(
    'GET /getplayerboxscoresplits',
    ({ query }): { splits: BoxScoreSplit[]; value: number; statType: string } => {
      const sport = query.sport as SportTypes;
      const stat = trackableStats(sport).find(({ statType }) => statType === query.statType);
      const value = Number(query.value);
      // A missing value turns into NaN and is refused here as well.
      if (!stat || Number.isNaN(value)) throw new Refusal(400, 'That cannot be tracked.');
      // The span takes in the postseason, because playerSplits sets those games apart itself.
      const span = { sport, seasonType: SeasonTypes.All };
      const entityId = Number(query.entityId);
      // The meaning of entityId depends on the stat: a player for those with statFields, otherwise
      // a game. A player without lines gets no splits, not an error.
      const splits = stat.statFields
        ? playerSplits(stat, seasons.players(span).of(entityId)?.lines ?? [], value)
        : gameSplits(stat, schedule.asked({ gameId: entityId, sport }).game, seasons.teams(span), value);
      return { splits, value, statType: stat.statType };
    },
  );

  route('GET /games/:gameId/sport/:sport/players', ({ params }): { players: PlayerRecord[] } => {
    const { game } = schedule.asked(params);
    const averagesOf = seasonAverages(world, params.sport);
    const players = [game.awayTeam, game.homeTeam].flatMap((team) =>
      world.directory.rosterOf(team).map((player) => {
        const averages = averagesOf(player.id);
        // Names the first three stats, in the order of trackableStats, whose average is neither
        // missing nor zero. A player with none of them gets no details, instead of an empty label.
        const text = trackableStats(params.sport)
          .filter(({ statType }) => averages[statType])
          .slice(0, 3)
          .map(({ statType, valueLabel }) => `${averages[statType]} ${valueLabel}`)
          .join(', ');
        const details = text ? [{ text, type: 'label' }] : [];
        return { ...player, team, gameId: game.id, seasonAverages: averages, details };
      }),
    );
    return { players };
  });
}
