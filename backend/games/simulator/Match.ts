import { clamp, round, sumBy } from 'es-toolkit';
import type { GameDisplay } from '../../../src/api/records/content';
import { AllEmojis } from '../../../src/constants/Emojis';
import { BasketballPlayTypes, GameStatuses } from '../../../src/constants/SharedConstants';
import type { Player, Side } from '../../directory/Directory';
import type { Random } from '../../Random';
import { gameTags } from '../../tags/seedTags';
import { looksOf, newPlay } from './newPlay';
import type { Game, Play, PlayClock, PlayDraft, Tally } from './played';
import type { Scorebook } from './Scorebook';

export interface MatchSetup {
  game: Game;
  home: Side;
  away: Side;
  random: Random;
}

/** The referees take a score back, or the scorer names another player. */
export type Correction = 'overturn' | 'credit';

/**
 * One game that is being played. Each sport's rules say what happens next; this class keeps clock, texts and
 * plays in step, and its book the figures.
 */
export abstract class Match {
  readonly game: Game;
  /** Oldest first. */
  readonly plays: Play[] = [];
  readonly home: Side;
  readonly away: Side;
  protected readonly random: Random;
  private readonly overturns = new Map<Play, NonNullable<PlayDraft['overturned']>>();
  private steps = 0;
  private changedAt = 0;

  constructor({ game, home, away, random }: MatchSetup) {
    this.game = game;
    this.home = home;
    this.away = away;
    this.random = random;
  }

  abstract readonly book: Scorebook;

  /** Roughly how many steps a whole game takes, to spread the plays of a past game over its hours. */
  abstract readonly typicalSteps: number;

  /** How long a whole game takes, breaks included. */
  readonly typicalMinutes: number = 140;

  /** A lead that one good minute can undo. */
  abstract readonly closeLead: number;

  /** Without overtime. */
  abstract readonly periods: number;

  /** The game is about to be decided: its last minute, inning or round. */
  abstract readonly isLastMinute: boolean;

  /** Plays on and gives the plays that are new or changed. */
  protected abstract step(now: number): Play[];

  /** The period and time beside a play. */
  protected abstract clock(): PlayClock;

  /** What the score header says while the game runs. */
  protected abstract statusTexts(): GameDisplay;

  /** Writes onto the game what the sport shows of the state of play. */
  protected abstract showSituation(): void;

  protected finalTexts(): GameDisplay {
    return { primary: 'Final' };
  }

  /** The head of a period's column in the line score. */
  periodLabel(period: number): string {
    return String(period);
  }

  /** What a period is called by itself: Q2, OT, 7th. A round, unless the sport has other periods. */
  periodName(period: number): string {
    return `R${period}`;
  }

  /** Those who are playing just now, in a sport where others wait on the bench. */
  inPlay(_side: Side): readonly Player[] | null {
    return null;
  }

  /** Those who begin the game. */
  startersOf(side: Side): readonly Player[] {
    return side.players.slice(0, this.inPlay(side)?.length);
  }

  get periodsBegun(): number {
    return this.plays.at(-1)?.period ?? 0;
  }

  /** What the line score shows: nothing before the first play. */
  scoreIn(period: number, { team }: Side): number | undefined {
    const plays = this.plays.filter((play) => play.period === period);
    return plays.length > 0 ? sumBy(plays, (play) => (play.team === team ? play.points : 0)) : undefined;
  }

  /** What a player's box score counts. */
  tallyOf(player: Player): Tally {
    return this.book.totalOf(player);
  }

  tallyIn(period: number, player: Player): Tally {
    const plays = this.plays.filter((play) => play.period === period);
    return this.book.tallyOver(plays, player);
  }

  /** Between two steps of a game that began in the past. */
  get stepMs(): number {
    return Math.floor((this.typicalMinutes * 60_000) / this.typicalSteps);
  }

  get isOver(): boolean {
    return this.game.status === GameStatuses.Final;
  }

  /** Of the home team; below zero when it trails. */
  get lead(): number {
    return this.game.homeTeamScore - this.game.awayTeamScore;
  }

  get isClose(): boolean {
    return Math.abs(this.lead) <= this.closeLead;
  }

  /** Who is ahead, or has won. */
  get leader(): Side | null {
    if (this.lead === 0) return null;
    return this.lead > 0 ? this.home : this.away;
  }

  /** What the game is worth watching for, from 0 to 10. */
  protected get thrill(): number {
    const highlights = this.plays.filter(({ value }) => value >= 6).length;
    return this.progress * (this.isClose ? 6 : 3) + Math.sqrt(highlights) * 0.7;
  }

  /** Roughly, from 0 to 1. */
  get progress(): number {
    return this.isOver ? 1 : Math.min(0.97, this.steps / this.typicalSteps);
  }

  start(now: number): void {
    this.game.status = GameStatuses.InProgress;
    this.game.additionalInfo = null;
    this.game.dateTime = new Date(now).toISOString();
    this.game.period = 1;
    this.refresh();
  }

  /** Plays a game that began in the past, a step every `stepMs`, to its end or until `isThere`. Gives the steps. */
  catchUp(start: number, isThere: (steps: number) => boolean): number {
    this.start(start);
    while (!this.isOver && !isThere(this.steps)) {
      this.steps += 1;
      this.step(this.later(start + this.steps * this.stepMs));
    }
    this.game.viewCount = this.steps * this.random.between(20, 60);
    this.game.impressionCount = this.game.viewCount * 6;
    this.refresh();
    return this.steps;
  }

  advance(now: number): Play[] {
    this.steps += 1;
    const changed = this.step(this.later(now));
    this.game.viewCount += this.random.between(0, 30);
    this.game.impressionCount += this.random.between(20, 140);
    this.refresh();
    return changed;
  }

  canCorrect(play: Play, kind: Correction): boolean {
    return kind === 'overturn' ? !this.isOver && this.overturns.has(play) : this.standInsFor(play).length > 0;
  }

  /** Gives every play that reads differently now: scores and players' lines change further up as well. */
  correct(play: Play, kind: Correction, now: number): Play[] {
    const before = this.plays.map((each) => JSON.stringify(each));
    const overturned = this.overturns.get(play);
    this.overturns.delete(play);
    if (kind === 'overturn' && overturned) {
      const { clock } = play.display;
      const side = this.sideOf(play.teamId);
      const display = { clock, detail: 'Overturned' };
      this.apply(play, { ...overturned, side, display, emojiId: AllEmojis.TV, isHighlight: true });
    } else {
      const [[, tally], ...others] = this.book.castOf(play);
      this.book.enter(play, [[this.random.pick(this.standInsFor(play)), tally], ...others]);
    }
    const changed = this.plays.filter((each, index) => JSON.stringify(each) !== before[index]);
    const updatedAt = new Date(this.later(now)).toISOString();
    for (const each of changed) each.updatedAt = updatedAt;
    this.refresh();
    return changed;
  }

  sideOf(teamId: Play['teamId']): Side {
    return teamId === this.away.team.id ? this.away : this.home;
  }

  protected opponentOf(side: Side): Side {
    return side === this.home ? this.away : this.home;
  }

  protected eitherSide(): Side {
    return this.random.chance(0.5) ? this.home : this.away;
  }

  protected player(side: Side, ...positions: string[]): Player {
    return this.players(side, ...positions)[0];
  }

  /** Those in play, by chance, with those of these positions first. */
  protected players(side: Side, ...positions: string[]): Player[] {
    const players = this.random.shuffled(this.inPlay(side) ?? side.players);
    const fits = ({ position }: Player) => Number(positions.includes(position));
    return players.sort((a, b) => fits(b) - fits(a));
  }

  /** Who a play could be credited to instead. */
  protected standInsFor(play: Play): readonly Player[] {
    const cast = this.book.castOf(play);
    if (!cast[0]?.[1]) return [];
    return this.sideOf(play.teamId).players.filter(
      (player) =>
        player.position === play.primaryPlayer?.position && cast.every(([other]) => other !== player),
    );
  }

  /** The line in the feed between two periods. */
  protected periodMark(label: string): PlayDraft {
    const score = `${this.game.awayTeamScore}-${this.game.homeTeamScore}`;
    const period = this.plays.length === 0 ? label : `${label} · ${score}`;
    return {
      type: BasketballPlayTypes.Period,
      label,
      isHighlight: true,
      display: { period, periodTimingDisplay: label },
      fields: { detail: label },
    };
  }

  protected add(draft: PlayDraft, now: number): Play {
    const play = newPlay(this.game, this.plays.length + 1, now);
    play.impressionCount = this.random.between(3, 400);
    this.plays.push(play);
    this.apply(play, draft);
    return play;
  }

  /** For a play that is sent again and again while it lasts: an at-bat, a round. */
  protected rewrite(play: Play, draft: PlayDraft, now: number): Play {
    this.apply(play, draft);
    play.timeRemainingMinutes = this.game.timeRemainingMinutes;
    play.timeRemainingSeconds = this.game.timeRemainingSeconds;
    play.updatedAt = new Date(now).toISOString();
    return play;
  }

  protected finish(now: number): void {
    const { game } = this;
    game.status = GameStatuses.Final;
    game.gameEndDateTime = new Date(now).toISOString();
    game.possessionTeamId = null;
  }

  private apply(play: Play, draft: PlayDraft): void {
    const { side } = draft;
    const { display, fields } = looksOf(play.id, draft);
    // A client replaces this record as a whole, so lists carry all of it or none: an empty one would wipe what only
    // the play's page is sent.
    const expandedInfo = play.expandedInfo && {};
    Object.assign(play, fields, { calloutLabel: null, expandedInfo }, draft.fields);
    play.type = draft.type;
    play.label = draft.label;
    play.points = draft.points ?? 0;
    play.value = round(clamp(draft.value ?? 0, -10, 10), 1);
    play.team = side?.team ?? null;
    play.teamId = side?.team.id ?? null;
    play.opponentTeamId = side ? this.opponentOf(side).team.id : null;
    play.additionalInfo = draft.additionalInfo ?? {};
    play.display = { ...display, clock: this.clock(), ...draft.display };
    if (draft.overturned) this.overturns.set(play, draft.overturned);
    this.book.enter(play, draft.cast ?? []);
  }

  /** No two changes share an instant, so that a client can be told exactly what it has missed. */
  private later(now: number): number {
    this.changedAt = Math.max(now, this.changedAt + 1);
    return this.changedAt;
  }

  private refresh(): void {
    const { game, isOver, leader } = this;
    game.value = Math.min(9.9, this.thrill).toFixed(1);
    game.display = {
      secondary: null,
      tertiary: null,
      isClutchTime: !isOver && this.clock().isClutchTime,
      homeScoreDisplay: String(game.homeTeamScore),
      awayScoreDisplay: String(game.awayTeamScore),
      isHomeLoss: isOver && leader === this.away,
      isAwayLoss: isOver && leader === this.home,
      ...(isOver ? this.finalTexts() : this.statusTexts()),
    };
    game.tagInfos = gameTags(this);
    game.onFieldAmount = this.inPlay(this.home)?.length;
    this.showSituation();
  }
}
