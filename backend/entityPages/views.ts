import { orderBy } from 'es-toolkit';
import type { EmojiUsageRecord, PlayRecord } from '../../src/api/records/content';
import {
  CareerSeasonKey,
  PlayFeedViewFrames,
  PlayFeedViews,
  SeasonTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Player, Team } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { ratedPlays } from '../games/stats/ratingOf';
import { Reactions } from '../reactions/Reactions';
import { Seasons } from '../seasons/Seasons';
import type { Asked } from '../server/Route';
import type { World } from '../World';

type Query = Asked['query'];

/** What places an entry in any view, and so what a cursor names. Ties go by `time`, then by `id`. */
interface Place {
  value: number;
  time: string;
  id: number;
}

const { Day, Week, Month, AllTime, AllTimePostseason } = PlayFeedViewFrames;
const daysOfFrame: Partial<Record<string, number>> = { [Day]: 1, [Week]: 7, [Month]: 30 };

export const takesPart = ({ game }: Pick<Match, 'game'>, teamId: number) =>
  game.homeTeamId === teamId || game.awayTeamId === teamId;

/** A team's games in a view frame, with those that are running. */
export function matchesIn(
  world: World,
  { id, sport }: Team,
  { season: asked, viewFrame = '' }: Query,
): Match[] {
  const seasons = world.of(Seasons);
  const isPlayoffs = viewFrame === AllTimePostseason;
  const season = isPlayoffs || viewFrame === AllTime ? CareerSeasonKey : asked;
  const days = daysOfFrame[viewFrame];
  const after = days ? addDays(sportsDayOf(Date.now()), -days) : '';
  const ended = seasons.results({
    sport,
    season,
    seasonType: isPlayoffs ? SeasonTypes.Postseason : SeasonTypes.All,
  });
  const running = !isPlayoffs && seasons.yearOf(season) === seasons.years[0] ? world.schedule.live : [];
  return [...ended, ...running]
    .filter((each) => takesPart(each, id) && (each.game.day ?? '') > after)
    .map(({ game }) => world.schedule.numbered(game.id));
}

/** The page that follows the cursor in the order of a view. The entry that the cursor names need not be there. */
export function pageInView<Item>(
  items: readonly Item[],
  placeOf: (item: Item) => Place,
  { view, limit = '10' }: Query,
  cursor: Partial<Place>,
): Item[] {
  const worth = view === PlayFeedViews.Top ? 1 : view === PlayFeedViews.Lowest ? -1 : 0;
  const mark = { value: 0, time: '', id: 0, ...cursor, item: undefined };
  const entries = [...items.map((item) => ({ ...placeOf(item), item })), ...(cursor.time ? [mark] : [])];
  const ordered = orderBy(entries, [({ value }) => value * worth || 0, 'time', 'id'], ['desc']);
  const start = ordered.indexOf(mark) + 1;
  return ordered.slice(start, start + Number(limit)).flatMap(({ item }) => item ?? []);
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
  const all = matchesIn(world, team, query).flatMap((match) =>
    world.schedule.shown(ratedPlays(match, players)),
  );
  const plays = pageInView(
    all,
    ({ value, createdAt, sequence }) => ({ value, time: createdAt, id: sequence ?? 0 }),
    query,
    { value: Number(query.beforeValue), time: query.beforeCreatedAt, id: Number(query.beforeSequence) },
  );
  return { plays, emojiUsages: world.of(Reactions).usagesOf(viewer, 'playId', plays) };
}
