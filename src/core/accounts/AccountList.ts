import { actionBound, computed, observableStruct } from 'mobx';
import type { AuthInfo } from '@/api/AuthTools';
import type { UserRecord } from '@/api/records/users';

export interface Account {
  info: UserRecord;
  authInfo: AuthInfo;
}

const pickFields = (record: object, names: readonly string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => names.includes(name)));

/**
 * The accounts signed in on this device, at most one per user. The first one is active, the others follow in
 * the order in which they were last active.
 */
export abstract class AccountList {
  @observableStruct accessor accounts: readonly Account[] = [];

  @computed private get active(): Account | undefined {
    return this.accounts[0];
  }

  @computed get AuthInfo() {
    return this.active?.authInfo;
  }

  /** The active user's record, as the server wrote it: what a profile shows is `ProfileInfo`. */
  @computed get Info() {
    return this.active?.info;
  }

  @computed get UserId() {
    return this.AuthInfo?.userId || null;
  }

  @computed get LoggedIn() {
    return this.accounts.length > 0;
  }

  @computed get HasMultipleAccounts() {
    return this.accounts.length > 1;
  }

  @computed get UserName() {
    return this.Info?.userName?.toLowerCase() || null;
  }

  /** Puts an account first. Signing in does more: see `Login`. */
  @actionBound AddAccount({ info, authInfo }: Partial<Account>) {
    if (!info || !authInfo) return;
    this.accounts = [{ info, authInfo }, ...this.accounts.filter((account) => account.info.id !== info.id)];
  }

  /** Changes fields of the active user's record, after the server has. */
  @actionBound SetInfo(fields: Partial<UserRecord>) {
    if (this.Info) this.replaceInfo(this.Info.id, (info) => ({ ...info, ...fields }));
  }

  /** Takes a new record from the server, with what it left out because it has not changed. */
  @actionBound SetUserInfo(user: UserRecord) {
    this.replaceInfo(user.id, (info) => ({ ...pickFields(info, user.unsentKeys ?? []), ...user }));
  }

  @actionBound ShallowUpdateUserInfo(user: Partial<UserRecord> & Pick<UserRecord, 'id'>) {
    this.replaceInfo(user.id, (info) => ({ ...info, ...user }));
  }

  /**
   * Every account keeps its place: an answer may arrive after a switch, and must not make its account the
   * active one again. One that was signed out meanwhile stays out.
   */
  private replaceInfo(userId: string, change: (info: UserRecord) => UserRecord) {
    this.accounts = this.accounts.map((account) =>
      account.info.id === userId ? { ...account, info: change(account.info) } : account,
    );
  }
}
