import { observer } from 'mobx-react';
import { useState } from 'react';
import { AuthStore } from '@/core/accounts/AuthStore';
import { UserBanner, type UserBannerProps } from '@/features/profile/frame/UserBanner';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoImageService } from './KivoImageService';

/** The banner of the own profile, or of its selected skin. A press uploads the first, and later manages them all. */
export const ProfileBanner = observer(function ProfileBanner(props: UserBannerProps) {
  const [isLoading, setIsLoading] = useState(false);

  const uploadFirst = async () => {
    setIsLoading(true);
    await KivoImageService.UploadUserBanner({ index: 0, skinId: AuthStore.SelectedSkinId });
    setIsLoading(false);
  };
  const manage = () => void ModalStore.Modals.ProfileBanner();

  return (
    <UserBanner
      {...props}
      user={AuthStore.ProfileInfo}
      isLoading={isLoading}
      onPress={AuthStore.PrimaryBanner ? manage : uploadFirst}
    />
  );
});
