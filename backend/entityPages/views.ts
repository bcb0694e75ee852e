/*
 * Gathers the games of a team within a view frame and makes a page of plays from them. The frame
 * first settles which season and which days count; ended games come from the season results,
 * running ones from the live schedule. The plays of those games are then narrowed to the given
 * players, cut to one page, and returned with the viewer's emoji usages for that page.
 */
import type { EmojiUsageRecord, PlayRecord } from '../../src/api/records/content';
import { CareerSeasonKey, PlayFeedViewFrames, SeasonTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Player, Team } from '../directory/Directory';
import { showPenalties } from '../games/showPenalties';
import type { Match } from '../games/simulator/Match';
import { addDays, daysOfFrame, sportsDayOf } from '../games/sportsDay';
import { facedPlays, ratedPlays } from '../games/stats/ratingOf';
import { ownEntry } from '../ownEntry';
import { pageInView } from '../paging';
import { Reactions } from '../reactions/Reactions';
import { Seasons } from '../seasons/Seasons';
import type { Asked } from '../server/Route';
import type { World } from '../World';

type Query = Asked['query'];

const { AllTime, AllTimePostseason } = PlayFeedViewFrames;

export const takesPart = ({ game }: Pick<Match, 'game'>, teamId: number) =>
  game.homeTeamId === teamId || game.awayTeamId === teamId;

/** A team's games in a view frame, with those that are running. */
export function matchesOfTeam(
  world: World,
  { id, sport }: Team,
  { season: asked, viewFrame = '' }: Query,
): Match[] {
  const seasons = world.of(Seasons);
  const isPlayoffs = viewFrame === AllTimePostseason;
  // The two career frames override the season in the query; with any other frame the asked season
  // stands.
  const season = isPlayoffs || viewFrame === AllTime ? CareerSeasonKey : asked;
  const days = ownEntry(daysOfFrame, viewFrame);
  // With a frame of 7 days on the 10th this is the 3rd, and the strict comparison below keeps the
  // 4th to the 10th. A frame without a day count gives the empty string, which sorts before every
  // day and so excludes none.
  const after = days ? addDays(sportsDayOf(Date.now()), -days) : '';
  const ended = seasons.results({
    sport,
    season,
    seasonType: isPlayoffs ? SeasonTypes.Postseason : SeasonTypes.All,
  });
  const running = !isPlayoffs && seasons.yearOf(season) === seasons.years[0] ? world.schedule.live : [];
  return [...ended, ...running]
    .filter((each) => takesPart(each, id) && each.game.day > after)
    .map(({ game }) => world.schedule.numbered(game.id));
}

export interface Plays {
  plays: PlayRecord[];
  emojiUsages: EmojiUsageRecord[];
}

/** A page of the plays that count for these players of a team. */
export function playsOf(
  world: World,
  team: Team,
  players: readonly Player[],
  query: Query,
  viewer?: Account,
): Plays {
  const matches = matchesOfTeam(world, team, query);
  const own = matches.flatMap((match) => ratedPlays(match, players));
  const [player, ...others] = players;
  // A single player without rated plays gets the plays they faced instead. With several players,
  // or none, an empty result stays empty.
  const isStopper = own.length === 0 && player && others.length === 0;
  const all = world.schedule.shown(isStopper ? matches.flatMap((match) => facedPlays(match, player)) : own);
  const plays = pageInView(
    all,
    ({ value, createdAt, sequence }) => ({ value, time: createdAt, id: sequence ?? 0 }),
    query,
    { value: Number(query.beforeValue), time: query.beforeCreatedAt, id: Number(query.beforeSequence) },
  );
  showPenalties(world, plays);
  return { plays, emojiUsages: world.of(Reactions).usagesOf(viewer, 'playId', plays) };
}
