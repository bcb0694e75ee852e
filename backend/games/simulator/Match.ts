import { DefaultStatsKey, GameStatuses } from '../../../src/constants/SharedConstants';
import type { Player, Side } from '../../directory/Directory';
import type { Random } from '../../Random';
import type { Game, Play, PlayClock } from './played';

/** A play's id follows from its game's, whatever else has been played. */
export const playIdsPerGame = 10_000;

export interface MatchSetup {
  game: Game;
  home: Side;
  away: Side;
  random: Random;
}

/** What the rules of a sport say about one play. The match adds clock, score, teams and times. */
export interface PlayDraft {
  type: string;
  label: string;
  side?: Side;
  /** The first one did it. */
  players?: readonly Player[];
  /** A short text after the first player's name. */
  stat?: string;
  points?: number;
  value?: number;
  /** Always in the feed; the others only while they are new or worth much. */
  isHighlight?: boolean;
  additionalInfo?: Record<string, unknown>;
  /** What becomes of it when the referees look again. Plays without this stand. */
  overturned?: { type: string; label: string };
}

/**
 * One game that is being played. Each sport's rules say what happens next; this class keeps score, clock,
 * texts and plays in step, so that the score is always the sum of the plays.
 */
export abstract class Match {
  readonly game: Game;
  /** Oldest first. */
  readonly plays: Play[] = [];
  protected readonly home: Side;
  protected readonly away: Side;
  protected readonly random: Random;
  private readonly overturns = new Map<number, { type: string; label: string }>();

  constructor({ game, home, away, random }: MatchSetup) {
    this.game = game;
    this.home = home;
    this.away = away;
    this.random = random;
  }

  /** Roughly how many steps a whole game takes, to spread the plays of a past game over its hours. */
  abstract readonly typicalSteps: number;

  /** Plays on and gives the plays that are new or changed. */
  protected abstract step(now: number): Play[];

  /** The period and time beside a play. */
  protected abstract clock(): PlayClock;

  /** What the score header says while the game runs. */
  protected abstract statusTexts(): { primary: string; secondary: string | null; tertiary: string | null };

  protected finalText(): string {
    return 'Final';
  }

  get isOver(): boolean {
    return this.game.status === GameStatuses.Final;
  }

  start(now: number): void {
    this.game.status = GameStatuses.InProgress;
    this.game.dateTime = new Date(now).toISOString();
    this.game.period = 1;
    this.refreshDisplay();
  }

  /** Plays a game that began in the past up to the present, its plays spread over the time since. */
  catchUp(start: number, now: number, lengthMs: number): void {
    const stepMs = lengthMs / this.typicalSteps;
    const isDone = now - start > lengthMs;
    this.start(start);
    for (let time = start + stepMs; !this.isOver && (isDone || time < now); time += stepMs) {
      this.step(Math.min(time, now));
    }
    this.game.viewCount = this.plays.length * this.random.between(3, 9);
    this.game.impressionCount = this.game.viewCount * 6;
    this.refreshDisplay();
  }

  advance(now: number): Play[] {
    const changed = this.step(now);
    this.game.viewCount += this.random.between(0, 9);
    this.game.impressionCount += this.random.between(5, 40);
    this.refreshDisplay();
    return changed;
  }

  /**
   * The referees look again at the newest play that can be taken back, or the scorer names another player.
   * Gives every play that reads differently now, or nothing when there was nothing to correct.
   */
  correct(now: number): Play[] {
    const recent = this.plays.slice(-8).filter((play) => this.isSettled(play));
    const play = this.random.chance(0.3)
      ? recent.findLast(({ id }) => this.overturns.has(id))
      : recent.findLast(({ primaryPlayerId }) => primaryPlayerId !== null);
    if (!play || this.isOver) return [];
    const updatedAt = new Date(now).toISOString();
    const overturned = this.overturns.get(play.id);
    let changed = [play];
    if (overturned) {
      this.overturns.delete(play.id);
      Object.assign(play, { ...overturned, points: 0, value: 0, visibleInGameFeed: true });
      play.display = { ...play.display, isEmphasized: false, detail: 'Overturned' };
      changed = this.plays.slice(this.plays.indexOf(play));
      this.recount();
    } else {
      const side = play.teamId === this.home.team.id ? this.home : this.away;
      const others = side.players.filter(
        ({ id, position }) => position === play.primaryPlayer?.position && id !== play.secondaryPlayerId,
      );
      this.credit(play, [this.random.pick(others)]);
    }
    for (const one of changed) one.updatedAt = updatedAt;
    this.refreshDisplay();
    return changed;
  }

  protected isSettled(_play: Play): boolean {
    return true;
  }

  /** Points that a player has scored so far. */
  protected pointsOf(player: Player): number {
    return this.plays.reduce(
      (sum, play) => (play.primaryPlayerId === player.id ? sum + play.points : sum),
      0,
    );
  }

  protected sideOf(teamId: Play['teamId']): Side {
    return teamId === this.away.team.id ? this.away : this.home;
  }

  protected opponentOf(side: Side): Side {
    return side === this.home ? this.away : this.home;
  }

  protected player(side: Side, ...positions: string[]): Player {
    const fitting = side.players.filter(({ position }) => positions.includes(position));
    return this.random.pick(fitting.length > 0 ? fitting : side.players);
  }

  protected add(draft: PlayDraft, now: number): Play {
    const { game } = this;
    const createdAt = new Date(now).toISOString();
    const play: Play = {
      id: game.id * playIdsPerGame + this.plays.length + 1,
      sport: game.sport,
      gameId: game.id,
      season: game.season,
      seasonType: game.seasonType,
      day: game.day,
      type: draft.type,
      label: draft.label,
      metricLabel: null,
      teamId: draft.side?.team.id ?? null,
      team: draft.side?.team ?? null,
      opponentTeamId: draft.side ? this.opponentOf(draft.side).team.id : null,
      homeTeamId: game.homeTeam.id,
      awayTeamId: game.awayTeam.id,
      homeTeam: game.homeTeam,
      awayTeam: game.awayTeam,
      homeTeamScore: 0,
      awayTeamScore: 0,
      points: 0,
      period: game.period,
      timeRemainingMinutes: game.timeRemainingMinutes,
      timeRemainingSeconds: game.timeRemainingSeconds,
      primaryPlayer: null,
      primaryPlayerId: null,
      secondaryPlayer: null,
      secondaryPlayerId: null,
      tertiaryPlayer: null,
      tertiaryPlayerId: null,
      value: 0,
      visibleInGameFeed: false,
      createdAt,
      kivoCreatedAt: createdAt,
      updatedAt: createdAt,
      emojis: this.plays.length === 0 ? null : [],
      commentCount: 0,
      impressionCount: this.random.between(3, 400),
      tags: [],
      tagInfo: [],
      display: { clock: this.clock(), detail: null, extra: [], isEmphasized: false },
      additionalInfo: {},
      metadata: {},
    };
    this.plays.push(play);
    this.apply(play, draft);
    return play;
  }

  /** Writes what the rules said onto a play, new or known, and brings the score up to date. */
  protected apply(play: Play, draft: PlayDraft): void {
    play.type = draft.type;
    play.label = draft.label;
    play.points = draft.points ?? 0;
    play.value = draft.value ?? 0;
    play.visibleInGameFeed = draft.isHighlight ?? Math.abs(play.value) >= 5;
    play.additionalInfo = { ...play.additionalInfo, ...draft.additionalInfo };
    play.display = { ...play.display, clock: this.clock(), isEmphasized: play.value >= 6 };
    if (draft.players) this.credit(play, draft.players);
    if (draft.stat && play.primaryPlayer) {
      play.display[DefaultStatsKey] = { [play.primaryPlayer.id]: draft.stat };
    }
    if (draft.overturned) this.overturns.set(play.id, draft.overturned);
    if (draft.side === this.home) this.game.homeTeamScore += play.points;
    if (draft.side === this.away) this.game.awayTeamScore += play.points;
    play.homeTeamScore = this.game.homeTeamScore;
    play.awayTeamScore = this.game.awayTeamScore;
  }

  protected finish(now: number): void {
    const { game } = this;
    game.status = GameStatuses.Final;
    game.gameEndDateTime = new Date(now).toISOString();
    game.possessionTeamId = null;
    game.contextInfo = null;
    game.value = (this.random.between(30, 99) / 10).toFixed(1);
  }

  private credit(play: Play, players: readonly Player[]): void {
    const [primary = null, other = play.secondaryPlayer, tertiary = play.tertiaryPlayer] = players;
    const secondary = other?.id === primary?.id ? null : other;
    play.primaryPlayer = primary;
    play.primaryPlayerId = primary?.id ?? null;
    play.secondaryPlayer = secondary;
    play.secondaryPlayerId = secondary?.id ?? null;
    play.tertiaryPlayer = tertiary;
    play.tertiaryPlayerId = tertiary?.id ?? null;
  }

  private recount(): void {
    let homeTeamScore = 0;
    let awayTeamScore = 0;
    for (const play of this.plays) {
      if (play.teamId === this.home.team.id) homeTeamScore += play.points;
      if (play.teamId === this.away.team.id) awayTeamScore += play.points;
      play.homeTeamScore = homeTeamScore;
      play.awayTeamScore = awayTeamScore;
    }
    Object.assign(this.game, { homeTeamScore, awayTeamScore });
  }

  private refreshDisplay(): void {
    const { game, isOver } = this;
    const texts = isOver
      ? { primary: this.finalText(), secondary: null, tertiary: null }
      : this.statusTexts();
    game.display = {
      ...texts,
      isClutchTime: !isOver && this.clock().isClutchTime,
      homeScoreDisplay: String(game.homeTeamScore),
      awayScoreDisplay: String(game.awayTeamScore),
      isHomeLoss: isOver && game.homeTeamScore < game.awayTeamScore,
      isAwayLoss: isOver && game.awayTeamScore < game.homeTeamScore,
    };
  }
}
