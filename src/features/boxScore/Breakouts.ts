import { action, observableRef, runInAction } from 'mobx';
import type { PeriodStats, PlayerBoxScorePage } from '@/api/records/boxScores';
import type { Id } from '@/api/records/common';
import type { StatValueRecord } from '@/api/records/content';
import { ToastStore } from '@/core/stores/ToastStore';
import { isSameId } from '@/core/tools/isSameId';

export const WholeGame = 'all';

interface BreakoutInfo {
  /** The choices of the main toggle and of the score card's. */
  breakout: Id;
  scoreCardBreakout?: Id;
  /** Null until they are known. */
  breakouts: readonly PeriodStats[] | null;
  isFetchingBreakouts: boolean;
  fetchedWithBoxscore: boolean;
  /** Of the main choice; null for the whole game, whose values are live. */
  statValues: readonly StatValueRecord[] | null;
}

const Unknown: BreakoutInfo = {
  breakout: WholeGame,
  breakouts: null,
  isFetchingBreakouts: false,
  fetchedWithBoxscore: false,
  statValues: null,
};

const find = (breakouts: BreakoutInfo['breakouts'], wanted?: Id) =>
  breakouts?.find(({ period }) => isSameId(period, wanted));

/** Which period of a box score is shown. The periods come with the box score, or are asked for at the first choice. */
export class Breakouts {
  @observableRef accessor breakoutInfo = Unknown;

  private readonly fetch: () => Promise<{ breakouts?: readonly PeriodStats[] }>;
  private isOutdated = false;

  constructor(fetch: Breakouts['fetch']) {
    this.fetch = fetch;
  }

  /** Comments are listed and written for it. */
  get period() {
    return this.breakoutInfo.scoreCardBreakout ?? this.breakoutInfo.breakout;
  }

  get scoreCard() {
    return find(this.breakoutInfo.breakouts, this.breakoutInfo.scoreCardBreakout)?.scoreCard;
  }

  /** Takes those that came with the box score. Once they are known, only a refresh replaces them. */
  @action Take(page: Pick<PlayerBoxScorePage, 'breakouts' | 'defaultBreakout' | 'scoreCardDefaultBreakout'>) {
    if (this.isOutdated) this.breakoutInfo = Unknown;
    this.isOutdated = false;
    if (!page.breakouts?.length || this.breakoutInfo.breakouts) return;
    this.breakoutInfo = {
      ...Unknown,
      breakouts: page.breakouts,
      fetchedWithBoxscore: true,
      breakout: page.defaultBreakout?.period ?? WholeGame,
      scoreCardBreakout: page.scoreCardDefaultBreakout?.period ?? WholeGame,
      statValues: page.defaultBreakout?.statValues ?? null,
    };
  }

  @action async Choose(choice: { breakout: Id } | { scoreCardBreakout: Id }) {
    const before = this.breakoutInfo;
    if (before.isFetchingBreakouts) return;
    if (before.breakouts) return this.show(choice, before.breakouts);

    const waiting = { ...before, ...choice, isFetchingBreakouts: true };
    this.breakoutInfo = waiting;
    try {
      const { breakouts = [] } = await this.fetch();
      if (this.breakoutInfo === waiting) this.show(choice, breakouts);
    } catch (error) {
      if (this.breakoutInfo !== waiting) return;
      ToastStore.Error({ error });
      // Or the former values would stand under the new period's name.
      runInAction(() => {
        this.breakoutInfo = before;
      });
    }
  }

  /** After a gap, under the choice that stands: known periods are those of a new answer or, without any there, asked for. */
  async CatchUp({ breakouts: sent }: Pick<PlayerBoxScorePage, 'breakouts'>) {
    if (!this.breakoutInfo.breakouts) return;
    const breakouts = sent?.length ? sent : (await this.fetch().catch(() => null))?.breakouts;
    const { breakout, scoreCardBreakout, breakouts: known } = this.breakoutInfo;
    if (breakouts && known) this.show({ breakout, scoreCardBreakout }, breakouts);
  }

  /** For a refresh. What came with the box score stays in view until that has come again. */
  @action Reset() {
    if (this.breakoutInfo.fetchedWithBoxscore) this.isOutdated = true;
    else this.breakoutInfo = Unknown;
  }

  @action private show(choice: Partial<BreakoutInfo>, breakouts: readonly PeriodStats[]) {
    const info = { ...this.breakoutInfo, ...choice, breakouts, isFetchingBreakouts: false };
    if (choice.breakout === WholeGame) info.statValues = null;
    else if ('breakout' in choice) info.statValues = find(breakouts, choice.breakout)?.statValues ?? [];
    this.breakoutInfo = info;
  }
}
