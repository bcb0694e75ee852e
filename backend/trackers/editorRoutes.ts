import { meanBy, round } from 'es-toolkit';
import type { BoxScoreSplit } from '../../src/api/records/boxScores';
import type {
  PlayerRecord,
  StatTrackerEditorInfo,
  StatTrackerGroupRecord,
  TrackableStat,
} from '../../src/api/records/stats';
import { ActivityEntities, SeasonTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Game, Tally } from '../games/simulator/played';
import type { Line } from '../seasons/resultOf';
import { Seasons } from '../seasons/Seasons';
import { seasonAverages } from '../seasons/seasonAverages';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted } from '../wording';
import { notificationTypes, recordOf, Trackers } from './Trackers';
import { amountOf, type Trackable, trackableStats } from './trackableStats';

type Editor = { info: StatTrackerEditorInfo; statTrackerGroup?: StatTrackerGroupRecord };

const totalOf = ({ scored = 0, allowed = 0 }: Tally) => scored + allowed;
const marginOf = ({ scored = 0, allowed = 0 }: Tally) => scored - allowed;

/** What a line's editor offers, and the past that helps to choose. All of it is read from the season. */
export function editorRoutes(route: Route, world: World): void {
  const { schedule } = world;
  const seasons = world.of(Seasons);

  function withRanges(sport: SportTypes, stats: Trackable[]): TrackableStat[] {
    const results = seasons.results({ sport });
    const most = (entity: 'players' | 'teams', of: (tally: Tally) => number) =>
      Math.max(2, ...results.map((result) => Math.max(...result[entity].map(({ tally }) => of(tally)))));
    const rangeOf = (stat: Trackable) => {
      if (stat.statFields) return { min: 0, max: most('players', (tally) => amountOf(stat, tally)) };
      if (stat.isMoneyline) return { min: -1, max: -1 };
      const max = most('teams', stat.isSpread ? marginOf : totalOf);
      return stat.isSpread
        ? { min: -max, max, defaultValueField: 'spread' }
        : { min: 0, max, defaultValueField: 'overUnder' };
    };
    return stats.map((stat) => ({ ...stat, entities: { [stat.entityType]: rangeOf(stat) } }));
  }

  function withOdds(sport: SportTypes, games: Game[]) {
    const teams = seasons.teams({ sport });
    const mean = (teamId: Game['homeTeamId'], of: (tally: Tally) => number) =>
      meanBy(teams.of(Number(teamId))?.lines ?? [], ({ tally }) => of(tally)) || 0;
    return games.map((game) => ({
      ...game,
      overUnder: (mean(game.homeTeamId, totalOf) + mean(game.awayTeamId, totalOf)) / 2,
      spread: (mean(game.awayTeamId, marginOf) - mean(game.homeTeamId, marginOf)) / 2,
    }));
  }

  route('GET /stattrackergroups/:sport/info', ({ account, params: { sport }, query }): Editor => {
    const { day = '', statTrackerGroupId } = query;
    const tracker = statTrackerGroupId && world.of(Trackers).own(account, statTrackerGroupId);
    const games = schedule.gamesOn(sport, day, Date.now());
    const { Player, Game } = ActivityEntities;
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
      if (!stat || Number.isNaN(value)) throw new Refusal(400, 'That cannot be tracked.');
      const span = { sport, seasonType: SeasonTypes.All };
      const entityId = Number(query.entityId);
      const answer = (splits: BoxScoreSplit[][]) => ({
        splits: splits.flat(),
        value,
        statType: stat.statType,
      });

      if (stat.statFields) {
        const lines: Line[] = seasons.players(span).of(entityId)?.lines ?? [];
        const split = (type: string, some: Line[], label = counted(some.length, 'game')) =>
          splitOf(
            type,
            label,
            some.map(({ tally }) => amountOf(stat, tally)),
            value,
          );
        return answer([
          lines.length > 5 ? split('Overall', lines.slice(-5), 'Last 5') : [],
          lines.length > 10 ? split('Overall', lines.slice(-10), 'Last 10') : [],
          split('Overall', lines, 'Season'),
          split(
            'Home',
            lines.filter(({ isHome }) => isHome),
          ),
          split(
            'Away',
            lines.filter(({ isHome }) => !isHome),
          ),
          split(
            'Playoff',
            lines.filter(({ game }) => game.seasonType === SeasonTypes.Postseason),
          ),
        ]);
      }

      const { game } = schedule.asked({ gameId: entityId, sport });
      const teams = seasons.teams(span);
      const sides = [game.awayTeam, game.homeTeam].flatMap((team) => {
        const isHome = team === game.homeTeam;
        const lines = teams.of(team.id)?.lines ?? [];
        // To cover is to lose by less than the spread, which is counted from the home team's side.
        const toCover = stat.isMoneyline ? 0 : isHome ? -value : value;
        const split = (type: string, some: Line[]) =>
          stat.isTeamSelection
            ? splitOf(
                type,
                team.key,
                some.map(({ tally }) => marginOf(tally)),
                toCover,
                ['lost', 'won'],
              )
            : splitOf(
                type,
                team.key,
                some.map(({ tally }) => totalOf(tally)),
                value,
              );
        return [
          split('Overall', lines),
          split(
            isHome ? 'Home' : 'Away',
            lines.filter((line) => line.isHome === isHome),
          ),
        ];
      });
      return answer(sides);
    },
  );

  route('GET /games/:gameId/sport/:sport/players', ({ params }): { players: PlayerRecord[] } => {
    const { game } = schedule.asked(params);
    const averagesOf = seasonAverages(world, params.sport);
    const players = [game.awayTeam, game.homeTeam].flatMap((team) =>
      world.directory.rosterOf(team).map((player) => {
        const averages = averagesOf(player.id);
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

/** None without a game. */
function splitOf(
  type: string,
  label: string,
  amounts: number[],
  value: number,
  [underLabel, overLabel] = ['under', 'over'],
): BoxScoreSplit[] {
  const numGames = amounts.length;
  if (numGames === 0) return [];
  const timesOver = amounts.filter((amount) => amount > value).length;
  const pctTimesOver = Math.round((100 * timesOver) / numGames);
  const avg = round(meanBy(amounts, Number), 1);
  const under = { timesUnder: numGames - timesOver, pctTimesUnder: 100 - pctTimesOver, underLabel };
  return [{ type, label, numGames, avg, timesOver, pctTimesOver, overLabel, ...under }];
}
