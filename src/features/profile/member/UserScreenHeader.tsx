/*
 * Gives one user to the shared layout and to the figures under it. The listings count waits for a
 * record because it sends a request with the id, while the other figures are drawn with null too.
 */
import { memo } from 'react';
import type { UserRecord } from '@/api/records/users';
import { ProfileHeaderLayout } from '@/features/profile/header/ProfileHeaderLayout';
import { UserKarma } from '@/shared/people/UserKarma';
import { UserCards } from './UserCards';
import { UserListingsCount } from './UserListingsCount';

/** A member's names and figures; dashes while they load. */
export const UserScreenHeader = memo(function UserScreenHeader({ user }: { user: UserRecord | null }) {
  return (
    <ProfileHeaderLayout user={user}>
      <UserKarma user={user} />
      <UserCards user={user} />
      {user && <UserListingsCount user={user} />}
    </ProfileHeaderLayout>
  );
});
