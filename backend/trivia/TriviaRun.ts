import { TriviaStates } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Random } from '../Random';
import { Refusal } from '../server/Refusal';
import type { Question, TriviaSeed } from './seedTrivia';

/** `Counting` is the moment of suspense between a question's end and its answer. */
type Phase = TriviaStates | 'Counting';

const roundSeconds = { Countdown: 4, Answering: 12, Counting: 2, Results: 8 };

const karmaPerAnswer = 10;
export const jackpot = 500;

/** One playing of a trivia, by its rules alone. Who is in, every count and every rank follow from the answers. */
export class TriviaRun {
  readonly seed: TriviaSeed;
  readonly questions: readonly Question[];
  readonly crowd: readonly Account[];
  phase: Phase = TriviaStates.NotStarted;
  /** From 1. */
  round = 0;
  phaseStart = Date.now();
  startTime: number;
  /** Somebody outside the crowd has answered. */
  wasPlayed = false;
  /** Each player's keys, by question. */
  private readonly answers = new Map<Account, string[]>();
  private readonly random: Random;

  constructor(seed: TriviaSeed, questions: readonly Question[], crowd: readonly Account[], random: Random) {
    this.seed = seed;
    this.questions = questions;
    this.crowd = crowd;
    this.random = random;
    this.startTime = this.phaseStart + seed.lobbySeconds * 1000;
  }

  get isFinished(): boolean {
    return this.phase === TriviaStates.Finished;
  }

  /** How long this phase lasts. */
  get seconds(): number {
    const { phase } = this;
    if (phase === TriviaStates.Finished) return Infinity;
    return phase === TriviaStates.NotStarted ? this.seed.lobbySeconds : roundSeconds[phase];
  }

  get question(): Question {
    return this.questions[this.round - 1];
  }

  get players(): Account[] {
    return [...this.answers.keys()];
  }

  /** How many questions have had their answer revealed. */
  get judged(): number {
    return this.phase === TriviaStates.Results || this.isFinished ? this.round : Math.max(0, this.round - 1);
  }

  answersOf(account: Account | null | undefined): readonly string[] {
    return (account && this.answers.get(account)) || [];
  }

  /** Right answers, as far as they are revealed. Nobody answers on after a miss. */
  scoreOf(account: Account | null): number {
    const revealed = this.answersOf(account).slice(0, this.judged);
    return revealed.filter((key, index) => key === this.questions[index].rightKey).length;
  }

  isOut(account: Account | null): boolean {
    return this.scoreOf(account) < this.judged;
  }

  remainingAfter(round: number): number {
    return this.players.filter((player) => this.scoreOf(player) >= round).length;
  }

  placeOf(account: Account): number {
    return this.remainingAfter(this.scoreOf(account) + 1) + 1;
  }

  countOf(round: number, key: string): number {
    return [...this.answers.values()].filter((keys) => keys[round - 1] === key).length;
  }

  /** At the end: something for each right answer, and for those still in a share of the jackpot. */
  karmaOf(account: Account): number {
    const share = this.isOut(account) ? 0 : Math.ceil(jackpot / this.remainingAfter(this.round));
    return this.scoreOf(account) * karmaPerAnswer + share;
  }

  answer(account: Account, round: number | undefined, key: string | undefined): string {
    if (this.phase !== TriviaStates.Answering || round !== this.round)
      throw new Refusal(400, 'Time is up for that question.');
    if (this.isOut(account)) throw new Refusal(400, 'You are out of this one, but you can watch along.');
    const option = this.question.options.find((each) => each.key === key);
    if (!option) throw new Refusal(400, 'There is no such answer.');
    this.wasPlayed = true;
    return this.note(account, option.key);
  }

  step(): void {
    this.phaseStart = Date.now();
    if (this.round === 0) this.startTime = this.phaseStart;
    this.phase = this.nextPhase();
    if (this.phase === TriviaStates.Countdown) this.round += 1;
    if (this.phase === TriviaStates.Answering) this.askCrowd();
  }

  private nextPhase(): Phase {
    if (this.phase === TriviaStates.Countdown) return TriviaStates.Answering;
    if (this.phase === TriviaStates.Answering) return 'Counting';
    if (this.phase === 'Counting') return TriviaStates.Results;
    return this.round < this.questions.length ? TriviaStates.Countdown : TriviaStates.Finished;
  }

  private askCrowd(): void {
    const { random } = this;
    const { options, rightKey } = this.question;
    for (const fan of this.crowd.filter((each) => !this.isOut(each)))
      this.note(fan, random.chance(0.8 - this.round * 0.07) ? rightKey : random.pick(options).key);
  }

  private note(account: Account, key: string): string {
    this.answers.set(account, [...this.answersOf(account).slice(0, this.round - 1), key]);
    return key;
  }
}
