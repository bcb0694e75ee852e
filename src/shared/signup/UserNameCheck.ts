import { debounce } from 'es-toolkit';
import { action, computed, observable, runInAction } from 'mobx';
import { Api } from '@/api/Api';
import { DefaultErrorMessage, getUserMessage } from '@/core/stores/ToastStore';

const TypingPauseMs = 500;

/** Asks the server whether a user name is free, once the typing pauses. */
export class UserNameCheck {
  @observable accessor isLoading = false;
  @observable accessor available = false;
  /** There was no answer: the same name may be asked for again. */
  @observable accessor hasFailed = false;
  @observable private accessor validationErrorMessage = '';
  @observable private accessor userName = '';
  private readonly isChangingUserName: boolean;
  private readonly askSoon = debounce((userName: string) => void this.ask(userName), TypingPauseMs);

  constructor({ isChangingUserName = false }) {
    this.isChangingUserName = isChangingUserName;
  }

  @computed get errorMessage(): string | null {
    if (this.hasFailed) return DefaultErrorMessage;
    if (this.validationErrorMessage) return this.validationErrorMessage;
    return this.available || this.isLoading || !this.userName ? null : 'Username is not available';
  }

  /** Nothing that was known of the former name holds for this one. */
  @action start(userName: string) {
    this.userName = userName;
    this.available = false;
    this.hasFailed = false;
    this.validationErrorMessage = '';
    this.isLoading = Boolean(userName);
    if (userName) this.askSoon(userName);
    else this.stop();
  }

  stop() {
    this.askSoon.cancel();
  }

  private async ask(userName: string) {
    let available = false;
    let refusal: string | undefined;
    let hasFailed = false;
    try {
      ({ available } = await Api.User.GetUserNameAvailability({
        userName,
        isChangingUserName: this.isChangingUserName,
      }));
    } catch (error) {
      refusal = getUserMessage(error);
      hasFailed = !refusal;
    }
    if (userName !== this.userName) return;
    runInAction(() => {
      this.available = available;
      this.hasFailed = hasFailed;
      this.validationErrorMessage = refusal ?? '';
      this.isLoading = false;
    });
  }
}
