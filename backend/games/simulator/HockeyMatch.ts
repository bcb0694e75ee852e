/*
 * Draws the plays of a hockey game by chance and keeps no state of its own between them: either
 * side may act each time, at even odds, and the kind is picked by weight. Periods and overtime are
 * described by the rules for the timed base class.
 */
import { HockeyPlayTypes, HockeyPositions } from '../../../src/constants/SharedConstants';
import type { PlayDraft } from './Match';
import { type PeriodRules, TimedMatch } from './TimedMatch';

const { C, D, G, LW, RW } = HockeyPositions;
const goals = ['Wrist shot goal', 'Slap shot goal', 'Tip-in goal', 'Backhand goal', 'One-timer goal'];
const penalties = ['Hooking', 'Tripping', 'High-sticking', 'Interference', 'Slashing'];

export class HockeyMatch extends TimedMatch {
  readonly typicalSteps = 125;
  protected readonly playSeconds = [14, 46] as const;
  protected readonly rules: PeriodRules = {
    periods: 3,
    minutes: 20,
    overtimeMinutes: 20,
    maxOvertimes: Number.POSITIVE_INFINITY,
    isSuddenDeath: true,
    letter: 'P',
  };

  protected nextPlay(): PlayDraft {
    const side = this.random.chance(0.5) ? this.home : this.away;
    const other = this.opponentOf(side);
    const forward = this.player(side, C, LW, RW);
    this.game.possessionTeamId = side.team.id;
    // The weights are relative and add up to 115.6, so a goal makes up about 4.3 percent of the
    // draws.
    const kind = this.random.weighted({ goal: 5, shot: 50, blocked: 20, hit: 34, penalty: 6, fight: 0.6 });
    switch (kind) {
      // The goal does not count yet while its draft is built, so one is added by hand: a scorer's
      // second reads `2 G`. If `overturned` is applied later, the play becomes a shot on goal
      // without points.
      case 'goal': {
        const passer = this.player(side, D);
        return {
          type: HockeyPlayTypes.Goal,
          label: this.random.pick(goals),
          side,
          players: [forward, passer],
          points: 1,
          value: 8 + this.random.between(0, 18) / 10,
          stat: `${this.pointsOf(forward) + 1} G`,
          overturned: { type: HockeyPlayTypes.ShotOnGoal, label: 'No goal after review' },
        };
      }
      case 'shot':
        return {
          type: HockeyPlayTypes.ShotOnGoal,
          label: 'Shot saved',
          side,
          players: [forward, this.player(other, G)],
          value: 1.2,
        };
      // A block is credited to the side that defends, with its player first, while possession
      // stays with the side that shot.
      case 'blocked':
        return {
          type: HockeyPlayTypes.BlockedShot,
          label: 'Blocked shot',
          side: other,
          players: [this.player(other, D), forward],
          value: 1.5,
        };
      case 'hit':
        return {
          type: HockeyPlayTypes.Hit,
          label: 'Hit',
          side,
          players: [forward, this.player(other, D)],
          value: 0.8,
        };
      case 'penalty':
        return {
          type: HockeyPlayTypes.Penalty,
          label: `${this.random.pick(penalties)}, 2 minutes`,
          side,
          players: [this.player(side, D, C)],
          value: -3,
          isHighlight: true,
        };
      case 'fight':
        return {
          type: HockeyPlayTypes.Fight,
          label: 'Fight',
          side,
          players: [this.player(side, D), this.player(other, D)],
          value: 6,
        };
    }
  }
}
