/*
 * Reads a bracket and the user's selections in it, and sends in new selections, with one request
 * each. The `path` tag encodes the id, and `pick` names the fields handed on, so a new field of
 * the answer has to be added both to the type and to the `pick`.
 */
import { DalBase } from './DalBase';
import { path } from './path';
import { pick } from './pick';
import type { Id, RefusableAnswer } from './records/common';
import type {
  BracketEntity,
  BracketEntryInfo,
  BracketRecord,
  BracketRoundRecord,
  BracketSelections,
} from './records/contests';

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
      userSelectionsMap: BracketSelections;
      confirmationText?: string;
    }>(path`/brackets/${id}/matchups`);
    return pick(body, 'structuredBracket', 'userSelectionsMap', 'confirmationText');
  };

  /**
   * Success and message are part of the answer, so a promise that resolves does not yet mean that
   * the selections were accepted.
   */
  SubmitUserBracketSelections = async (args: { id: Id; selectionsMap: BracketSelections }) => {
    const { id, selectionsMap } = args;
    const body = await this.Post<RefusableAnswer & { winnerEntity?: BracketEntity }>(
      path`/brackets/${id}/selections`,
      { data: { selectionsMap } },
    );
    return pick(body, 'success', 'message', 'winnerEntity');
  };
}
