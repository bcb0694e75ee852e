import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PollRecord, PollResponseRecord } from '@/api/records/polls';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { Line } from '@/core/tools/Line';
import { PollModel } from '@/models/fans/PollModel';

type CardChange = { pollOptionId: Id; card: { id: Id; sport?: PollRecord['sport'] }; isRemoval: boolean };

type OwnPart = Pick<PollModel, 'response' | 'appliedPassInfos'>;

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
  private readonly line = new Line();
  private latestPick: object | null = null;
  /** The poll as the server has it, while the shared model shows a pick that is still under way. */
  private accepted: PollModel | null = null;

  /** A record of the poll that did not come through `Load` may be out of date. */
  HasChanges = false;

  private constructor(pollId: Id) {
    this.pollId = pollId;
  }

  /** What the next account sees of the poll is its own. */
  private get hasLeft() {
    return AuthStore.UserId !== this.userId;
  }

  /** Resolves when nothing is under way any more. */
  Settled() {
    return this.line.Settled();
  }

  /** The poll as it stands after all changes: an answer that one of them has overtaken is asked for again. */
  async Load(): Promise<PollRecord | null> {
    const before = await this.Settled();
    const { poll } = await Api.Poll.GetPoll({ pollId: this.pollId });
    if (before !== (await this.Settled())) return this.Load();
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

    return this.inTurn(poll, async (own) => {
      if (this.latestPick !== wish) return;
      const cardIds = cardIdsOf(own);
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
    return this.inTurn(poll, async (own) => {
      const { wager = null, label = null, avatarSource = null } = (this.accepted ?? own).response ?? {};
      const userPassIds = [...new Set([card.id, ...cardIdsOf(own)])].filter(Boolean);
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
    const request = Api.Poll.SubmitPollResponse({ ...body, pollId: this.pollId });
    if (this.hasLeft) {
      const { success } = await request.catch(() => ({ success: false }));
      if (!success) ToastStore.Info({ message: 'Your last pick was not saved before the switch' });
      return null;
    }
    const answer = await send(request);
    // It may have arrived all the same; or the poll has closed, as with the end of a game.
    if (!answer) this.Renew(poll);
    return answer;
  }

  /** Shows the poll as the server has it. If this fails, nothing changes. */
  Renew(poll: PollModel) {
    this.inTurn(poll, async () => {
      if (this.hasLeft) return;
      const { poll: record } = await Api.Poll.GetPoll({ pollId: this.pollId });
      if (!record.id) return;
      (this.accepted ?? poll).update(record);
      poll.onPassesApply({ userPassIds: cardIdsOf(record) });
    });
  }

  /** `own` is the poll as this account has it by then or, if it has left, had it before. */
  private inTurn<Result>(poll: PollModel, request: (own: OwnPart) => Promise<Result>): Promise<Result> {
    this.HasChanges = true;
    const { response, appliedPassInfos } = poll;
    return this.line.Add(Api.Bind(() => request(this.hasLeft ? { response, appliedPassInfos } : poll)));
  }
}
