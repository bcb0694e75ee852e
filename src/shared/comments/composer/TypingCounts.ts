import { randomInt, sum } from 'es-toolkit';
import { action, computed, observableRef } from 'mobx';
import type { Id } from '@/api/records/common';
import { KivoGroupId } from '@/constants/SharedConstants';

export interface TypingCount {
  amount: number;
  groupId?: Id | null;
}

const FadeMs = 5000;
const ReplayMs = 2000;

/** How many other people are typing. A group's count fades unless it is reported again. */
export class TypingCounts {
  @observableRef private accessor typingMap: Readonly<Record<string, number>> = {};
  private readonly typingTimeoutMap = new Map<string, ReturnType<typeof setTimeout>>();
  private replayTimer: ReturnType<typeof setInterval> | undefined;

  @computed get numUsersTyping() {
    return sum(Object.values(this.typingMap));
  }

  report({ amount, groupId }: TypingCount) {
    const key = String(groupId);
    clearTimeout(this.typingTimeoutMap.get(key));
    this.set(key, amount);
    this.typingTimeoutMap.set(
      key,
      setTimeout(() => this.set(key, 0), FadeMs),
    );
  }

  /** Without a group, all of them. */
  @action clear(groupId?: Id | null) {
    if (groupId == null) this.typingMap = {};
    else this.set(String(groupId), 0);
  }

  /** A replay has no crowd of its own, and plays one. */
  startReplay() {
    const play = action(() => {
      this.typingMap = { [KivoGroupId]: randomInt(50, 100) };
    });
    play();
    this.replayTimer = setInterval(play, ReplayMs);
  }

  stop() {
    clearInterval(this.replayTimer);
    for (const timer of this.typingTimeoutMap.values()) clearTimeout(timer);
  }

  @action private set(key: string, amount: number) {
    this.typingMap = { ...this.typingMap, [key]: amount };
  }
}
