/*
 * Simulates a hockey game with timed periods and, if it stays tied, a shootout. In timed play
 * nextPlay picks a side and an event and returns it as a draft. Shifts and power plays are
 * measured by the number of plays and not by the clock, so anything added to the plays moves them
 * on. Once endInTie creates the shootout, step sends every turn to shoot, which adds one attempt
 * at a time until there is a winner and then finishes the game.
 */
import type { GameDisplay } from '../../../../src/api/records/content';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { HockeyPlayTypes, HockeyPositions } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { ordinal } from '../../../wording';
import { condensedMomentumOf } from '../momentumOf';
import type { Play, PlayClock, PlayDraft, Role } from '../played';
import { Scorebook } from '../Scorebook';
import { Shootout } from '../Shootout';
import { addUp, hockeyStats } from '../statSheets';
import { type PeriodRules, TimedMatch } from '../TimedMatch';
import { goalSimulation } from './goalSimulation';

const { Goal, ShotOnGoal, BlockedShot, Hit, Fight, Penalty, ShootoutGoal, ShootoutShotOnGoal } =
  HockeyPlayTypes;
const { C, D, LW, RW } = HockeyPositions;
const shots = ['Wrist shot', 'Slap shot', 'Snap shot', 'Backhand', 'One-timer', 'Tip-in'];
const penalties = ['Hooking', 'Tripping', 'High-sticking', 'Interference', 'Slashing'];

/**
 * Follows three periods and one overtime, so it must change along with those rules.
 */
const shootoutPeriod = 5;
const shiftPlays = 3;
const powerPlayPlays = 4;

export class HockeyMatch extends TimedMatch {
  readonly book = new Scorebook(this.game, hockeyStats);
  readonly typicalSteps = 128;
  readonly closeLead = 1;
  protected readonly rules: PeriodRules = {
    periods: 3,
    minutes: 20,
    overtimeMinutes: 5,
    maxOvertimes: 1,
    isSuddenDeath: true,
    letter: 'P',
    timeouts: 1,
    playSeconds: [14, 46],
  };
  /**
   * The side with the extra skater, and the number of plays at which its advantage ends.
   */
  private powerPlay: { side: Side; until: number } | null = null;
  /**
   * Stays null in timed play; being set is what switches step, clock and the status texts over.
   */
  private shootout: Shootout | null = null;

  override periodLabel(period: number): string {
    return period === shootoutPeriod ? 'SO' : super.periodLabel(period);
  }

  /** The goalie, and the skaters of this shift. */
  override inPlay({ players: [goalie, ...skaters] }: Side): readonly Player[] {
    // The shift is worked out from the play count, so it is the same however often it is asked for
    // between two plays. Players must list the goalie first.
    const shift = Math.floor(this.plays.length / shiftPlays);
    // The doubled list lets a shift run over the end: of a, b and c, shift 2 takes c and a. The
    // limit keeps anyone from appearing twice in a small group, and an empty group gives nobody.
    const turnOf = (group: Player[], count: number) =>
      [...group, ...group].slice(shift % group.length).slice(0, Math.min(count, group.length));
    const defenders = turnOf(
      skaters.filter(({ position }) => position === D),
      2,
    );
    // Forwards fill up to five skaters, so a side with a single defender sends out four of them.
    return [
      goalie,
      ...defenders,
      ...turnOf(
        skaters.filter(({ position }) => position !== D),
        5 - defenders.length,
      ),
    ];
  }

  protected override step(now: number): Play[] {
    return this.shootout ? this.shoot(this.shootout, now) : super.step(now);
  }

  /**
   * The game is not finished here: shoot does that when somebody has won.
   */
  protected override endInTie(): void {
    this.game.period = shootoutPeriod;
    this.shootout = new Shootout(3, AllEmojis.PoliceCarLight);
  }

  protected override clock(): PlayClock {
    return this.shootout ? { period: 'SO', isClutchTime: true } : super.clock();
  }

  protected override statusTexts(): GameDisplay {
    const mark = (side: Side) => (this.advantage === side ? 'PP' : null);
    if (this.shootout) return { primary: 'Shootout' };
    return { ...super.statusTexts(), homeBonusDisplay: mark(this.home), awayBonusDisplay: mark(this.away) };
  }

  protected showSituation(): void {
    const { game, advantage } = this;
    // Adds up the whole team and not just the shift on the ice; before the first shot there is no
    // sum, hence the 0.
    const shotsOf = ({ players }: Side) =>
      `${addUp(players.map((each) => this.book.totalOf(each))).sog ?? 0} SOG`;
    game.display = {
      ...game.display,
      homeAuxDisplay: shotsOf(this.home),
      awayAuxDisplay: shotsOf(this.away),
    };
    // Becomes null without a power play, which clears the old text.
    game.context = advantage && `${advantage.team.key} power play`;
    game.additionalInfo = condensedMomentumOf(this);
  }

  protected nextPlay(): PlayDraft {
    const { random, advantage } = this;
    // The side with the advantage gets the play four times in five, and may still be drawn in the
    // rest.
    const side = advantage && random.chance(0.8) ? advantage : this.eitherSide();
    const other = this.opponentOf(side);
    const [forward, defender, goalie] = [
      this.player(side, C, LW, RW),
      this.player(other, D),
      other.players[0],
    ];
    const shot = random.pick(shots);
    this.game.possessionTeamId = side.team.id;
    // No penalty can be drawn during a power play, so one never replaces another. The higher goal
    // weight holds for whichever side was picked, the short-handed one included.
    const kind = random.weighted({
      goal: advantage ? 9 : 5,
      shot: 50,
      blocked: 20,
      hit: 32,
      penalty: advantage ? 0 : 6,
      fight: 0.6,
    });
    switch (kind) {
      case 'goal':
        return this.goal(side, forward, shot);
      case 'shot':
        return {
          type: ShotOnGoal,
          label: `${shot} saved`,
          side,
          cast: [
            [forward, { sog: 1 }],
            [goalie, { sv: 1 }],
          ],
          value: random.between(6, 24) / 10,
        };
      case 'blocked':
        return {
          type: BlockedShot,
          label: 'Blocked shot',
          side: other,
          cast: [[defender, { blk: 1 }], [forward]],
          value: 1.5,
        };
      case 'hit': {
        const isBig = random.chance(0.12);
        const label = isBig
          ? 'Crushing open-ice hit'
          : random.pick(['Hit along the boards', 'Hit in the corner']);
        return {
          type: Hit,
          label,
          side,
          cast: [[forward, { hit: 1 }], [defender]],
          value: isBig ? 5.2 : 0.8,
          emojiId: isBig ? AllEmojis.Collision : undefined,
        };
      }
      case 'penalty':
        // The 1 stands for the penalty itself, which is not among the plays yet. With 40 plays so
        // far the end is 45: the penalty makes 41, and the four plays after it have the advantage.
        this.powerPlay = { side, until: this.plays.length + 1 + powerPlayPlays };
        return {
          type: Penalty,
          label: `${random.pick(penalties)}, 2 minutes`,
          side: other,
          cast: [[defender, { pim: 2 }], [forward]],
          value: -3,
          emojiId: AllEmojis.AlarmClock,
          isHighlight: true,
        };
      // Both players get the 5 minutes, and no power play follows.
      case 'fight':
        return {
          type: Fight,
          label: 'Fight',
          side,
          cast: [
            [forward, { pim: 5 }],
            [defender, { pim: 5 }],
          ],
          value: 6,
          emojiId: AllEmojis.BoxingGloves,
          display: { stackedAvatar: true },
        };
    }
  }

  /**
   * Worked out each time it is read, so a power play runs out by itself and needs no clearing.
   */
  private get advantage(): Side | null {
    const { powerPlay } = this;
    return powerPlay && !this.isOver && this.plays.length < powerPlay.until ? powerPlay.side : null;
  }

  private goal(side: Side, scorer: Player, shot: string): PlayDraft {
    // Read before the power play is cleared, because the badge below still needs it. A goal by the
    // short-handed side leaves the advantage running.
    const isPowerPlay = this.advantage === side;
    if (isPowerPlay) this.powerPlay = null;
    // All of them appear in the replay as attackers, but only the first two get an assist.
    const mates = this.players(side, C, LW, RW, D)
      .slice(0, -1)
      .filter((player) => player !== scorer);
    // Relies on inPlay putting the goalie first.
    const [goalie, ...defenders] = this.inPlay(this.opponentOf(side));
    // The away team starts on the left, and the ends change with each period.
    const isToTheRight = (side === this.away) === (this.game.period % 2 === 1);
    // A goal by the away side goes to the right in period 1 and to the left in period 2.
    const frames = goalSimulation(
      { attackers: [scorer, ...mates], defenders, goalie, isToTheRight },
      this.random,
    );
    // The overturned part is a complete replacement for the type, label and cast: the scorer keeps
    // his shot, the goalie gets a save, and the assists are gone.
    return {
      type: Goal,
      // Its card names nobody but the assisting player under it.
      label: `${scorer.lastName} scores on a ${shot.toLowerCase()}`,
      side,
      cast: [[scorer, { sog: 1 }], ...mates.slice(0, 2).map((mate): Role => [mate, { ast: 1 }])],
      points: 1,
      value: 8 + this.random.between(0, 19) / 10,
      emojiId: AllEmojis.PoliceCarLight,
      display: {
        showExpandedDisplay: true,
        isCustomExpanded: true,
        extra: [
          {
            label: `${scorer.displayName}'s ${ordinal((this.book.totalOf(scorer).pts ?? 0) + 1)} goal tonight`,
            avatarSource: `assets/players/default/small/${scorer.avatar}.webp`,
          },
          ...(isPowerPlay ? [{ label: 'Power play', isBadge: true }] : []),
        ],
      },
      fields: { expandedInfo: { goalSimulation: frames } },
      overturned: {
        type: ShotOnGoal,
        label: 'No goal after review',
        cast: [
          [scorer, { sog: 1 }],
          [goalie, { sv: 1 }],
        ],
      },
    };
  }

  /** The scorer names nobody else for a goal: its replay shows who it was. */
  protected override standInsFor(play: Play): readonly Player[] {
    return play.type === Goal ? [] : super.standInsFor(play);
  }

  private shoot(shootout: Shootout, now: number): Play[] {
    // The turn must be read before take records the attempt.
    const side = shootout.isHomeTurn ? this.home : this.away;
    // Without the goalie, and from the end of the list: round 0 goes to the last player.
    const shooters = side.players.slice(1).reverse();
    const scored = this.random.chance(0.35);
    // The shooters start over when the rounds outnumber them. Properties are evaluated in order,
    // so the shooter is chosen by the round as it was before take. The cast has no stats, so
    // attempts leave the tallies alone.
    const draft: PlayDraft = {
      type: scored ? ShootoutGoal : ShootoutShotOnGoal,
      label: scored ? 'Scores in the shootout' : 'Shootout attempt saved',
      side,
      cast: [[shooters[shootout.round % shooters.length]], [this.opponentOf(side).players[0]]],
      value: scored ? 7 : -3,
      isHighlight: true,
      display: { showExpandedDisplay: true },
      additionalInfo: shootout.take(scored),
    };
    const attempt = this.add(draft, now);
    if (!shootout.winner) return [attempt];
    // Winning it counts as one goal, for whoever scored the last.
    const winner = this[shootout.winner];
    // The search runs backwards, through the winning side's goals only, since the last attempt may
    // have been a miss by the other side.
    const scorer = this.plays.findLast(
      ({ type, team }) => type === ShootoutGoal && team === winner.team,
    )?.primaryPlayer;
    const cast: Role[] = scorer ? [[scorer]] : [];
    // One millisecond later than the attempt, so that the two keep their order in time. Its single
    // point breaks the tie, which shootout goals do not do as they carry none.
    const win = this.add(
      {
        type: Goal,
        label: `${winner.team.shortName} win the shootout`,
        side: winner,
        cast,
        points: 1,
        value: 7.8,
        emojiId: AllEmojis.Trophy,
      },
      now + 1,
    );
    // Comes after the deciding point is added, so the game ends with a winner on the score.
    this.finish(now);
    return [attempt, win];
  }
}
