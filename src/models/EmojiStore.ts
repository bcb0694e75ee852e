import { actionBound, observable, observableRef } from 'mobx';
import { StorageEnabled, type StorageMembers } from '@/core/stores/StorageEnabled';

interface MemeEmojis {
  emojis: readonly unknown[];
  version: number;
}

/** The emojis that belong to a user, kept on the device. */
class EmojiStoreClass {
  @observableRef accessor memeEmojisByUser: Readonly<Record<string, MemeEmojis | undefined>> = {};
  @observableRef accessor favoriteEmojisByUser: Readonly<Record<string, readonly string[] | undefined>> = {};
  @observable accessor currentMemeEmojiVersion: number | null = null;

  /** What the server holds now: an older list is loaded again. */
  @actionBound SetCurrentMemeEmojiVersion(version: number) {
    this.currentMemeEmojiVersion = version;
    return version;
  }
}
interface EmojiStoreClass extends StorageMembers {}

export const EmojiStore = new (StorageEnabled<EmojiStoreClass>([
  { key: 'memeEmojisByUser', defaultValue: {} },
  { key: 'favoriteEmojisByUser', defaultValue: {} },
  { key: 'currentMemeEmojiVersion', defaultValue: null, isValid: Number.isFinite },
])(EmojiStoreClass))();
