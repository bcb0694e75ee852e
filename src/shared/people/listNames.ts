import type { Id } from '@/api/records/common';

type Owner = Id | null | undefined;

/** As `SavedValue`s: a section of a profile shows what the modal that it has opened is still saving. */
export const listNames = {
  albums: (userId: Owner, isCardAlbumSection = false) =>
    `${isCardAlbumSection ? 'galleries' : 'albums'} ${userId}`,
  featuredRows: (userId: Owner, skinId: Owner) => `featured rows ${userId} ${skinId ?? ''}`,
  featuredCards: (userId: Owner, skinId: Owner, row?: number) =>
    `featured cards ${userId} ${skinId ?? ''} ${row}`,
  /** One sport's are a part of them. */
  favorites: (userId: Owner, skinId: Owner) => `favorites ${userId} ${skinId ?? ''}`,
};
