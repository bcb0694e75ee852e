/*
 * Stores albums of any item type and decides who may see or change them. All owners share one
 * list, newest first until reordered, and views filter it. Reads go through `visibleTo`, and
 * changes through `own`, which builds on the same check. The functions beside the class turn
 * albums into records, check settings and sort by sent priorities.
 */
import { sortBy } from 'es-toolkit';
import type { AlbumInfo, AlbumRecord } from '../../src/api/records/albums';
import type { Id, PriorityRecord } from '../../src/api/records/common';
import { type Account, briefRecord } from '../accounts/Account';
import { listOf } from '../listOf';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import { visibleText } from '../visibleText';

export interface Album<Item> extends AlbumRecord {
  id: number;
  owner: Account;
  skinId: number | null;
  impressionCount: number;
  items: Item[];
}

export type AlbumSettings = Pick<AlbumRecord, 'name' | 'isPrivate'>;

/** The main profile has none, which a query may spell "null". */
export const skinIdOf = (asked: Id | null | undefined) => Number(asked) || null;

/**
 * Takes out the owner's account, the skin and the items, and sends the owner's id instead.
 */
export function recordOf({ owner, skinId, items, ...record }: Album<unknown>): AlbumRecord {
  return { ...record, userId: owner.user.id };
}

export function infoOf(album: Album<unknown>, count: number): AlbumInfo {
  return { ...recordOf(album), count, user: briefRecord(album.owner) };
}

/**
 * Returns both settings whatever was sent: a wish without isPrivate yields false, and one without
 * a visible name is refused.
 */
export function settingsOf(wish: Partial<AlbumSettings>): AlbumSettings {
  const name = visibleText(wish.name);
  if (!name) throw new Refusal(400, 'It needs a name.');
  return { name, isPrivate: Boolean(wish.isPrivate) };
}

/** In the order that was sent. What that does not name comes first, as it is newer than the sender's list. */
export function inOrder<Item extends { id: Id }>(
  items: readonly Item[],
  order: PriorityRecord[] | undefined,
): Item[] {
  // Ids are matched as text, since either side may hold numbers or strings. With items 7, 8, 9 and
  // priorities 8 at 0 and 7 at 1, item 9 gets -1 and the result is 9, 8, 7. Items that tie keep
  // their order.
  const priorities = new Map(listOf(order).map(({ id, priority }) => [String(id), priority]));
  return sortBy(items, [({ id }) => priorities.get(String(id)) ?? -1]);
}

/** What albums and galleries have in common. Each kind is numbered for itself. */
export class Shelf<Item> {
  private all: Album<Item>[] = [];
  private lastId = 0;

  /** Of all the person's skins, in their order. */
  of(owner: Account): Album<Item>[] {
    return this.all.filter((album) => album.owner === owner);
  }

  listed(owner: Account, skinId: Id | null | undefined, viewer: Account | undefined): AlbumRecord[] {
    return this.visibleTo(viewer)
      .filter((album) => album.owner === owner && album.skinId === skinIdOf(skinId))
      .map((album, priority) => ({ ...recordOf(album), priority }));
  }

  visibleTo(viewer: Account | undefined): Album<Item>[] {
    // A viewer who is not signed in is undefined, equals no owner, and so sees public albums only.
    return this.all.filter(({ isPrivate, owner }) => !isPrivate || owner === viewer);
  }

  asked(id: Id, viewer: Account | undefined): Album<Item> {
    // A private album of somebody else is answered like one that does not exist.
    return found(this.visibleTo(viewer), String(id), 'album');
  }

  /** For a change. */
  own(id: Id, account: Account): Album<Item> {
    // Visibility is checked first, so only a visible album of another person reaches the 403.
    const album = this.asked(id, account);
    if (album.owner !== account) throw new Refusal(403, 'That is not yours.');
    return album;
  }

  /** It comes first on the profile. */
  add(owner: Account, fields: AlbumSettings & Partial<Album<Item>>): Album<Item> {
    this.lastId += 1;
    // The fields come last and override the defaults, even the id if one is passed.
    const album = {
      id: this.lastId,
      owner,
      skinId: null,
      avatar: null,
      impressionCount: 0,
      items: [],
      ...fields,
    };
    this.all.unshift(album);
    return album;
  }

  remove(album: Album<Item>): void {
    this.all = this.all.filter((each) => each !== album);
  }

  reorder(owner: Account, order: PriorityRecord[] | undefined): void {
    // Other owners' albums move to the front, which does not show, as only the order within one
    // owner matters to the lists of a profile.
    this.all = [...this.all.filter((album) => album.owner !== owner), ...inOrder(this.of(owner), order)];
  }
}
