import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PollRecord, PollResponseRecord } from '@/api/records/polls';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { PollModel } from '@/models/fans/PollModel';

type CardChange = { pollOptionId: Id; card: { id: Id; sport?: PollRecord['sport'] }; isRemoval: boolean };

const all = new Map<string, PollRequests>();

const cardIdsOf = ({ appliedPassInfos }: Pick<PollRecord, 'appliedPassInfos'>) =>
  (appliedPassInfos ?? []).map(({ userPassId }) => userPassId);

function setPick(poll: PollModel, response: PollResponseRecord | null) {
  poll.onResponse({ previousResponse: poll.response, response, increment: response ? 1 : -1 });
}

/**
 * All that one account asks of one poll. Picks and card changes go out one after another, each built when its turn
 * comes; of the picks that wait, only the last is sent.
 */
export class PollRequests {
  static Of(pollId: Id): PollRequests {
    const key = `${AuthStore.UserId} ${pollId}`;
    const requests = all.get(key) ?? new PollRequests(pollId);
    all.set(key, requests);
    return requests;
  }

  private readonly userId = AuthStore.UserId;
  private readonly pollId: Id;
  private last: Promise<unknown> = Promise.resolve();
  private latestPick: object | null = null;
  /** The poll as the server has it, while the shared model shows a pick that is still under way. */
  private accepted: PollModel | null = null;

  /** A record of the poll that did not come through `Load` may be out of date. */
  HasChanges = false;

  private constructor(pollId: Id) {
    this.pollId = pollId;
  }

  /** Nothing may go out in the next account's name, and what that one sees of the poll is its own. */
  private get hasLeft() {
    return AuthStore.UserId !== this.userId;
  }

  /** Resolves when nothing is under way any more. */
  async Settled() {
    for (let awaited: unknown; awaited !== this.last; ) {
      awaited = this.last;
      await awaited;
    }
  }

  /** The poll as it stands after all changes: an answer that one of them has overtaken is asked for again. */
  async Load(): Promise<PollRecord | null> {
    await this.Settled();
    const { last } = this;
    const { poll } = await Api.Poll.GetPoll({ pollId: this.pollId });
    if (last !== this.last) return this.Load();
    return poll.id ? poll : null;
  }

  /** Shows the pick at once, and takes it back if the server does not have it in the end. */
  Pick(poll: PollModel, pick: PollResponseRecord, isClear = false): Promise<unknown> {
    const { pollId } = this;
    const response = isClear ? null : pick;
    this.accepted ??= new PollModel({ id: pollId, options: poll.options, response: poll.response });
    const { accepted } = this;
    const wish = {};
    this.latestPick = wish;
    setPick(poll, response);

    return this.inTurn(async () => {
      if (this.latestPick !== wish) return;
      const cardIds = cardIdsOf(poll);
      const answer = await this.submit(poll, {
        ...pick,
        userPassIds: isClear ? [] : cardIds,
        removeUserPassIds: isClear ? cardIds : [],
        userPassSport: poll.sport,
        isClear,
      });
      if (answer) setPick(accepted, response);
      if (answer?.userPassIdsApplied) poll.onPassesApply({ userPassIds: answer.userPassIdsApplied, isClear });
      if (this.latestPick !== wish) return;
      if (!answer && !this.hasLeft) poll.update({ options: accepted.options, response: accepted.response });
      this.accepted = null;
    });
  }

  /** Puts a card on an option, which becomes the pick, or takes it off. Null if the server has not done so. */
  ChangeCard(poll: PollModel, { pollOptionId, card, isRemoval }: CardChange) {
    return this.inTurn(async () => {
      const { wager = null, label = null, avatarSource = null } = (this.accepted ?? poll).response ?? {};
      const userPassIds = [...new Set([card.id, ...cardIdsOf(poll)])].filter(Boolean);
      const answer = await this.submit(poll, {
        ...(isRemoval ? { removeUserPassIds: [card.id] } : { userPassIds }),
        ...{ pollOptionId, wager, label, avatarSource },
        userPassSport: card.sport,
        isClear: false,
      });
      if (!answer) return null;
      runInAction(() => {
        poll.onPassesApply({ userPassIds: answer.userPassIdsApplied });
        // A pick that was made meanwhile has the last word.
        const changed = this.accepted ?? poll;
        setPick(changed, { ...changed.response, pollOptionId });
      });
      return answer;
    });
  }

  private async submit(
    poll: PollModel,
    body: Omit<Parameters<typeof Api.Poll.SubmitPollResponse>[0], 'pollId'>,
  ) {
    if (this.hasLeft) {
      ToastStore.Info({ message: 'Your last pick was not saved before the switch' });
      return null;
    }
    const answer = await send(Api.Poll.SubmitPollResponse({ ...body, pollId: this.pollId }));
    // It may have arrived all the same; or the poll has closed, as with the end of a game.
    if (!answer) this.Renew(poll);
    return answer;
  }

  /** Shows the poll as the server has it. If this fails, nothing changes. */
  Renew(poll: PollModel) {
    this.inTurn(async () => {
      if (this.hasLeft) return;
      const { poll: record } = await Api.Poll.GetPoll({ pollId: this.pollId });
      if (!record.id) return;
      (this.accepted ?? poll).update(record);
      poll.onPassesApply({ userPassIds: cardIdsOf(record) });
    });
  }

  private inTurn<Result>(request: () => Promise<Result>): Promise<Result> {
    this.HasChanges = true;
    const result = this.last.then(request);
    this.last = result.catch(() => {});
    return result;
  }
}
