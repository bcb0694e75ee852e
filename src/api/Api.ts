import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ActivityDal } from './ActivityDal';
import { ConnectionDal } from './ConnectionDal';
import { ContentDal } from './ContentDal';
import { type DalMembers, DalStore } from './DalStore';
import { LiveFeedDal } from './LiveFeedDal';
import { NewsDal } from './NewsDal';
import { PostDal } from './PostDal';
import { TrackingDal } from './TrackingDal';
import { UserDal } from './UserDal';
import { UserNotificationDal } from './UserNotificationDal';
import { UserPassDal } from './UserPassDal';
import { VaultDal } from './VaultDal';
import { VirtualCurrencyDal } from './VirtualCurrencyDal';

/** Where the Android emulator finds the machine that it runs on. */
const EmulatorHostUrl = 'http://10.0.2.2:9088';

export function serverUrl(configured: string): string {
  if (PlatformInfo.IsAndroid && AppConfig.IsDev) return EmulatorHostUrl;
  return AppConfig.IsTest ? AppConfig.StagingUrl : configured;
}

const registrations = () =>
  [
    { name: 'User', DalClass: UserDal },
    { name: 'Vault', DalClass: VaultDal },
    { name: 'Post', DalClass: PostDal },
    { name: 'News', DalClass: NewsDal },
    { name: 'Activity', DalClass: ActivityDal },
    { name: 'Connection', DalClass: ConnectionDal },
    { name: 'Content', DalClass: ContentDal },
    { name: 'LiveFeed', DalClass: LiveFeedDal },
    { name: 'VirtualCurrency', DalClass: VirtualCurrencyDal },
    { name: 'UserPass', DalClass: UserPassDal },
    { name: 'UserNotification', DalClass: UserNotificationDal },
    { name: 'Tracking', DalClass: TrackingDal },
  ] as const;

export interface ApiDalStore extends DalMembers<ReturnType<typeof registrations>> {}

export class ApiDalStore extends DalStore {
  constructor(url = AppConfig.ApiEndpoint) {
    super({ url: serverUrl(url), dals: registrations() });
  }
}

export const Api = new ApiDalStore();
