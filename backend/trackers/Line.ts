/*
 * Turns a wish for one target in one game into an object that can say how that target stands. The
 * constructor refuses a wish that cannot be tracked. After that no score is kept here: the getters
 * work it out from the match whenever they are read. The actual amount and the target decide
 * whether the line is satisfied, that decides whether it has hit, and the record gathers it all
 * for the client.
 */
import { clamp } from 'es-toolkit';
import type { TrackedStat } from '../../src/api/records/stats';
import { ActivityEntities, GameStatuses } from '../../src/constants/SharedConstants';
import { crestOf } from '../comments/Supporters';
import type { Player } from '../directory/Directory';
import type { Match } from '../games/simulator/Match';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { amountOf, type Trackable, trackableStats } from './trackableStats';

export type LineWish = Pick<TrackedStat, 'entityId' | 'gameId' | 'statType' | 'type' | 'value'>;

/** One target in one game. How it stands is read from the game each time, so it follows corrections too. */
export class Line {
  readonly match: Match;
  private readonly stat: Trackable;
  private readonly player?: Player;
  private readonly type: string;
  private readonly value: number;

  constructor({ schedule, directory }: World, sport: string, wish: LineWish) {
    this.match = schedule.asked({ gameId: wish.gameId, sport });
    const stat = trackableStats(sport).find(({ statType }) => statType === wish.statType);
    // An unknown statType also gets over and under here; the check below turns it away.
    const types = stat?.isTeamSelection ? ['homeCover', 'awayCover'] : ['over', 'under'];
    if (!stat || !types.includes(wish.type) || typeof wish.value !== 'number') {
      throw new Refusal(400, 'That cannot be tracked.');
    }
    if (stat.entityType === ActivityEntities.Player) {
      this.player = directory.players.get(Number(wish.entityId));
      // An unknown id leaves the player undefined, which fails this same comparison.
      if (this.player?.sport !== sport)
        throw new Refusal(400, `There is no ${sport} player ${wish.entityId}.`);
    }
    this.stat = stat;
    this.type = wish.type;
    this.value = wish.value;
  }

  private get hasBegun() {
    return this.match.game.status !== GameStatuses.Scheduled;
  }

  private get team() {
    const { homeTeam, awayTeam } = this.match.game;
    return this.stat.isTeamSelection ? (this.type === 'homeCover' ? homeTeam : awayTeam) : null;
  }

  /** For a team, a spread is counted from its own side. */
  private get target() {
    // A value of -3.5 favours the home team by 3.5, so the away team's target is +3.5. A moneyline
    // is not turned round: both sides keep the same value.
    return this.type === 'awayCover' && this.stat.isSpread ? -this.value : this.value;
  }

  /** For a team, its lead. */
  private get actual() {
    const { homeTeamScore: home, awayTeamScore: away } = this.match.game;
    // The player goes first, because his line has no team either and would otherwise be read as
    // the game's total.
    if (this.player) return amountOf(this.stat, this.match.book.totalOf(this.player));
    if (!this.team) return home + away;
    return this.type === 'homeCover' ? home - away : away - home;
  }

  private get isSatisfied() {
    // Without this an under would be satisfied by the 0 that stands before the game begins.
    if (!this.hasBegun) return false;
    // With a target of +3.5, a loss by 3 leaves 0.5 and covers, while a loss by 4 leaves -0.5 and
    // does not. Exactly 0 does not cover.
    if (this.team) return this.actual + this.target > 0;
    return this.type === 'over' ? this.actual > this.target : this.actual < this.target;
  }

  /** Only an over is safe before the end. */
  get hasHit(): boolean {
    return this.isSatisfied && (this.type === 'over' || this.match.isOver);
  }

  get text(): string {
    const { label, valueLabel } = this.record;
    if (!this.team) return `${label} ${this.type} ${this.target} ${valueLabel}`;
    return `${this.team.key} ${this.stat.isMoneyline ? valueLabel : signed(this.target)}`;
  }

  get record(): TrackedStat {
    const { match, stat, player, team, type, value, actual, hasBegun } = this;
    const { game } = match;
    const { entityType, statType, valueLabel, isTeamSelection = false, isMoneyline = false } = stat;
    const entityId = player?.id ?? game.id;
    // The team's id keeps the two sides of a spread apart. The type is not in the key, so an over
    // and an under on the same value share one.
    const key = [entityId, entityType, statType, value, game.id, ...(team ? [team.id] : [])].join('_');
    const matchup = `${game.awayTeam.key} @ ${game.homeTeam.key}`;
    const score = `${game.awayTeam.key} ${game.awayTeamScore}, ${game.homeTeam.key} ${game.homeTeamScore}`;
    const period = match.isOver ? 'Final' : match.periodName(game.period);
    // Rounding up gives the whole amount that an over needs: 17.5 takes 18, so 9 points are 50
    // percent. The floor of 1 avoids dividing by zero. A lead can shrink again, so a team's share
    // is the progress of the game.
    const share = team ? match.progress : actual / Math.max(1, Math.ceil(value));
    return {
      ...{ id: key, key, entityType, entityId, statType, gameId: game.id, type, value },
      ...{ valueLabel, team, isTeamSelection, isMoneyline },
      label: player?.displayName ?? matchup,
      subLabel: hasBegun ? `${game.isTournament ? 'Round' : score} · ${period}` : 'Not started',
      avatarSource: player
        ? player.avatar && `assets/players/default/small/${player.avatar}.webp`
        : crestOf(team ?? game.homeTeam),
      displayValue: this.target,
      isLive: hasBegun && !match.isOver,
      isSatisfied: this.isSatisfied,
      ...(hasBegun && {
        actualValue: team ? signed(actual) : String(actual),
        percentage: clamp(Math.round(100 * share), 0, 100),
      }),
    };
  }
}

const signed = (value: number) => (value > 0 ? `+${value}` : String(value));
