/*
 * Holds the text of a chat's next message and sends it. A submit empties the text at once, so
 * typing can go on during the request. A success is handed to the target, and a failure puts the
 * text back.
 */
import { action, actionBound } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { MessageRecord } from '@/api/records/messages';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { visibleText } from '@/core/tools/visibleText';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import { Draft } from '@/shared/comments/composer/Draft';

export interface SentMessage {
  message: MessageRecord;
  /** For the inbox. */
  display: string;
}

export interface DraftTarget {
  channelId: Id;
  replyToMessage: MessageModel | null;
  onSetReplyToMessage: SetReplyToMessage;
  onTyping: { (): void; cancel(): void };
  onMessageAdded(sent: SentMessage): void;
}

const DisplayLength = 128;

/** What is being written. The next message may be written and sent while the last is on its way. */
export class MessageDraft extends Draft<DraftTarget> {
  /** What failed sends have put back at the start of the text. */
  private restored = '';
  private sendsUnderWay = 0;

  protected override get place() {
    return `chat ${this.getTarget().channelId}`;
  }

  /**
   * True during a send even if the text is empty, because a failure may still put text back. The
   * sends are counted, not flagged, as they can overlap.
   */
  protected override get isUnfinished() {
    return this.sendsUnderWay > 0 || super.isUnfinished;
  }

  @actionBound type(text: string) {
    this.text = text;
    this.getTarget().onTyping();
  }

  /**
   * The login check comes before take, so a user who does not sign in keeps the text. Nothing is
   * sent if take returns an empty text.
   */
  readonly submit = async () => {
    if (!AuthStore.LoggedIn) await AuthStore.VerifyLoggedIn();
    const text = AuthStore.LoggedIn && this.take();
    if (!text) return;
    const { channelId, replyToMessage, onTyping } = this.getTarget();
    onTyping.cancel();
    let message: MessageRecord;
    this.sendsUnderWay++;
    try {
      message = await Api.Message.SendMessage({
        channelId,
        text,
        parentMessageId: replyToMessage?.id ?? null,
      });
    } catch (error) {
      ToastStore.Error({ error });
      this.putBack(text);
      return;
    } finally {
      this.sendsUnderWay--;
    }
    HapticFeedbackTools.MediumImpact();
    // Read again, since the reply may have changed during the send. It is cleared only if it is
    // still the one this message answered.
    const target = this.getTarget();
    if (target.replyToMessage === replyToMessage) target.onSetReplyToMessage({ message: null });
    target.onMessageAdded({ message, display: text.slice(0, DisplayLength) });
  };

  @action private take() {
    const text = visibleText(this.text);
    this.text = '';
    this.restored = '';
    return text;
  }

  /** Before anything typed since, but after the messages that failed before it. */
  @action private putBack(failed: string) {
    // With "first" put back and "third" typed since, a failed "second" gives first, second and
    // third on lines of their own. If the user has edited the part put back, it no longer matches
    // and the whole text counts as typed since.
    const earlier = this.text.startsWith(this.restored) ? this.restored : '';
    const typedSince = this.text.slice(earlier.length).trimStart();
    this.restored = earlier ? `${earlier}\n${failed}` : failed;
    this.text = typedSince ? `${this.restored}\n${typedSince}` : this.restored;
  }
}
