import { action, observable } from 'mobx';
import { DefaultErrorMessage, getUserMessage, ToastStore } from '@/core/stores/ToastStore';

/** A modal takes a moment to leave, and nobody reads what it shows meanwhile. */
const ReadAfterMs = 1000;

/** The red text above a modal's button. A failure that the modal cannot show any more comes as a toast. */
export class FormFailure {
  @observable accessor Message: string | null = null;
  IsOnScreen = false;
  private shownAt = 0;

  Enter() {
    this.IsOnScreen = true;
  }

  Leave() {
    this.IsOnScreen = false;
    if (this.Message && Date.now() - this.shownAt < ReadAfterMs) ToastStore.Error({ message: this.Message });
  }

  @action Show({ error, message }: { error?: unknown; message?: string | null }) {
    this.Message = getUserMessage(error) || message || DefaultErrorMessage;
    this.shownAt = Date.now();
    if (!this.IsOnScreen) ToastStore.Error({ message: this.Message });
  }

  @action Clear() {
    this.Message = null;
  }
}
