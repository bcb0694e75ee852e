import { mapValues } from 'es-toolkit';
import type { GameDisplay } from '../../../../src/api/records/content';
import type { BaseRunner, BaseRunners } from '../../../../src/api/records/playDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import { BaseballPlayTypes, SportTypes } from '../../../../src/constants/SharedConstants';
import type { Player, Side } from '../../../directory/Directory';
import { Match } from '../Match';
import type { Play, PlayClock, PlayDraft, Role, Tally } from '../played';
import { boxScoreIdOf, Scorebook } from '../Scorebook';
import { baseballStats } from '../statSheets';
import { counted, metres, ordinal } from '../wording';
import { AtBat, type Outcome } from './AtBat';

const { Single, Double, Triple, HomeRun, General } = BaseballPlayTypes;

const hits = {
  single: { type: Single, bases: 1, name: 'Single', value: 2.5, feet: 190 },
  double: { type: Double, bases: 2, name: 'Double', value: 4.4, feet: 300 },
  triple: { type: Triple, bases: 3, name: 'Triple', value: 6.2, feet: 340 },
  homer: { type: HomeRun, bases: 4, name: 'Home run', value: 7.7, feet: 405 },
};

const outs = [
  'Groundout to short',
  'Groundout to second',
  'Flyout to center',
  'Flyout to right',
  'Lineout to third',
  'Popout to first',
];
const fields = ['left', 'center', 'right'];

/**
 * Innings without a clock. One play is one at-bat: it appears with its first pitch and is sent again,
 * changed, until the batter is out or on base.
 */
export class BaseballMatch extends Match {
  readonly book = new Scorebook(this.game, baseballStats);
  readonly typicalSteps = 290;
  readonly closeLead = 1;
  readonly periods = 9;
  private isTop = true;
  private outs = 0;
  /** By base. */
  private runners: Record<number, Player> = {};
  private readonly turns = new Map<Side, number>();
  private running: { atBat: AtBat; play: Play } | null = null;

  get isLastMinute(): boolean {
    return this.game.period >= this.periods && this.outs < 3;
  }

  protected step(now: number): Play[] {
    if (this.outs === 3) return [this.changeSides(now)];
    const { atBat, play } = this.running ?? this.stepUp(now);
    const outcome = atBat.pitch(now);
    const previousScores = [
      { timestamp: play.createdAt, homeTeamScore: play.homeTeamScore, awayTeamScore: play.awayTeamScore },
    ];
    const draft = outcome ? this.outcomeOf(atBat, outcome) : this.countOf(atBat);
    const additionalInfo = {
      ...atBat.info,
      ...draft.additionalInfo,
      count: { balls: atBat.balls, strikes: atBat.strikes, outs: this.outs },
      outs: this.outs,
      isTopInning: this.isTop,
      hasPitchTracking: this.game.sport === SportTypes.MLB,
      completeTimestamp: outcome && new Date(now).toISOString(),
      previousScores,
    };
    const expandedInfo = { ...draft.fields?.expandedInfo, runnerMap: this.runnerMap };
    this.rewrite(
      play,
      { ...draft, side: this.batting, additionalInfo, fields: { ...draft.fields, expandedInfo } },
      now,
    );
    if (outcome) {
      this.running = null;
      this.turns.set(this.batting, (this.turns.get(this.batting) ?? 0) + 1);
      if (!this.isTop && this.game.period >= this.periods && this.lead > 0) this.finish(now);
    }
    return [play];
  }

  protected clock(): PlayClock {
    return {
      period: this.inningText,
      time: `· ${counted(this.outs, 'out')}`,
      isClutchTime: this.isLastMinute && this.isClose,
    };
  }

  protected statusTexts(): GameDisplay {
    return { primary: this.inningText, tertiary: counted(this.outs, 'out') };
  }

  protected override finalTexts(): GameDisplay {
    return { primary: this.game.period > this.periods ? `Final/${this.game.period}` : 'Final' };
  }

  protected showSituation(): void {
    const { game, outs } = this;
    if (this.isOver) {
      Object.assign(game, { contextInfo: null, additionalInfo: null });
      return;
    }
    const { balls = 0, strikes = 0 } = this.running?.atBat ?? {};
    const due = (label: string, player: Player) => ({
      ...this.runnerOf(player),
      label,
      // There is room for two figures.
      detail: this.book.lineOf(player).split(', ', 2).join(', ') || player.position,
    });
    game.possessionTeamId = this.batting.team.id;
    game.contextInfo = { balls, strikes, outs, runners: mapValues(this.runners, ({ id }) => id) };
    game.additionalInfo = {
      playersDueUp: [due('Pitching', this.pitcher), due(this.running ? 'At bat' : 'Due up', this.batter(0))],
      playerMap: this.runnerMap,
      display: `On deck: ${this.batter(1).displayName}`,
    };
  }

  /** A pinch hitter that the scorer had missed. */
  protected override standInsFor(play: Play): readonly Player[] {
    const cast = this.book.castOf(play);
    if (!cast[0]?.[1]) return [];
    return this.sideOf(play.teamId)
      .players.slice(2)
      .filter((player) => cast.every(([other]) => other !== player));
  }

  private get batting(): Side {
    return this.isTop ? this.away : this.home;
  }

  private get pitcher(): Player {
    return this.opponentOf(this.batting).players[this.game.period > 6 ? 1 : 0];
  }

  private get inningText(): string {
    return `${this.isTop ? 'Top' : 'Bot'} ${this.game.period}`;
  }

  private get runnerMap(): BaseRunners {
    return mapValues(this.runners, (player) => this.runnerOf(player));
  }

  private runnerOf(player: Player): BaseRunner {
    return { player, playerBoxScoreId: boxScoreIdOf(this.game, player) };
  }

  private batter(ahead: number): Player {
    const order = this.batting.players.slice(2);
    return order[((this.turns.get(this.batting) ?? 0) + ahead) % order.length];
  }

  private stepUp(now: number) {
    const atBat = new AtBat(this.batter(0), this.pitcher, this.random);
    this.running = { atBat, play: this.add(this.countOf(atBat), now) };
    return this.running;
  }

  private countOf({ balls, strikes, batter, pitcher }: AtBat): PlayDraft {
    const label = `${counted(balls, 'ball')}, ${counted(strikes, 'strike')}`;
    return { type: BaseballPlayTypes.AtBat, label, cast: [[batter], [pitcher]] };
  }

  private outcomeOf({ batter, pitcher, pitches }: AtBat, outcome: Outcome): PlayDraft {
    const { random } = this;
    const castOf = (batted: Tally, pitched: Tally, home: Player[] = []): Role[] => [
      [batter, { ...batted, r: Number(home.includes(batter)) }],
      [pitcher, { ...pitched, pitches: pitches.length, er: home.length }],
      ...home.filter((runner) => runner !== batter).map((runner): Role => [runner, { r: 1 }]),
    ];
    if (outcome === 'out' || outcome === 'strikeout') {
      this.outs += 1;
      const k = Number(outcome === 'strikeout');
      const label = k ? `Strikeout on a ${pitches.at(-1)?.type?.toLowerCase()}` : random.pick(outs);
      return {
        type: General,
        label,
        cast: castOf({ ab: 1 }, { outs: 1, k }),
        value: -0.6 - k - Object.keys(this.runners).length * 0.7,
      };
    }
    if (outcome === 'walk') {
      const home = this.walk(batter);
      return {
        type: General,
        label: 'Walk',
        cast: castOf({ bb: 1 }, {}, home),
        points: home.length,
        value: 1.2 + home.length * 4,
        emojiId: AllEmojis.PersonWalking,
      };
    }
    const { type, bases, name, value, feet: usual } = hits[outcome];
    const home = this.moveRunners(batter, bases);
    const [feet, field, exitVelocity, angle] = [
      usual + random.between(-35, 45),
      random.between(0, 2),
      random.between(88, 100) + bases * 3,
      4 + bases * 6,
    ];
    const isHomer = outcome === 'homer';
    const homer = ['solo home run', '2-run home run', '3-run home run', 'grand slam'][home.length - 1];
    const turn = (field - 1) * 0.55;
    return {
      type,
      label: isHomer
        ? `${feet}' ${homer}`
        : `${home.length > 0 ? `${home.length} RBI ${name.toLowerCase()}` : name} to ${fields[field]}`,
      cast: castOf({ ab: 1, h: 1, hr: Number(isHomer) }, {}, home),
      points: home.length,
      value: value + home.length * (isHomer ? 0.6 : 1.6),
      emojiId: isHomer ? AllEmojis.Rocket : undefined,
      isHighlight: home.length > 0 || bases > 1,
      display: {
        extra: isHomer
          ? [{ label: `${exitVelocity} mph off the bat at ${angle}°`, emojiId: AllEmojis.Collision }]
          : [],
      },
      additionalInfo: {
        hitData: {
          x: Math.round(125 + (Math.sin(turn) * feet) / 2.4),
          y: Math.round(205 - (Math.cos(turn) * feet) / 2.4),
          angle,
          exitVelocity,
        },
      },
      fields: {
        metricLabel: isHomer ? `${metres(feet)} m ${homer}` : null,
        expandedInfo: {
          hitStats: [
            { label: 'Exit velocity', display: `${exitVelocity} mph` },
            { label: 'Distance', display: `${feet} ft` },
          ],
        },
      },
    };
  }

  /** Only those move who must. Gives who came home. */
  private walk(batter: Player): Player[] {
    let pushed = batter;
    for (const base of [1, 2, 3]) {
      const runner = this.runners[base];
      this.runners[base] = pushed;
      if (!runner) return [];
      pushed = runner;
    }
    return [pushed];
  }

  /** Gives who came home. From second base a single is enough. */
  private moveRunners(batter: Player, bases: number): Player[] {
    const home: Player[] = [];
    const before = { ...this.runners, 0: batter };
    this.runners = {};
    for (const [base, runner] of Object.entries(before)) {
      const to = Number(base) + bases;
      if (to >= 4 || Number(base) >= 2) home.push(runner);
      else this.runners[to] = runner;
    }
    return home;
  }

  private changeSides(now: number): Play {
    const { game } = this;
    const isDecided = game.period >= this.periods && (this.isTop ? this.lead > 0 : this.lead !== 0);
    const isEnd = isDecided || !this.isTop;
    const draft = this.periodMark(`${isEnd ? 'End' : 'Middle'} of ${ordinal(game.period)}`);
    const mark = this.add(
      { ...draft, isHighlight: isEnd, additionalInfo: { outs: 3, isTopInning: this.isTop } },
      now,
    );
    if (isDecided) {
      this.finish(now);
      return mark;
    }
    this.outs = 0;
    this.runners = {};
    if (!this.isTop) game.period += 1;
    this.isTop = !this.isTop;
    return mark;
  }
}
