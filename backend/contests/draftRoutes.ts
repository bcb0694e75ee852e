/*
 * Serves one rating contest over HTTP: reading an entry, submitting or clearing a lineup, and
 * listing the leaderboard, player stats and payouts. Each handler first looks the contest up by
 * the id in the path, then leaves changes to `Contests` and the shape of most answers to the
 * contest records. Leaderboard and stats stay empty while the contest is open, and the payout text
 * waits for the end.
 */
import { orderBy, sortBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type {
  ContestDraftInfo,
  ContestEntry,
  ContestEntryInfo,
  ContestRecord,
  DraftStatSection,
  DraftStatsDisplay,
  LineupItem,
  LineupPlayer,
  PayoutInfo,
} from '../../src/api/records/contests';
import { briefRecord } from '../accounts/Account';
import { listOf } from '../listOf';
import { pageAfter } from '../paging';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { ordinal } from '../wording';
import { type Contest, pools, prizes } from './Contest';
import { Contests } from './Contests';
import { contestRecordOf, draftedPlayerOf, draftInfoOf, entryInfoOf, lineupOf } from './contestRecords';

interface Stats {
  contest: ContestRecord;
  draftStats: DraftStatSection[];
  displayInfo: DraftStatsDisplay;
}

/** Nothing before the lock: it would give the others' lineups away. */
function statSectionsOf(world: World, contest: Contest): DraftStatSection[] {
  if (contest.phase === 'open') return [];
  const entries = [...contest.entries.values()];
  // Starts from the field and not from the entries, so a player whom nobody drafted still gets a
  // row with 0 drafts.
  const rows = [...contest.field.keys()].map((player) => {
    const { value, multiplierBonus, playerBoxScoreId } = draftedPlayerOf(contest, player);
    const drafts = entries.filter(({ players }) => players.includes(player)).length;
    // Here a missing rating is shown as 0, but the value kept beside the row for sorting stays as
    // it was.
    const row = {
      ...{ player, playerId: player.id, sport: player.sport, playerBoxScoreId, value: value ?? 0 },
      team: world.directory.teams.get(player.teamId),
      multiplierBonusDisplay: multiplierBonus ? `+${multiplierBonus}x` : undefined,
      displayStats: [
        { label: 'Drafts', value: drafts },
        { label: 'In slot 1', value: (value ?? 0) * contest.multiplierOf(player, 0), isRating: true },
      ],
    };
    // The sort keys travel beside the row, so they don't have to be read back out of its display
    // stats.
    return { row, drafts, value };
  });
  // Both sections sort the same rows by another key, highest first, and keep at most 15 of them.
  const section = (label: string, by: 'drafts' | 'value') => ({
    label,
    maxInitPlayers: 5,
    players: orderBy(rows, [by], ['desc'])
      .slice(0, 15)
      .map(({ row }) => row),
  });
  return [section('Highest rated', 'value'), section('Most drafted', 'drafts')];
}

export function draftRoutes(route: Route, world: World): void {
  const contests = world.of(Contests);
  const path = '/games/playerratingcontest/:id';

  route(
    `GET ${path}`,
    ({ params, viewer }): ContestEntryInfo => entryInfoOf(world, contests.asked(params.id), viewer),
  );

  route(`GET ${path}/view/:userId`, ({ params }): ContestEntryInfo => {
    const contest = contests.asked(params.id);
    const owner = world.accounts.asked(params.userId);
    // Without this check `entryInfoOf` would answer with an empty lineup, as it does for a viewer
    // who has not entered.
    if (!contest.entries.has(owner)) throw new Refusal(404, 'There is no such lineup.');
    return entryInfoOf(world, contest, owner);
  });

  route(`GET ${path}/draftinfo`, ({ params, account }): { info: ContestDraftInfo } => ({
    info: draftInfoOf(contests.asked(params.id), account),
  }));

  // Serves a first submission and later changes alike. The answer is built after the entry is
  // stored, so it carries the bonuses and multipliers of the new lineup.
  route(`PUT ${path}/lineup`, ({ params, body, account }): SuccessAnswer & { lineup: LineupPlayer[] } => {
    const contest = contests.asked(params.id);
    const { lineup, zibContestPools } = body<{
      lineup: LineupItem[];
      zibContestPools: Record<string, number | null>;
    }>();
    // The sorted position becomes the slot, whatever order the items arrive in: orders 2, 0, 1 put
    // the second item first.
    const playerIds = sortBy(listOf(lineup), ['order']).map(({ playerId }) => playerId);
    // A body without pools counts as one without wagers, not as an error.
    contests.enter(contest, account, playerIds, zibContestPools ?? {});
    return { success: true, lineup: lineupOf(contest, account) };
  });

  route(`DELETE ${path}/lineup`, ({ params, account }): SuccessAnswer => {
    contests.leave(contests.asked(params.id), account);
    return { success: true };
  });

  route(`GET ${path}/entries`, ({ params, query }): { contest: ContestRecord; entries: ContestEntry[] } => {
    const contest = contests.asked(params.id);
    // With a missing or unknown pool type this is undefined, which ranks the whole field.
    const pool = pools.find(({ key }) => key === query.zibContestType);
    const standings = contest.phase === 'open' ? [] : contest.standings(pool);
    // `pagedRank` is the place in the full list, counted from 1. Unlike `rank` it cannot repeat,
    // even if two entries were to share a rank, so it can serve as the cursor for `before`.
    // Looking the place up by identity works because the page holds the very objects of the list.
    const entries = pageAfter(standings, query.before).map((standing) => ({
      id: standing.entry.account.user.id,
      rank: standing.rank,
      pagedRank: standings.indexOf(standing) + 1,
      score: standing.score,
      user: briefRecord(standing.entry.account),
      additionalInfo: { lineup: lineupOf(contest, standing.entry.account) },
    }));
    return { contest: contestRecordOf(contest), entries };
  });

  // The number of lineups is given in every phase, also while the sections are still empty.
  route(`GET ${path}/stats`, ({ params }): Stats => {
    const contest = contests.asked(params.id);
    return {
      contest: contestRecordOf(contest),
      draftStats: statSectionsOf(world, contest),
      displayInfo: {
        details: `From ${contest.entries.size} lineups. A bonus adds to the multiplier of the slot.`,
      },
    };
  });

  route(`GET ${path}/payoutinfo`, ({ params, viewer }): { info: PayoutInfo } => {
    const contest = contests.asked(params.id);
    // False before the end and undefined for a viewer without an entry; both leave out the text
    // about their own rank.
    const standing = contest.phase === 'final' && contest.standingOf(viewer);
    // The prizes are listed by rank, so index 0 is the prize for the 1st.
    return {
      info: {
        payoutInfoItems: prizes.map((prizeAmount, index) => ({
          prizeAmount,
          rankDisplay: ordinal(index + 1),
        })),
        descriptionText: 'Paid by rank when the last game ends.',
        entryPayoutText: standing ? `You came ${ordinal(standing.rank)}.` : undefined,
      },
    };
  });
}
