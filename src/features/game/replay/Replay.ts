import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { Id, Timestamp } from '@/api/records/common';
import { BasketballPlayTypes, SportTypes } from '@/constants/SharedConstants';
import { SportTransform } from '@/constants/sports/SportGameTables';
import { playsBefore } from '@/features/game/feed/slowmode';
import type { PlayModel } from '@/models/sports/PlayModel';
import { AnimationTools } from '@/ui/AnimationTools';

export interface ReplayOptions {
  sport: SportTypes;
  /** The number of steps: one play more is shown. */
  numPlays: number;
  playDelayMs?: number;
  ignoredPlayIds?: readonly Id[];
}

const StepMs = 3600;
const BaseballStepMs = 5000;
const ShortStepMs = 1000;
const NotableValue = 7;

const isNotable = ({ visibleInGameFeed, value }: PlayModel) =>
  visibleInGameFeed || Math.abs(value ?? 0) >= NotableValue;

/** Steps through the last notable plays of a game, from the oldest to the newest. */
export class Replay {
  /** The play that the game has come to; null before the start and after the end. */
  @observableRef accessor play: PlayModel | null = null;
  /** From now on the game is shown as it is. */
  @observable accessor isOver = false;
  /** A replay of a whole game opens with no play and no score. */
  @observable accessor isBeforeFirstPlay = false;

  // Newest first. A play that is corrected meanwhile would move to the front, and take all later ones along.
  @observableRef private accessor playsAtStart: readonly PlayModel[] = [];
  @observableRef private accessor steps: readonly PlayModel[] = [];
  private isOfWholeGame = false;
  private isPaused = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly source: { readonly plays: readonly PlayModel[] },
    private readonly options: ReplayOptions,
  ) {}

  @computed get playIds() {
    return this.steps.map(({ id }) => id);
  }

  /** What has happened so far, newest first. */
  @computed get plays() {
    if (!this.play) return this.allPlays;
    return this.isBeforeFirstPlay ? [] : this.playsAtStart.slice(this.playsAtStart.indexOf(this.play));
  }

  @computed private get allPlays() {
    return this.source.plays.filter(({ id }) => !this.options.ignoredPlayIds?.includes(id));
  }

  /** In slow mode it ends with what may be shown by now. */
  @action Start(slowmodeTimestamp?: Timestamp | null) {
    this.playsAtStart = playsBefore(this.allPlays, slowmodeTimestamp);
    this.steps = this.playsAtStart.filter(isNotable).slice(0, this.options.numPlays + 1);
    const first = this.steps.at(-1);
    this.isOfWholeGame = first === this.source.plays.at(-1);
    this.isBeforeFirstPlay = this.isOfWholeGame;
    this.comeTo(first);
  }

  Resume() {
    this.isPaused = false;
    this.awaitStep();
  }

  Pause() {
    this.isPaused = true;
    clearTimeout(this.timer);
  }

  private awaitStep() {
    clearTimeout(this.timer);
    if (this.play && !this.isPaused) this.timer = setTimeout(this.step, this.delayAfter(this.play));
  }

  @actionBound private step() {
    if (this.isBeforeFirstPlay) {
      AnimationTools.LayoutSlow();
      this.isBeforeFirstPlay = false;
      this.awaitStep();
    } else if (this.play) {
      this.comeTo(this.steps[this.steps.indexOf(this.play) - 1]);
    }
  }

  private comeTo(play?: PlayModel) {
    // The newest play comes with the game as it really stands.
    this.isOver = play === this.steps[0];
    this.play = (!this.isOver && play) || null;
    this.awaitStep();
  }

  private delayAfter(play: PlayModel) {
    const isLeadIn = play === this.steps.at(-1) || play.type === BasketballPlayTypes.Period;
    if (this.isOfWholeGame ? this.isBeforeFirstPlay : isLeadIn) return ShortStepMs;
    const { sport, playDelayMs } = this.options;
    return playDelayMs || (SportTransform[sport] === SportTypes.Baseball ? BaseballStepMs : StepMs);
  }
}
