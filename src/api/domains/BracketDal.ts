/*
 * Reads a bracket contest, reads its matchups with the member's picks, and submits those picks. No
 * method takes a user id: the contest's id is all that the caller supplies to find them.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, RefusableAnswer } from '@/api/records/common';
import type {
  BracketEntity,
  BracketEntryInfo,
  BracketRecord,
  BracketRoundRecord,
  BracketSelections,
} from '@/api/records/contests';
import { pick } from '@/api/tools/pick';

export class BracketDal extends DalBase {
  GetBracketById = async ({ id }: { id: Id }) => {
    const body = await this.Get<{
      bracket: BracketRecord;
      incompleteButtonText?: string;
      buttonSubtext?: string;
      bracketEntryInfo?: BracketEntryInfo | null;
    }>(path`/brackets/${id}`);
    return pick(body, 'bracket', 'incompleteButtonText', 'buttonSubtext', 'bracketEntryInfo');
  };

  GetUserBracketInfo = async ({ id }: { id: Id }) => {
    const body = await this.Get<{
      structuredBracket: BracketRoundRecord[];
      /**
       * Has the same type as the `selectionsMap` that `SubmitUserBracketSelections` sends, so
       * picks read here can be changed and sent back without conversion.
       */
      userSelectionsMap: BracketSelections;
      confirmationText?: string;
    }>(path`/brackets/${id}/matchups`);
    return pick(body, 'structuredBracket', 'userSelectionsMap', 'confirmationText');
  };

  SubmitUserBracketSelections = async (args: { id: Id; selectionsMap: BracketSelections }) => {
    const { id, selectionsMap } = args;
    const body = await this.Post<RefusableAnswer & { winnerEntity?: BracketEntity }>(
      path`/brackets/${id}/selections`,
      { data: { selectionsMap } },
    );
    // That the call resolves does not prove that the picks were taken: read `success`, and
    // `message` for the reason.
    return pick(body, 'success', 'message', 'winnerEntity');
  };
}
