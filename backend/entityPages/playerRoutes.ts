/*
 * Serves the header, the season feed and the plays of a player's page. Each route first looks up
 * the player and the team, then leaves the header, stats card and plays to modules that are shared
 * with or kept beside the team pages. Box scores are reached through the matches of the player's
 * team, narrowed to those she played in. The header also tells the client which season to open on.
 */
import { compact } from 'es-toolkit';
import type { Season } from '../../src/api/records/common';
import type { EmojiUsageRecord, PlayerBoxScoreRecord } from '../../src/api/records/content';
import type {
  BarChartRecord,
  ConferenceStats,
  PlayerRecord,
  PlayerStatsInfo,
  SeasonOption,
  TeamRecord,
  UserPassInfo,
} from '../../src/api/records/stats';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import { withBio } from '../directory/bios';
import type { Player } from '../directory/Directory';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import { ratingOf } from '../games/stats/ratingOf';
import { pageInView } from '../paging';
import { Performances } from '../performances/Performances';
import { leagueOf } from '../seasons/leagues';
import { Seasons } from '../seasons/Seasons';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { barsOf } from './barsOf';
import { headOf } from './headOf';
import { playerCardOf, seasonOf } from './statsCards';
import { matchesOfTeam, type Plays, playsOf } from './views';

interface PlayerPage {
  player: PlayerRecord;
  team?: TeamRecord;
  seasonInfo: SeasonOption[];
  userPassInfo: UserPassInfo;
  currentSeason: Season;
  defaultSeason: Season;
}

/**
 * The card decides which stats fields are filled: careerStatsInfo for all seasons,
 * statsInfoByConference beside statsInfo for a college season without playoffs, otherwise
 * statsInfo alone.
 */
interface PlayerFeed {
  playerBoxScores: PlayerBoxScoreRecord[];
  emojiUsages: EmojiUsageRecord[];
  statsInfo?: PlayerStatsInfo;
  statsInfoByConference?: ConferenceStats<PlayerStatsInfo>[];
  careerStatsInfo?: PlayerStatsInfo;
  perfData?: BarChartRecord;
}

const chartedStats = 4;

export function playerRoutes(route: Route, world: World): void {
  const { directory } = world;
  const seasons = world.of(Seasons);
  const performances = world.of(Performances);

  // Only the id picks the player. The sport in the path is not read here; charts and cards go by
  // the player's own.
  function asked({ playerId }: { playerId: string }) {
    const player = found(directory.players.values(), playerId, 'player');
    return { player, team: found(directory.teams.values(), String(player.teamId), 'team') };
  }

  function chartOf({ id, sport, position }: Player, season?: string): BarChartRecord | undefined {
    const lines = seasons.players({ sport, season, seasonType: SeasonTypes.All }).of(id)?.lines;
    if (!lines) return undefined;
    // Takes the first four headline stats open to the position; one without positions is open to
    // everybody. A game that lacks the stat counts as 0, so each page has a bar for the same games
    // as the rating page.
    const pages = leagueOf(sport)
      .sheet.filter(({ isHeadline, positions }) => isHeadline && (!positions || positions.includes(position)))
      .slice(0, chartedStats)
      .map(({ type, label }) => barsOf(label, lines, ({ tally }) => tally[type] ?? 0));
    return { title: 'Recent games', data: [barsOf('Rating', lines, ({ rating }) => rating), ...pages] };
  }

  route('GET /players/:playerId/sport/:sport', ({ params, query, viewer }): PlayerPage => {
    const { player, team } = asked(params);
    const [currentSeason, lastSeason] = seasons.years;
    const defaultSeason = player.isRetired ? lastSeason : currentSeason;
    // The client moves to the default season without asking again, so the record is already of that one.
    const isDefault = !query.season || Number(query.season) === currentSeason;
    // With 2025 as the current season, a retired player asked for without a season, or for 2025,
    // gets 2024. Any other season is kept as asked, the career key too.
    const season = isDefault ? String(defaultSeason) : query.season;
    const { fields, seasonInfo, userPassInfo } = headOf(world, player, season, viewer);
    // Parts that are empty drop out: "#23 G", or just "G" without a jersey.
    const detailDisplay = compact([player.jersey && `#${player.jersey}`, player.position]).join(' ');
    // A retired player is not offered the current season, a rookie none of the years before it,
    // and the career entry stays for both.
    return {
      seasonInfo: seasonInfo.filter(({ id, isCareer }) =>
        id === currentSeason ? !player.isRetired : isCareer || !player.isRookie,
      ),
      userPassInfo,
      player: { ...withBio(player, world), ...fields, detailDisplay },
      // A fighter is his own team.
      team: team.avatar === player.avatar ? undefined : team,
      currentSeason,
      defaultSeason,
    };
  });

  route('GET /players/:playerId/sport/:sport/seasonfeed', ({ params, query, viewer }): PlayerFeed => {
    const { player, team } = asked(params);
    // Narrowed before paging, so that games she missed take no places on a page.
    const played = matchesOfTeam(world, team, query).filter((match) => match.book.hasPlayed(player));
    // The cursor has the same three keys as the order, with the id to part games that are equal in
    // value and time. Records are built after paging, only for the games on the page.
    const playerBoxScores = pageInView(
      played,
      (match) => ({
        value: ratingOf(match, [player]),
        time: match.game.dateTime,
        id: boxScoreIdOf(match.game, player),
      }),
      query,
      { value: Number(query.beforeValue), time: query.before, id: Number(query.beforeId) },
    ).map((match) => performances.ofPlayer(match, player));
    // The stats card goes only with the first page. With a cursor the spread is of false, which
    // adds no keys.
    return {
      playerBoxScores,
      emojiUsages: performances.usagesOf(viewer, 'playerBoxScoreId', playerBoxScores),
      ...(!query.before && playerCardOf(seasons, player, seasonOf(seasons, query.season))),
      perfData: chartOf(player, query.season),
    };
  });

  route('GET /players/:playerId/sport/:sport/plays/:view', ({ params, query, viewer }): Plays => {
    const { player, team } = asked(params);
    // The view in the path comes last and so wins over one in the query.
    return playsOf(world, team, [player], { ...query, view: params.view }, viewer);
  });
}
