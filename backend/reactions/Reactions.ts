import type { Id } from '../../src/api/records/common';
import type { ContentRecord, EmojiCountRecord, EmojiUsageRecord } from '../../src/api/records/content';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { checkEmoji } from '../emojis/knownEmojis';

/** A kind of content, by the field that names one of it: "playId", "postId" and so on. */
type Kind = Exclude<keyof EmojiUsageRecord, 'emojiId'>;

type Item = ContentRecord & { id: Id };

/** The reactions to every kind of content. The counts stand on the item, where clients read them. */
export class Reactions {
  private readonly chosen = new PerAccount(() => new Map<string, string>());

  /**
   * A person has one emoji on an item, a new one in place of the last; without an account, one more of the
   * crowd reacts. Gives the counts that changed, for the item's domain to push.
   */
  add(kind: Kind, item: Item, emojiId: string, account?: Account): EmojiCountRecord[] {
    checkEmoji(emojiId);
    const chosen = account && this.chosen.of(account);
    const before = chosen?.get(keyOf(kind, item));
    if (before === emojiId) return [];
    chosen?.set(keyOf(kind, item), emojiId);
    return [...(before ? [recount(item, before, -1)] : []), recount(item, emojiId, 1)];
  }

  /** What a person has put on these items: the `emojiUsages` of an answer. */
  usagesOf(account: Account | undefined, kind: Kind, items: readonly Item[]): EmojiUsageRecord[] {
    return items.flatMap((item) => {
      const emojiId = account && this.chosen.of(account).get(keyOf(kind, item));
      return emojiId ? [{ [kind]: item.id, emojiId }] : [];
    });
  }
}

function keyOf(kind: Kind, { id }: Item): string {
  return `${kind} ${id}`;
}

function recount(item: Item, emojiId: string, change: number): EmojiCountRecord {
  const counts = [...(item.emojis ?? [])];
  let entry = counts.find((each) => each.emojiId === emojiId);
  if (!entry) {
    entry = { emojiId, count: 0, createdAt: new Date().toISOString() };
    counts.push(entry);
  }
  entry.count += change;
  item.emojis = counts.filter(({ count }) => count > 0).sort((a, b) => b.count - a.count);
  return entry;
}
