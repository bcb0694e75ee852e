import { observer } from 'mobx-react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { UserAvatar } from '@/ui/images/UserAvatar';

/** Marks what is the user's in a bracket. */
export const OwnAvatar = observer(function OwnAvatar() {
  return <UserAvatar user={AuthStore.Info} size={20} />;
});
