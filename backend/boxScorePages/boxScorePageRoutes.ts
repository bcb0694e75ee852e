/*
 * Puts together the pages for one player's and one team's game, and the figures by period that can
 * be asked for separately. A page starts from its performance, which leads to the match and the
 * player or side. The rest is worked out from the match's plays and book on each request, with
 * cards, reactions and seasons read from the world. Nothing here changes the match.
 */
import { orderBy, range, startCase, uniq } from 'es-toolkit';
import type { PeriodStats, PlayerBoxScorePage, TeamBoxScorePage } from '../../src/api/records/boxScores';
import { ActivityEntities, PlayFeedViews } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import type { Player } from '../directory/Directory';
import { baseEarningsOf } from '../earnings/shares';
import { pulseOf } from '../games/crowd';
import type { Match } from '../games/simulator/Match';
import type { Play } from '../games/simulator/played';
import { addUp } from '../games/simulator/statSheets';
import { playerStatValues, teamStatValues } from '../games/stats/boxScores';
import { facedPlays, ratedPlays, ratingOf } from '../games/stats/ratingOf';
import { shotsOf } from '../games/stats/shotsOf';
import { hasPacks } from '../packs/Reservations';
import { Performances } from '../performances/Performances';
import { Reactions } from '../reactions/Reactions';
import { Seasons } from '../seasons/Seasons';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { battingChartOf, pitchChartOf } from './baseballCharts';
import { playerRecordOf, teamRecordOf } from './pageRecords';
import { passChartOf } from './passChartOf';
import { playerPassMapOf, teamPassMapOf } from './passMapsOf';
import { receiversOf, sharesExplanation, sharesTitle, standingOf } from './playerFigures';
import { ratingChartOf } from './ratingChartOf';
import { scoreCardOf } from './scoreCardOf';

/** Three pages of a carousel. */
const playsShown = 9;

/**
 * orderBy returns a new list, so the match's own order of plays stays as it is.
 */
const bestOf = (plays: readonly Play[]) => orderBy(plays, ['value'], ['desc']).slice(0, playsShown);
const worstOf = (plays: readonly Play[]) => orderBy(plays, ['value'], ['asc']).slice(0, playsShown);

/**
 * Begun periods only: with 3 begun it gives 1, 2 and 3, and before the start it is empty.
 */
const periodsOf = (match: Match) => range(1, match.periodsBegun + 1);

/**
 * Each period stands for itself, as tallyIn takes one period and the figures are not added up from
 * one to the next.
 */
const breakoutsOf = (match: Match, player: Player): PeriodStats[] =>
  periodsOf(match).map((period) => ({
    period,
    statValues: playerStatValues(match.book.sheet, match.tallyIn(period, player), player),
    scoreCard: scoreCardOf(match, player, period),
  }));

export function boxScorePageRoutes(route: Route, world: World): void {
  const { schedule, directory } = world;

  route('GET /playerboxscores/:id', ({ params, viewer }): PlayerBoxScorePage => {
    const performances = world.of(Performances);
    const { match, player } = performances.askedPlayer(params.id);
    const playerBoxScore = playerRecordOf(world, match, player);
    // The plays rated for this player. With none, the page turns to the plays he faced and shows
    // those with the lowest value first, and the label and the view to explore change along with
    // them.
    const own = ratedPlays(match, [player]);
    const isStopper = own.length === 0;
    const plays = schedule.shown(isStopper ? worstOf(facedPlays(match, player)) : bestOf(own));
    // The latest list is for a running match and needs at least 4 rated plays, as with 3 or fewer
    // it would repeat the list above. Of 12 plays it takes the last 9, newest first. slice makes a
    // copy, so reverse leaves own in its order.
    const recent = match.isOver || own.length <= 3 ? [] : schedule.shown(own.slice(-playsShown).reverse());
    // Only a golfer's come at once: the score card waits for them.
    const breakouts = playerBoxScore.scoreCard ? breakoutsOf(match, player) : undefined;
    // Counted for this page and laid over the record in the answer.
    const cardCount = world.of(Cards).countOf(match.game, ActivityEntities.PlayerBoxScore, playerBoxScore.id);
    // The best and the latest plays can overlap, hence the uniq before their reactions are looked
    // up. Both default breakouts are the latest period, and stay undefined where no breakouts are
    // sent. The earnings follow from the rating so far and count as confirmed once the match is
    // over.
    return {
      playerBoxScore: { ...playerBoxScore, cardCount },
      plays,
      topPlaysLabel: isStopper ? 'Biggest stops' : 'Top plays',
      explorePlaysView: isStopper ? PlayFeedViews.Lowest : PlayFeedViews.Top,
      recentInfo: { label: 'Latest plays', plays: recent },
      emojiUsages: [
        ...performances.usagesOf(viewer, 'playerBoxScoreId', [playerBoxScore]),
        ...world.of(Reactions).usagesOf(viewer, 'playId', uniq([...plays, ...recent])),
      ],
      pulse: pulseOf(playerBoxScore),
      breakouts,
      defaultBreakout: breakouts?.at(-1),
      scoreCardDefaultBreakout: breakouts?.at(-1),
      upsellPacks: hasPacks(match),
      maxDisplayTags: 3,
      advancedStatsTitle: sharesTitle,
      statEducationText: sharesExplanation,
      advancedStats: {
        ...standingOf(match, player, world.of(Seasons).playersOn(match.game)),
        zibEarnings: baseEarningsOf({ rating: ratingOf(match, [player]) }),
        earningsConfirmed: match.isOver,
      },
      performanceData: ratingChartOf(match, [player]),
      shots: shotsOf(match).filter(({ playerId }) => playerId === player.id),
      additionalInfo: {
        ...pitchChartOf(match, player),
        statBreakdown: receiversOf(match, player),
        footballPlayHeatMapInfo: passChartOf(match, player),
        ...playerPassMapOf(match, player),
      },
    };
  });

  route('GET /teamboxscores/:id', ({ params, viewer }): TeamBoxScorePage => {
    const performances = world.of(Performances);
    const { match, side } = performances.askedTeam(params.id);
    const teamBoxScore = teamRecordOf(world, match, side);
    // Rated for the side's players together, so one list of nine serves the whole team.
    const plays = schedule.shown(bestOf(ratedPlays(match, side.players)));
    // Tabs come in the order in which the sheet first names their category. Entries without one
    // add no tab.
    const categories = uniq(match.book.sheet.flatMap(({ category }) => category ?? []));
    // The charts of several sports are spread into one context. battingChartOf adds nothing
    // outside baseball, while the shots are filtered to this team.
    return {
      teamBoxScore,
      plays,
      emojiUsages: [
        ...performances.usagesOf(viewer, 'teamBoxScoreId', [teamBoxScore]),
        ...world.of(Reactions).usagesOf(viewer, 'playId', plays),
      ],
      categoryTabs: categories.map((id) => ({ id, label: startCase(id) })),
      performanceData: ratingChartOf(match, side.players),
      performanceContext: {
        ...teamPassMapOf(match, side),
        ...battingChartOf(match, side),
        shots: shotsOf(match).filter(({ teamId }) => teamId === side.team.id),
      },
    };
  });

  route(
    'GET /playerboxscorebreakouts/:sport/game/:gameId/player/:playerId',
    ({ params }): { breakouts: PeriodStats[] } => {
      const match = schedule.asked(params);
      // Both rosters are searched, as the path does not say which team the player is on. Retired
      // players are included, so that their past games can still be opened.
      const players = [match.away, match.home].flatMap(({ team }) =>
        directory.rosterOf(team, { withRetired: true }),
      );
      return { breakouts: breakoutsOf(match, found(players, params.playerId, 'player')) };
    },
  );

  route(
    'GET /teamboxscorebreakouts/:sport/game/:gameId/team/:teamId',
    ({ params }): { breakouts: PeriodStats[] } => {
      const match = schedule.asked(params);
      // The id from the path is first matched against the two teams of this match, so sideOf is
      // given the id of one that plays in it.
      const { players } = match.sideOf(found([match.away.team, match.home.team], params.teamId, 'team').id);
      const breakouts = periodsOf(match).map((period) => {
        // A team's period is the sum of its players' tallies for that period. Unlike a player's,
        // it comes without a score card.
        const tally = addUp(players.map((player) => match.tallyIn(period, player)));
        return { period, statValues: teamStatValues(match.book.sheet, tally) };
      });
      return { breakouts };
    },
  );
}
