import { action } from 'mobx';
import type { UserPassRecord } from '@/api/records/passes';
import { plainRecord, RecordModel } from '@/models/base/RecordModel';

export interface UserPassModel extends UserPassRecord {}

/** One user's numbered card of a player, a team or a sport for one season. */
export class UserPassModel extends RecordModel<UserPassRecord> {
  /** Fields that are left out keep their values. But a whole pass, with its id, has a booster only if it names one. */
  @action update(fields: Partial<UserPassRecord>) {
    const record = plainRecord(fields);
    this.assign('id' in record ? { ...record, boosterCardInfo: record.boosterCardInfo ?? null } : record);
  }
}
