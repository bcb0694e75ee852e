/*
 * Keeps one timer per writing user beside the observable record that the getters read, so a mark
 * falls away by itself unless it is renewed. mark and clear change both together, and clearAll
 * goes through clear.
 */
import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';
import { TypingThrottleTimeMs } from '@/constants/SharedConstants';
import { StringTools } from '@/core/tools/StringTools';

/** Whoever types on is heard of again before this is over. */
const MarkMs = TypingThrottleTimeMs + 1000;

/** Which members of a conversation are writing. */
export class TypingMarks {
  @observable private accessor typingUsers: Record<Id, true> = {};
  private readonly typingUserTimeouts = new Map<string, ReturnType<typeof setTimeout>>();

  get typingUserId(): string | undefined {
    // Object.keys puts integer-like ids first in ascending order, so this need not be whoever
    // began first.
    return Object.keys(this.typingUsers)[0];
  }

  displayIn({ isGroup }: { isGroup: boolean }) {
    const count = Object.keys(this.typingUsers).length;
    if (count === 0) return null;
    if (!isGroup) return 'Typing';
    return `${count} ${StringTools.Pluralize({ count, label: 'person', pluralLabel: 'people' })} typing`;
  }

  @action mark(userId: string) {
    // The earlier timer has to go first, or it would end the mark that this call renews.
    clearTimeout(this.typingUserTimeouts.get(userId));
    this.typingUsers[userId] = true;
    this.typingUserTimeouts.set(
      userId,
      setTimeout(() => this.clear(userId), MarkMs),
    );
  }

  @action clear(userId: string) {
    clearTimeout(this.typingUserTimeouts.get(userId));
    this.typingUserTimeouts.delete(userId);
    delete this.typingUsers[userId];
  }

  clearAll() {
    // A Map may lose the current key while its keys are iterated, so clear can delete here.
    for (const userId of this.typingUserTimeouts.keys()) this.clear(userId);
  }
}
