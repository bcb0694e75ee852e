import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoImageService } from './KivoImageService';

/** Uploads the first banner of the own profile, or of its selected skin, and later manages them all. */
export async function changeBanner() {
  if (AuthStore.PrimaryBanner) void ModalStore.Modals.ProfileBanner();
  else await KivoImageService.UploadUserBanner({ index: 0, skinId: AuthStore.SelectedSkinId });
}
