/*
 * Creates contests on demand, takes lineups and wagers for them, and pays prizes when their games
 * are over. A lookup goes through find, which builds a contest once, seeds its entries and keeps
 * it by id. Game events lead to follow, which compares the contest's present phase with the one
 * remembered in unsettled and then pushes new scores, announces a change of phase or settles. A
 * contest leaves unsettled when it is paid, and that keeps it from being paid twice.
 */
import { sumBy, uniq } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import {
  GameStatuses,
  PlayerRatingContestTypes,
  SocketTypes,
  type SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import type { Game } from '../games/simulator/played';
import { lastDays } from '../games/sportsDay';
import { isTeamSport } from '../home/sections';
import { crowdOf } from '../karma/seedKarma';
import { Random } from '../Random';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { Contest, type Entry, multipliers, pools, wagerOptions } from './Contest';
import { dailyContestIdOf, dailyContestOf } from './contestIds';
import { dayOf, titleOf, updateOf } from './contestRecords';

const crowdSize = 58;
/** The seeded people have drafted on so many days, in these sports. */
const pastDays = 14;
const pastSports = [seeded.sport, seeded.games.NHL.live.sport];

/** The drafts of days and of single games. Each is made, with the crowd's lineups, when it is first asked for. */
export class Contests {
  private readonly world: World;
  private readonly byId = new Map<number, Contest>();
  /** Those that have not been paid yet, each with the phase that its cards know of. */
  private readonly unsettled = new Map<Contest, string>();

  constructor(world: World) {
    this.world = world;
    // Both events end in follow, which passes over contests that none of the changed games belong
    // to.
    world.schedule.events.on('played', (game) => this.follow([game]));
    world.schedule.events.on('gamesChanged', (games) => this.follow(games));
  }

  asked(id: Id | undefined): Contest {
    const contest = this.find(Number(id));
    if (!contest) throw new Refusal(404, 'There is no such contest.');
    return contest;
  }

  /** The daily drafts in which the person has a lineup, the latest first. */
  dailyOf(account: Account): Contest[] {
    // Contests exist once they are asked for, so the past ones are looked up first; without this
    // the filter below would miss seeded lineups that nobody has opened yet.
    for (const sport of pastSports) {
      for (const day of lastDays(pastDays).slice(1)) this.find(dailyContestIdOf(sport, day));
    }
    return [...this.byId.values()]
      .filter(({ type, entries }) => type === PlayerRatingContestTypes.Sport && entries.has(account))
      .sort((a, b) => dayOf(b).localeCompare(dayOf(a)));
  }

  /** Only what a wager has risen by is charged, so a lineup that is sent twice costs once. */
  enter(
    contest: Contest,
    account: Account,
    playerIds: Id[],
    wished: Partial<Record<string, number | null>>,
  ): void {
    refuseLocked(contest);
    const field = [...contest.field.keys()];
    // Unknown ids drop out and repeated ones collapse, so [7, 7, 8, 9, 10] leaves four players and
    // is refused. The length of playerIds is checked as well, because six ids with one repeated
    // would still leave five players.
    const players = uniq(playerIds.flatMap((id) => field.find((player) => player.id === Number(id)) ?? []));
    if (playerIds.length !== multipliers.length || players.length !== multipliers.length)
      throw new Refusal(400, `Pick ${multipliers.length} players who are in this draft.`);

    const held = contest.entries.get(account)?.wagers ?? {};
    const wagers: Entry['wagers'] = {};
    for (const { key } of pools) {
      // A wager that is null or left out keeps what is already held, so changing the lineup does
      // not withdraw it.
      const wager = wished[key] ?? held[key];
      if (wager === undefined) continue;
      if (!wagerOptions.includes(wager)) throw new Refusal(400, 'That wager is not offered.');
      if (wager < (held[key] ?? 0)) throw new Refusal(400, 'A wager can only be raised.');
      wagers[key] = wager;
    }
    // Raising a wager from 20 to 50 costs 30. The checks above rule out a negative difference.
    const cost = sumBy(pools, ({ key }) => (wagers[key] ?? 0) - (held[key] ?? 0));
    // Booked before the entry is replaced, so if the booking throws, the old lineup and wagers
    // stay.
    this.world.of(Balances).book(account, -cost, `${titleOf(contest)} wager`);
    contest.entries.set(account, { account, players, wagers });
    this.push(contest);
  }

  leave(contest: Contest, account: Account): void {
    refuseLocked(contest);
    if (pools.some(({ key }) => contest.entries.get(account)?.wagers[key]))
      throw new Refusal(400, 'A lineup with a wager on it cannot be cleared.');
    contest.entries.delete(account);
    this.push(contest);
  }

  private find(id: number): Contest | undefined {
    // Number(undefined) is NaN, which is no safe integer, so a missing id ends here as undefined.
    if (this.byId.has(id) || !Number.isSafeInteger(id)) return this.byId.get(id);
    const daily = dailyContestOf(id);
    const matches = daily ? this.slateOf(daily) : [this.world.schedule.match(id) ?? []].flat();
    // Nothing is stored for an id without matches or for a sport that is not a team sport, so a
    // later request looks it up afresh.
    if (matches.length === 0 || !isTeamSport(matches[0].game.sport)) return undefined;
    const contest = new Contest(id, PlayerRatingContestTypes[daily ? 'Sport' : 'Game'], matches);
    this.seedEntries(contest);
    this.byId.set(id, contest);
    // A contest that is already final when it is made does not enter unsettled, and so follow does
    // not settle it.
    if (contest.phase !== 'final') this.unsettled.set(contest, contest.phase);
    return contest;
  }

  /** Today always has games under way, so its draft is about those still to come. */
  private slateOf({ sport, day }: { sport: SportTypes; day: string }) {
    const matches = this.world.schedule.matchesOn(sport, day, Date.now());
    // The choice is made once, when the contest is built. Games that begin later stay in it and
    // move its phase from open to running.
    const toCome = matches.filter(({ game }) => game.status === GameStatuses.Scheduled);
    return toCome.length > 0 ? toCome : [...matches];
  }

  /** mara and theo are in all that they can no longer enter themselves. */
  private seedEntries(contest: Contest): void {
    const { world } = this;
    const random = new Random(contest.id);
    const crowd = random.shuffled(crowdOf(world)).slice(0, crowdSize);
    const ownIds = contest.phase === 'open' ? [] : [seeded.users.mara, seeded.users.theo];
    const field = [...contest.field.keys()];
    for (const account of [...crowd, ...ownIds.flatMap((id) => world.accounts.get(id) ?? [])]) {
      const players = random.shuffled(field).slice(0, multipliers.length);
      // Crowd entries join each pool by an even chance. The added seeded people get a lineup but
      // no wagers.
      const entered = crowd.includes(account) ? pools.filter(() => random.chance(0.5)) : [];
      const wagers = Object.fromEntries(entered.map(({ key }) => [key, random.pick(wagerOptions)]));
      contest.entries.set(account, { account, players, wagers, isMadeUp: true });
    }
  }

  private follow(games: readonly Game[]): void {
    for (const contest of this.byId.values()) {
      if (!contest.matches.some(({ game }) => games.includes(game))) continue;
      // Cached ratings must go first, since both push and settle work out standings from them.
      contest.forgetValues();
      const { phase } = contest;
      // Undefined means paid or final from the start, and then nothing more is sent. The same
      // phase means that just the scores moved, so listeners get their new data. A different phase
      // is settled or remembered, and listeners are told to refresh.
      const known = this.unsettled.get(contest);
      if (known === phase) this.push(contest);
      if (!known || known === phase) continue;
      if (phase === 'final') this.settle(contest);
      else this.unsettled.set(contest, phase);
      const data = { isRefresh: true };
      this.world.live.send(SocketTypes.PlayerRatingContest, { topic: contest.id }, 'Updated', { data });
    }
  }

  private settle(contest: Contest): void {
    // Removed before any booking, so a further event about these games finds no remembered phase
    // and cannot pay again.
    this.unsettled.delete(contest);
    // The undefined pool stands for the whole contest, which pays fixed prizes by rank. In a pool
    // the wager is multiplied: with 29 entries in the top 10% pool, ceil(2.9) = 3 ranks are paid,
    // and a wager of 50 brings 400.
    for (const pool of [undefined, ...pools]) {
      const display = `${titleOf(contest)} prize${pool ? `: ${pool.label}` : ''}`;
      for (const { entry, payout } of contest.standings(pool)) {
        if (!entry.isMadeUp && this.world.accounts.get(entry.account.user.id))
          this.world.of(Balances).book(entry.account, payout, display);
      }
    }
  }

  /** Each hears of their own lineup. */
  private push(contest: Contest): void {
    const { live } = this.world;
    const topic = contest.id;
    const listeners = live.listeners(SocketTypes.PlayerRatingContest, { topic });
    // An account may listen over several connections. Its data is built once and sent to all of
    // them, as the filter below compares accounts.
    for (const account of uniq(listeners.map((each) => each.account))) {
      const data = updateOf(this.world, contest, account ?? undefined);
      const audience = { topic, only: (each: (typeof listeners)[number]) => each.account === account };
      live.send(SocketTypes.PlayerRatingContest, audience, 'Updated', { data });
    }
  }
}

/**
 * The phase is read from the games at the time of the call, so a draft closes as soon as one of
 * its games is no longer scheduled.
 */
function refuseLocked({ phase }: Contest): void {
  if (phase !== 'open') throw new Refusal(400, 'This draft is closed.');
}
