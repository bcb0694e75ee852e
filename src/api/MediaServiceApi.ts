/*
 * Sets up the store through which pictures are uploaded, with `User` as its one group of calls.
 */
import { AppConfig } from '@/core/AppConfig';
import { type DalMembers, DalStore } from './DalStore';
import { UserMediaServiceDal } from './domains/UserMediaServiceDal';

const registrations = () => [{ name: 'User', DalClass: UserMediaServiceDal }] as const;

/**
 * Merges with the class below, giving it a typed `User` that the class body never declares.
 */
export interface MediaServiceDalStore extends DalMembers<ReturnType<typeof registrations>> {}

/** The upload service: another server than `Api`, for the same account. */
export class MediaServiceDalStore extends DalStore {
  constructor(url = AppConfig.MediaServiceEndpoint) {
    super({ url, dals: registrations() });
  }
}

export const MediaServiceApi = new MediaServiceDalStore();
