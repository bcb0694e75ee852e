/*
 * Compares two players or two teams of a sport, stat by stat. Both routes feed one generic
 * function with the list to find ids in and a way to get figures for a span. Each side brings its
 * own season and season type in the query, so a player can also be set against himself in another
 * year. The leads are worked out from the values as they are shown, after the stats of both sides
 * are laid out in the same order.
 */
import type {
  CompareStat,
  ComparisonStat,
  PlayerRecord,
  SeasonRecord,
  TeamRecord,
} from '../../src/api/records/stats';
import { RankingEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { found } from '../server/found';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import type { Figures } from './Figures';
import { type Measure, measuresOf } from './measuresOf';
import { Seasons, type Span } from './Seasons';
import { seasonOptionsOf } from './seasonOptionsOf';

/**
 * Spelled as it stands inside the query and answer keys, and as a key of `RankingEntities`.
 */
type Kind = 'Player' | 'Team';

/**
 * For 'Player' the keys are `firstPlayer`, `secondPlayer`, `firstPlayerCompareStats` and
 * `secondPlayerCompareStats`. They are optional because the second side may be left out, and a
 * side without figures has no stats.
 */
type Answer<Of extends Kind, Who> = { comparisonStats?: ComparisonStat[] } & {
  [Side in `${'first' | 'second'}${Of}`]?: Who;
} & { [Side in `${'first' | 'second'}${Of}CompareStats`]?: CompareStat[] };

/**
 * Not a number on purpose of the comparison below: `Number('-')` is NaN, so neither side leads
 * where one has no value.
 */
const missing = '-';

/**
 * A measure without positions suits anyone; one with positions suits only a player who plays in
 * one of them.
 */
const suits = ({ positions }: Measure, who?: Player | Team) =>
  who && (!positions || ('position' in who && positions.includes(who.position)));

/** Both sides over the same stats, with the ranks of the lists that those open. */
function compare<Who extends Player | Team>(
  kind: Kind,
  { sport, query }: { sport: SportTypes; query: Asked['query'] },
  all: readonly Who[],
  figuresOf: (span: Span) => Figures<Who>,
) {
  // The keys are put together from three parts, such as `firstPlayerId` or `secondTeamSeasonType`.
  const sides = ['first', 'second'].map((side) => {
    const [id, season, seasonType] = ['Id', 'Season', 'SeasonType'].map(
      (field) => query[side + kind + field],
    );
    // Only the second side may be absent. A first side without an id still goes through the
    // lookup.
    if (side === 'second' && !id) return undefined;
    return {
      who: found(all, id ?? '', kind.toLowerCase()),
      figures: figuresOf({ sport, season, seasonType }),
    };
  });
  // A stat that suits just one side stays in for both, so that the same index means the same stat
  // in both lists.
  const measures = measuresOf(sport, RankingEntities[kind]).filter((measure) =>
    sides.some((side) => suits(measure, side?.who)),
  );
  const stats = sides.map((side) => {
    if (!side?.figures.of(side.who.id)) return undefined;
    return measures.map((measure): CompareStat => {
      const { value = missing, rank } = side.figures.placeOf(side.who.id, measure) ?? {};
      return { stat: measure.type, label: measure.label, value, rank };
    });
  });
  const comparisonStats = measures.map(({ type, label, isLowBest }, index) => {
    // The sign turns where the lowest is best: 3 against 5 gives -2, turned into 2, so the first
    // side leads. Equal values give zero and no lead.
    const lead = (Number(stats[0]?.[index].value) - Number(stats[1]?.[index].value)) * (isLowBest ? -1 : 1);
    return { stat: type, label, isLeft: lead > 0, isRight: lead < 0 };
  });
  return {
    comparisonStats,
    [`first${kind}`]: sides[0]?.who,
    [`second${kind}`]: sides[1]?.who,
    [`first${kind}CompareStats`]: stats[0],
    [`second${kind}CompareStats`]: stats[1],
  };
}

export function compareRoutes(route: Route, world: World): void {
  const { directory } = world;
  const seasons = world.of(Seasons);

  route('GET /players/sports/:sport/seasons', ({ params }): { seasons: SeasonRecord[] } => ({
    seasons: seasonOptionsOf(params.sport, seasons.years),
  }));

  route(
    'GET /players/sport/:sport/compare',
    ({ params: { sport }, query }): Answer<'Player', PlayerRecord> =>
      compare('Player', { sport, query }, [...directory.players.values()], (span) => seasons.players(span)),
  );

  route(
    'GET /teams/sport/:sport/compare',
    ({ params: { sport }, query }): Answer<'Team', TeamRecord> =>
      compare('Team', { sport, query }, directory.teamsOf(sport), (span) => seasons.teams(span)),
  );
}
