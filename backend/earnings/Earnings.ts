import { sumBy } from 'es-toolkit';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Balances } from '../currency/Balances';
import type { Player, Team } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import type { Pass } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { type Line, resultOf } from '../seasons/resultOf';
import { Seasons } from '../seasons/Seasons';
import type { World } from '../World';
import { cappedSharesOf, type Share, sharesOf, totalOf } from './shares';

/** What one pass got for one game. */
interface Payout {
  pass: Pass;
  line: Line;
  shares: Share[];
}

function linesOf(match: Match): Line[] {
  const { players, teams } = resultOf(match);
  return [...players, ...teams];
}

export const teamIdOf = (who: Player | Team) => ('position' in who ? who.teamId : who.id);

/** What passes earn from the games of their players and teams. */
export class Earnings {
  private readonly world: World;
  private readonly paid = new PerAccount<Payout[]>(() => []);
  private readonly settledGameIds = new Set<number>();

  constructor(world: World) {
    this.world = world;
  }

  /** Pays the passes of everybody who played in a game that is over, once. */
  settle(match: Match): void {
    const { game } = match;
    if (!match.isOver || this.settledGameIds.has(game.id)) return;
    this.settledGameIds.add(game.id);
    const passes = this.world.of(Passes);
    const payouts = linesOf(match)
      .flatMap((line) =>
        passes
          .ofEntity(line.who, Number(game.season))
          .map((pass) => ({ pass, line, shares: cappedSharesOf(pass, line) })),
      )
      .filter(({ shares }) => shares.length > 0);
    for (const owner of new Set(payouts.map(({ pass }) => pass.owner))) {
      const own = payouts.filter(({ pass }) => pass.owner === owner);
      if (this.world.accounts.get(owner.user.id)) this.pay(owner, own);
    }
  }

  /** With what a person's passes are taken to have got before the backend started. */
  payoutsOn(account: Account, day: string): Payout[] {
    const earlier = this.world
      .of(Passes)
      .atStart.filter(({ owner, earned }) => owner === account && earned > 0)
      .flatMap(({ pass }) =>
        this.linesOn(pass, day)
          .filter(({ game }) => !this.settledGameIds.has(game.id) && pass.createdAt < game.dateTime)
          .map((line) => ({ pass, line, shares: sharesOf(pass, line) })),
      )
      .filter(({ shares }) => shares.length > 0);
    return [...earlier, ...this.paid.of(account).filter(({ line }) => line.game.day === day)];
  }

  /** Of the games of a day that are over, if they belong to the pass's season. */
  linesOn({ who, season }: Pass, day: string): Line[] {
    return this.world.schedule
      .matchesOn(who.sport, day, Date.now())
      .filter(({ isOver, home, away }) => isOver && [home.team.id, away.team.id].includes(teamIdOf(who)))
      .flatMap(linesOf)
      .filter((line) => line.who === who && Number(line.game.season) === season);
  }

  /** The games of a player's or a team's season, oldest first. One that is running counts as it stands. */
  seasonOf(who: Player | Team, season: number): Line[] {
    const { sport } = who;
    const running = this.world.schedule.live.filter(
      ({ game }) => game.sport === sport && Number(game.season) === season,
    );
    return this.world
      .of(Seasons)
      .results({ sport, season, seasonType: SeasonTypes.All })
      .concat(running.map(resultOf))
      .flatMap(({ players, teams }) => [...players, ...teams].filter((line) => line.who === who));
  }

  private pay(owner: Account, payouts: Payout[]): void {
    const { world } = this;
    this.paid.of(owner).push(...payouts);
    for (const { pass, shares } of payouts)
      world.of(Passes).change(pass, { earned: pass.earned + totalOf(shares) });
    const amount = sumBy(payouts, ({ shares }) => totalOf(shares));
    const day = payouts[0].line.game.day;
    world
      .of(Balances)
      .book(owner, amount, 'Card earnings', { targetModal: 'UserPassEarningsDayBreakdown', day });
  }
}
