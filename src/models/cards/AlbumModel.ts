import { action } from 'mobx';
import type { AlbumRecord } from '@/api/records/albums';
import { RecordModel } from '@/models/base/RecordModel';

const Defaults = Object.freeze({
  name: null,
  avatar: null,
  priority: null,
  isPrivate: null,
  background: null,
  impressionCount: 0,
});

type Nullable<Fields> = { [Name in keyof Fields]-?: Exclude<Fields[Name], undefined> | null };

export interface AlbumModel
  extends Omit<AlbumRecord, keyof typeof Defaults>,
    Nullable<Pick<AlbumRecord, keyof typeof Defaults>> {}

/** Saved content, or a gallery of cards. */
export class AlbumModel extends RecordModel<AlbumRecord> {
  constructor(record: AlbumRecord) {
    super(record, Defaults);
  }

  /** Its settings, whole: one that the record lacks has been removed. The user's order stays. */
  @action update({ name, avatar, isPrivate, background, impressionCount }: Partial<AlbumRecord>) {
    this.assign({ name, avatar, isPrivate, background, impressionCount });
  }
}
