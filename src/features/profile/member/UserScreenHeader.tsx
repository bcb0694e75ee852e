import { memo } from 'react';
import type { UserRecord } from '@/api/records/users';
import { ProfileHeaderLayout } from '@/features/profile/header/ProfileHeaderLayout';
import { Navigation } from '@/navigation/Navigation';
import { UserFigure } from '@/shared/people/UserFigure';
import { UserKarma } from '@/shared/people/UserKarma';
import { UserListingsCount } from './UserListingsCount';

/** A member's names and figures; dashes while they load. */
export const UserScreenHeader = memo(function UserScreenHeader({ user }: { user: UserRecord | null }) {
  const openCards = () =>
    user && Navigation.UserCardCollection.Push({ userId: user.id, userName: user.userName });
  return (
    <ProfileHeaderLayout user={user}>
      <UserKarma user={user} />
      <UserFigure user={user} value={user?.cardCount} label="Cards" onPress={openCards} />
      {user && <UserListingsCount user={user} />}
    </ProfileHeaderLayout>
  );
});
