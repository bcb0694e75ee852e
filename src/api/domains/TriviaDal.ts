/*
 * Posts the option chosen in a round of a trivia and reads a trivia's summary, returning the
 * server's body whole in both cases.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id } from '@/api/records/common';
import type { TriviaSummary } from '@/api/records/trivia';

export class TriviaDal extends DalBase {
  /** Answers with the option that counts, which may be an earlier one. */
  AnswerQuestion = async (args: { triviaId: Id; round: number; option: string }) => {
    // Callers should go by the returned option, not the one they sent: if A already counts and B
    // is sent, the answer can be A.
    const { triviaId, round, option } = args;
    return this.Post<{ option: string }>(path`/trivia/answer`, { data: { triviaId, round, option } });
  };

  GetSummary = async ({ triviaId }: { triviaId: Id }) =>
    this.Get<{ trivia: TriviaSummary }>(path`/trivia/summary`, { params: { triviaId } });
}
