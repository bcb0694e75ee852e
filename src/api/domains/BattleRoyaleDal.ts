/*
 * Reads what a member needs to enter a battle royale, and enters it.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, RefusableAnswer } from '@/api/records/common';
import type { BattleRoyaleEntryInfo } from '@/api/records/contests';
import { pick } from '@/api/tools/pick';
import type { BattleRoyaleUserEntryTypes } from '@/constants/SharedConstants';

export class BattleRoyaleDal extends DalBase {
  GetEntryInfo = async ({ battleRoyaleId }: { battleRoyaleId: Id }) => {
    const body = await this.Get<{ info: BattleRoyaleEntryInfo }>(
      path`/battleroyale/${battleRoyaleId}/entryinfo`,
    );
    return pick(body, 'info');
  };

  /** Alone, or in a quad: the one that `code` names, or a new one, whose code comes back. */
  JoinBattleRoyale = async (args: {
    battleRoyaleId: Id;
    type: 'create' | 'join';
    userEntryType: BattleRoyaleUserEntryTypes;
    code?: string;
  }) => {
    // As a payment, a join that gets no answer, or a status of 500 and above, fails with an
    // `UnconfirmedError`; a 403 stays a `RequestError`, for then nothing was done.
    const body = await this.Post<RefusableAnswer & { code?: string }>(
      path`/battleroyale/${args.battleRoyaleId}/join`,
      { isPayment: true, data: pick(args, 'type', 'userEntryType', 'code') },
    );
    // The answer's `code` is renamed so that it is not taken for the `code` passed in; it is
    // undefined when the server sends none.
    return { ...pick(body, 'success', 'message'), createdCode: body.code };
  };
}
