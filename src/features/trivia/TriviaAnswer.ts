import { action, observable, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { ToastStore } from '@/core/stores/ToastStore';

/** The user's answer in one round. The next round has its own, which no late reply can reach. */
export class TriviaAnswer {
  readonly round: number;
  /** The key of the option that shows as chosen. */
  @observable accessor selectedOption: string | null = null;
  @observable accessor isSending = false;
  private acceptedSelectedOption: string | null = null;

  constructor(round: number) {
    this.round = round;
  }

  @action async Choose(triviaId: Id, key: string) {
    if (this.isSending || key === this.selectedOption) return;
    this.selectedOption = key;
    this.isSending = true;
    try {
      const { option } = await Api.Trivia.AnswerQuestion({ triviaId, round: this.round, option: key });
      this.acceptedSelectedOption = option;
    } catch (error) {
      ToastStore.Error({ error, message: (error as Error).message });
    }
    runInAction(() => {
      this.selectedOption = this.acceptedSelectedOption;
      this.isSending = false;
    });
  }

  /** What the server holds, as a new connection tells. A press that is under way is newer. */
  @action Restore(key: string) {
    this.acceptedSelectedOption = key;
    if (!this.isSending) this.selectedOption = key;
  }
}
