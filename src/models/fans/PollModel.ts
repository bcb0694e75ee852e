import { action } from 'mobx';
import type { Id } from '@/api/records/common';
import type { PollRecord, PollResponseRecord } from '@/api/records/polls';
import { TimeStore } from '@/core/stores/TimeStore';
import { isSameId } from '@/core/tools/isSameId';
import { derived } from '@/models/base/derived';
import { keepBack, plainRecord, RecordModel } from '@/models/base/RecordModel';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';

const Defaults = Object.freeze({
  appliedPassInfos: Object.freeze([]),
  canViewResults: false,
  isPush: false,
  response: null,
});

export interface PollModel
  extends Omit<PollRecord, keyof typeof Defaults>,
    Required<Pick<PollRecord, keyof typeof Defaults>> {}

/** A question with options to pick from. A pick shows before the server has answered. */
export class PollModel extends RecordModel<PollRecord> {
  constructor(record: PollRecord) {
    super(record, Defaults);
    this.replaceEmpty();
  }

  /** How many have picked; 0 while the server keeps a count to itself. */
  @derived get total(): number {
    return this.options.reduce((sum, { count }) => sum + count, 0) || 0;
  }

  @derived get isLocked(): boolean {
    return Boolean(this.locksAt) && TimeStore.NowSeconds.valueOf() > Date.parse(this.locksAt as string);
  }

  /** It has closed, as with the end of a game, and slow mode has not come to that. */
  @derived get hasHiddenLock(): boolean {
    const [sport, locksAt] = [this.sent('sport'), this.sent('locksAt')];
    if (!sport || !locksAt || TimeStore.NowSeconds.isBefore(locksAt)) return false;
    return GameStore.GetMayTellAhead(sport, locksAt);
  }

  /** Only in the last minute, so that no view is drawn again every second before. */
  @derived get lastSeconds(): number | null {
    const left = Math.ceil((Date.parse(this.locksAt ?? '') - TimeStore.NowSeconds.valueOf()) / 1000);
    return left > 0 && left < 60 ? left : null;
  }

  /** In a push every option is. */
  isWinning(optionId: Id): boolean {
    return this.isPush || Boolean(this.winningPollOptionIds?.some((id) => isSameId(id, optionId)));
  }

  /** But for the cards, of which only `onPassesApply` tells. */
  @action update(source?: Partial<PollRecord> | null) {
    if (!source) return;
    const { appliedPassInfos, ...record } = plainRecord(source);
    this.assign({ ...record, options: record.options ?? this.options, response: record.response ?? null });
  }

  /** The signed-in user picks, picks again, or takes the pick back. */
  @action onResponse({
    response,
    previousResponse,
    increment,
  }: {
    response: PollResponseRecord | null;
    previousResponse: PollResponseRecord | null;
    increment: number;
  }) {
    if (response) this.changeCount(response.pollOptionId, increment);
    if (previousResponse) this.changeCount(previousResponse.pollOptionId, -1);
    this.response = response;
  }

  /** Cards were put on the pick, or taken off again: the named ones, or all. */
  @action onPassesApply({
    userPassIds,
    isClear = false,
  }: {
    userPassIds?: readonly Id[] | null;
    isClear?: boolean;
  }) {
    const ids = userPassIds ?? [];
    if (!isClear) this.appliedPassInfos = ids.map((userPassId) => ({ pollId: this.id, userPassId }));
    else if (!ids.length) this.appliedPassInfos = [];
    else this.appliedPassInfos = this.appliedPassInfos.filter(({ userPassId }) => !ids.includes(userPassId));
  }

  private changeCount(optionId: Id, change: number) {
    this.options = this.options.map((option) =>
      isSameId(option.id, optionId)
        ? { ...option, count: Math.max((option.count || 0) + change, 0) }
        : option,
    );
  }
}

/** A poll does not name the game that decides it. The wait is short: until the user has seen the end. */
const mayTellAnEnd = ({ sport }: PollModel) => Boolean(sport && GameStore.HasHiddenEnd(sport));

keepBack(PollModel, mayTellAnEnd, { winningPollOptionIds: undefined, isPush: false });

keepBack(PollModel, (poll) => SlowmodeStore.HasDelays && poll.hasHiddenLock, {
  locksAt: null,
  canViewResults: false,
});
