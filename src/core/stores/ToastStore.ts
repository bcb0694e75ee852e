import { action, observableRef } from 'mobx';
import { isGone, UnconfirmedError } from '@/api/RequestError';
import type { IconName } from '@/constants/IconName';
import { AppConfig } from '@/core/AppConfig';

export interface Toast {
  id: number;
  message: string;
  /** How long it stays, in milliseconds. */
  delay: number;
  icon?: IconName | null;
  emojiId?: string | null;
  /** The media path of a picture. */
  source?: string | null;
  /** A tip stays until the user taps it or leaves the screen. */
  isTip?: boolean;
  /** Near the bottom: what it is about lies at the top. */
  isLow?: boolean;
  /** A tap switches to this account, */
  userId?: string;
  /** opens this link, */
  path?: string | null;
  /** and may clear the activity badge. */
  canClearActivity?: boolean;
}

/** Servers often answer without a message: then nothing is shown. */
interface Notice {
  message?: string | null;
  delay?: number;
}

const DefaultDelay = AppConfig.IsWeb ? 5000 : 3000;
const ErrorDelay = 4000;
/** It asks the user to look into something. */
const UnconfirmedDelay = 8000;
export const DefaultErrorMessage = 'There was an issue. Please check your connection or try again later.';
export const GoneMessage = 'Content not found';
export const UnconfirmedMessage =
  'This may have gone through. Please check your balance and your cards before you try again.';

/** Refusals whose text the server writes for the user. */
const StatusesWithMessage = [400, 401, 403, 429];

/** What an error says to the user. Most errors' texts are for developers. */
export function getUserMessage(error: unknown): string | undefined {
  if (error instanceof UnconfirmedError) return UnconfirmedMessage;
  const { statusCode, message } = (error ?? {}) as { statusCode?: number; message?: string };
  return StatusesWithMessage.includes(statusCode as number) ? message : undefined;
}

/** The short message at the top of the screen. There is one at most: a new one replaces it. */
class ToastStoreClass {
  @observableRef accessor toasts: readonly Toast[] = [];
  private lastId = 0;

  @action Add(toast: (Partial<Omit<Toast, 'id' | 'message'>> & Notice) | null | undefined) {
    if (!toast?.message) return;
    this.lastId += 1;
    this.toasts = [{ ...toast, message: toast.message, delay: toast.delay || DefaultDelay, id: this.lastId }];
  }

  /** Leaves a newer toast alone. */
  @action Remove(id: number) {
    this.toasts = this.toasts.filter((toast) => toast.id !== id);
  }

  /** Its screen has gone out of view, and it would lie over the next one's title. */
  @action RemoveTip() {
    this.toasts = this.toasts.filter(({ isTip }) => !isTip);
  }

  Info({ message, delay }: Notice) {
    this.Add({ message, delay });
  }

  Success({ message, delay, icon = 'checkmark' }: Notice & { icon?: IconName }) {
    this.Add({ message, delay, icon });
  }

  /** Tells the user that an action failed: in the server's words where it has some for users, else in ours. */
  Error({ error, message }: { error?: unknown; message?: string | null } = {}) {
    const ownMessage = message || (isGone(error) ? GoneMessage : DefaultErrorMessage);
    if (AppConfig.IsDev && error) console.log(error);
    if (error instanceof UnconfirmedError)
      this.Info({ message: UnconfirmedMessage, delay: UnconfirmedDelay });
    else this.Add({ message: getUserMessage(error) || ownMessage, icon: 'close', delay: ErrorDelay });
  }

  Tip({ message, isLow }: { message?: string | null; isLow?: boolean }) {
    this.Add({ message, isLow, isTip: true });
  }
}

export const ToastStore = new ToastStoreClass();
