/*
 * Answers with a person's seasons of daily drafts in figures, and with the lineups behind those
 * figures. Both routes start from the same list of daily contests and narrow it with the same
 * filter by kind, which is what keeps a count and its list equal. Ranks and scores are taken from
 * finished contests alone, whereas the count of all drafts includes the others too.
 */
import { groupBy, meanBy } from 'es-toolkit';
import type { DraftStatsRecord } from '../../src/api/records/achievements';
import type { ContestEntryInfo } from '../../src/api/records/contests';
import { AllEmojis } from '../../src/constants/Emojis';
import type { Account } from '../accounts/Account';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { ordinal, seasonOf } from '../wording';
import type { Contest } from './Contest';
import { Contests } from './Contests';
import { dayOf, entryInfoOf } from './contestRecords';

/** The kinds of lineup that a profile counts, by the worst rank that each takes in a field of so many. */
const kinds = [
  { draftStatType: 'all', label: 'Drafts', lastRank: undefined },
  { draftStatType: 'wins', label: 'Wins', lastRank: () => 1, emojiId: AllEmojis.Goat },
  { draftStatType: 'topTen', label: 'Top 10', lastRank: () => 10, emojiId: AllEmojis.Fire },
  { draftStatType: 'topHalf', label: 'Top half', lastRank: (count: number) => count / 2 },
];

function ofKind(contests: Contest[], account: Account, type: string | undefined): Contest[] {
  // The kind `all` has no limit and an unknown type finds none, so both return the contests
  // unfiltered.
  const lastRank = kinds.find(({ draftStatType }) => draftStatType === type)?.lastRank;
  if (!lastRank) return contests;
  return contests.filter((contest) => {
    // Before the end this is false, so an unfinished contest counts as neither a win nor a place
    // in the top.
    const standing = contest.phase === 'final' && contest.standingOf(account);
    // The limit may depend on the size of the field: in the top half of 60 lineups, rank 30 still
    // counts and 31 does not.
    return standing && standing.rank <= lastRank(standing.count);
  });
}

/**
 * Needs at least one contest, all of one sport and season, as the first one names both for the
 * whole record. The grouping in the route sees to that.
 */
function statsOf(contests: Contest[], account: Account): DraftStatsRecord {
  const { sport, season = '' } = contests[0].game;
  // The empty list in place of false or undefined makes flatMap drop contests without a final
  // standing.
  const results = contests.flatMap((each) => (each.phase === 'final' && each.standingOf(account)) || []);
  // Without results the minimum and maximum would be infinite and the mean not a number. The
  // figures are therefore added below only when there are results.
  const figures = [
    { label: 'Best rank', display: ordinal(Math.min(...results.map(({ rank }) => rank))) },
    { label: 'Best score', display: Math.max(...results.map(({ score }) => score)).toFixed(1) },
    { label: 'Avg score', display: meanBy(results, ({ score }) => score).toFixed(1) },
  ];
  // `lastRank` is taken off because a function has no place in a JSON answer. The count comes from
  // the filter that the list uses too.
  const counts = kinds.map(({ lastRank: _, ...kind }) => ({
    ...kind,
    display: String(ofKind(contests, account, kind.draftStatType).length),
  }));
  return {
    sport,
    season,
    label: seasonOf(sport, season),
    displayStats: [...counts, ...(results.length > 0 ? figures : [])],
  };
}

/** A person's record in the daily drafts. */
export function userDraftRoutes(route: Route, world: World): void {
  route(
    'GET /sportbrawluserstats/:userId',
    ({ params }): { stats: DraftStatsRecord[]; maxInitRows: number } => {
      const account = world.accounts.asked(params.userId);
      // Sport and season form the key together, so the same season of two sports gives two
      // records.
      const seasons = groupBy(
        world.of(Contests).dailyOf(account),
        ({ game }) => `${game.sport} ${game.season}`,
      );
      return { stats: Object.values(seasons).map((contests) => statsOf(contests, account)), maxInitRows: 2 };
    },
  );

  route('GET /userdraftlineups/:userId', ({ params, query }): { userDraftInfos: ContestEntryInfo[] } => {
    const account = world.accounts.asked(params.userId);
    const { sport, season, draftStatType, beforeDay } = query;
    const contests = world
      .of(Contests)
      .dailyOf(account)
      .filter(({ game }) => (!sport || game.sport === sport) && (!season || String(game.season) === season))
      .filter((contest) => !beforeDay || dayOf(contest) < beforeDay);
    // The kind is filtered before the cut to six, so a page is short only when no more lineups
    // match. The last day of a page is the next `beforeDay`, which is itself excluded.
    const userDraftInfos = ofKind(contests, account, draftStatType)
      .slice(0, 6)
      .map((contest) => {
        const { info, lineup } = entryInfoOf(world, contest, account);
        // The display day is copied up from the contest, since `entryInfoOf` leaves it inside.
        return { info: { ...info, displayDay: info.contest.displayDay }, lineup };
      });
    return { userDraftInfos };
  });
}
