import { action } from 'mobx';
import type { Id, Timestamp } from '@/api/records/common';
import type { ContentRecord, EmojiCountRecord } from '@/api/records/content';
import { TimeStore } from '@/core/stores/TimeStore';
import { plainRecord, RecordModel } from './RecordModel';

/** A record's fields as its model has them: those with a default are always there. */
export type ModelFields<Item extends ContentRecord, Defaulted extends keyof Item> = Omit<
  Item,
  Defaulted | keyof ContentRecord
> &
  Required<Pick<Item, Exclude<Defaulted, keyof ContentRecord>>>;

type EmojiCallback = (emojiId: string) => void;

/** Part of the defaults of every kind of content. */
export const ContentDefaults = Object.freeze({
  topComment: null,
  commentCount: 0,
  emojis: Object.freeze([]),
});
const MaxEmojis = 20;
/** More than can come between the first page's word of a comment and the last one's. */
const MaxRemembered = 100;

/** Answers arrive out of order, so the lower of two counts is the older one. */
const RisingCounters = ['commentCount', 'activityCount', 'impressionCount'] as const;
type Counters = Partial<Record<(typeof RisingCounters)[number], number | null>>;

const withCount = (emojis: readonly EmojiCountRecord[], emojiId: string, count: number) =>
  emojis.map((emoji) => (emoji.emojiId === emojiId ? { ...emoji, count } : emoji));

function sortEmojis(emojis: EmojiCountRecord[]): EmojiCountRecord[] {
  const now = TimeStore.Present;
  const time = ({ createdAt }: EmojiCountRecord) => (createdAt ? Date.parse(createdAt) : now);
  return emojis.sort((one, other) => other.count - one.count || time(one) - time(other));
}

// biome-ignore lint/correctness/noUnusedVariables: merged declarations need the same type parameters.
export interface ContentModel<Item extends ContentRecord> extends Required<ContentRecord> {}

/** Something that people comment on and react to. */
export abstract class ContentModel<Item extends ContentRecord> extends RecordModel<Item> {
  private emojiCallbacks: readonly EmojiCallback[] = [];
  private countedComments: readonly Id[] = [];

  constructor(record: Item, defaults: typeof ContentDefaults) {
    super(record, defaults);
  }

  /** Each open page of the item hears of a new comment, and there may be several. */
  @action IncrementCommentCount(commentId: Id) {
    if (this.countedComments.includes(commentId)) return;
    this.countedComments = [commentId, ...this.countedComments].slice(0, MaxRemembered);
    this.commentCount += 1;
  }

  /** The live count, which also goes down. */
  @action SetCommentCount(count: number): number {
    this.commentCount = count;
    return count;
  }

  /** The signed-in user reacts. A new emoji stands last until the item is loaded again: nothing jumps. */
  @action IncrementEmojiCount({ emojiId, createdAt }: { emojiId: string; createdAt?: Timestamp }) {
    const emojis = this.sent('emojis') ?? [];
    const known = emojis.find((emoji) => emoji.emojiId === emojiId);
    this.emojis = known
      ? withCount(emojis, emojiId, known.count + 1)
      : [...emojis, { emojiId, count: 1, createdAt: createdAt ?? new Date(TimeStore.Present).toISOString() }];
  }

  /** The signed-in user takes a reaction back. */
  @action DecrementEmojiCount({ emojiId }: { emojiId: string }) {
    const emojis = this.sent('emojis') ?? [];
    const known = emojis.find((emoji) => emoji.emojiId === emojiId);
    if (!known) return;
    this.emojis =
      known.count > 1
        ? withCount(emojis, emojiId, known.count - 1)
        : emojis.filter((emoji) => emoji.emojiId !== emojiId);
  }

  /** The server's count of one emoji. An entry may stand at 0; views leave it out. */
  @action SetEmojiCount({ emojiId, count, createdAt }: EmojiCountRecord) {
    const sent = this.sent('emojis');
    const emojis = sent ?? [];
    const known = emojis.find((emoji) => emoji.emojiId === emojiId);
    // While the counts are kept back, so is the news of one.
    const isTold = count > (known?.count ?? 0) && this.emojis === sent;
    if (isTold) for (const callback of this.emojiCallbacks) callback(emojiId);

    this.emojis = known
      ? withCount(emojis, emojiId, count)
      : sortEmojis([...emojis, { emojiId, count, createdAt }]).slice(0, MaxEmojis);
  }

  /** Merges a newer record. */
  @action update(record: Partial<Item>) {
    const merged: Counters = { ...plainRecord(record) };
    for (const name of RisingCounters) {
      if (name in merged) merged[name] = Math.max((this as Counters)[name] || 0, merged[name] || 0);
    }
    this.assign(merged);
  }

  /** The callback is told of each emoji whose count the server raises. */
  registerEmojiCallback(callback: EmojiCallback): number {
    this.emojiCallbacks = [...this.emojiCallbacks, callback];
    return this.emojiCallbacks.length;
  }

  unregisterEmojiCallback(callback: EmojiCallback) {
    this.emojiCallbacks = this.emojiCallbacks.filter((registered) => registered !== callback);
  }
}
