import { observer } from 'mobx-react';
import { useState } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { UserBanner } from '@/features/profile/frame/UserBanner';
import { changeBanner } from './changeBanner';

/** The banner of the own profile, or of its selected skin, as the profile's form shows it. */
export const ProfileBanner = observer(function ProfileBanner() {
  const [change] = useState(() => oneAtATime(changeBanner));
  return (
    <UserBanner
      user={AuthStore.ProfileInfo}
      isLoading={change.IsBusy}
      isEditing
      hideGradient
      onPress={change}
    />
  );
});
