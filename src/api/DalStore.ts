import { ServerHeaders } from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';
import { type AuthInfo, AuthTools } from './AuthTools';
import type { DalBase } from './DalBase';

interface DalEntry {
  name: string;
  DalClass: new (store: DalStore) => DalBase;
}

/** The members that a list of registrations gives its store. */
export type DalMembers<Entries extends readonly DalEntry[]> = {
  [Entry in Entries[number] as Entry['name']]: InstanceType<Entry['DalClass']>;
};

/** One server: its address, the signed-in account's auth triple, and the API classes that use both. */
export class DalStore {
  private readonly url: string;
  private authInfo: AuthInfo | null = null;

  constructor({ url, dals = [] }: { url: string; dals?: readonly DalEntry[] }) {
    invariant(url, 'url is required');
    this.url = url;
    for (const { name, DalClass } of dals) Object.assign(this, { [name]: new DalClass(this) });
  }

  SetAuthInfo({ userId, token, deviceId }: AuthInfo) {
    invariant(userId, 'userId is required');
    invariant(token, 'token is required');
    invariant(deviceId, 'deviceId is required');
    this.authInfo = { userId, token, deviceId };
  }

  ClearAuthInfo() {
    this.authInfo = null;
  }

  /**
   * For what is to begin later: the requests that `begin` makes before its first `await` go out as the account that is
   * signed in now, with a newer token if it has one by then.
   */
  Bind<Result>(begin: () => Result): () => Result {
    const { authInfo } = this;
    return () => {
      const present = this.authInfo;
      if (present?.userId === authInfo?.userId) return begin();
      this.authInfo = authInfo;
      try {
        return begin();
      } finally {
        this.authInfo = present;
      }
    };
  }

  get Headers(): Record<string, string> {
    return this.authInfo
      ? { [ServerHeaders.KivoAuthInfo]: AuthTools.GetAuthHeaderFromInfo(this.authInfo) }
      : {};
  }

  get AuthInfoHeader(): string | null {
    return this.authInfo && AuthTools.GetAuthHeaderFromInfo(this.authInfo);
  }

  get UserId(): string | null {
    return this.authInfo?.userId ?? null;
  }

  get Url(): string {
    return this.url;
  }

  get HasAuthInfo(): boolean {
    return this.authInfo !== null;
  }
}
