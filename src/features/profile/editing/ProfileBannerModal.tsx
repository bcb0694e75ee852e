/*
 * Offers a menu of banner slots, from which the user can replace the primary banner and, with
 * enough karma, manage up to four extra ones. Rows are rebuilt from the account store on each
 * render, and a choice either removes a banner or starts an upload for its slot. Both paths write
 * their result back to the store, which is how the menu gets its new rows.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { UserBannerSize } from '@/constants/LayoutSizes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ErrorService } from '@/core/ErrorService';
import { StringTools } from '@/core/tools/StringTools';
import { UserDisplayTools } from '@/shared/people/UserDisplayTools';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { Menu } from '@/ui/menus/Menu';
import type { MenuOption } from '@/ui/menus/MenuOption';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { KivoImageService } from './KivoImageService';
import { profileKeeper } from './profileKeeper';

interface Slot {
  index: number;
  /** Of an extra banner. */
  bannerKey?: string;
}

const KarmaForExtraBanners = 1000;
const MaxExtraBanners = 4;

function slotRows(): MenuOption<Slot>[] {
  const { ProfileInfo, ExtraBannerKeys, Karma } = AuthStore;
  const image = UserDisplayTools.GetPrimaryBannerPath(ProfileInfo);
  const rows: MenuOption<Slot>[] = [
    { id: 'primary', label: 'Update', icon: 'polaroid', image, value: { index: 0 } },
  ];
  // Below the threshold, extra banners already stored are not listed either: 999 karma gives just
  // the primary row, 1000 gives the rest.
  if (Karma < KarmaForExtraBanners) return rows;

  ExtraBannerKeys.forEach((bannerKey, place) => {
    // The primary banner counts as the first, so the extra one at place 0 is labelled as number 2
    // while its slot index is 1.
    const ordinal = StringTools.GetNumberWithOrdinal(place + 2);
    rows.push({
      id: bannerKey,
      label: `Update ${ordinal}`,
      icon: 'polaroid',
      image: UserDisplayTools.GetBannerPath(bannerKey),
      controlParams: { name: 'trash', controlValue: 'trash', 'aria-label': `Remove ${ordinal}` },
      value: { index: place + 1, bannerKey },
    });
  });
  // The new banner takes the next free slot: with two extras its index is 3. With four there is no
  // such row.
  if (ExtraBannerKeys.length < MaxExtraBanners) {
    rows.push({
      id: 'add',
      label: 'Add another banner',
      icon: 'plus',
      value: { index: ExtraBannerKeys.length + 1 },
    });
  }
  return rows;
}

async function removeBanner(bannerKey: string) {
  const keep = profileKeeper();
  // Read before the request, so the answer goes to the skin it was made for even if the selection
  // changes meanwhile.
  const skinId = AuthStore.SelectedSkinId;
  try {
    const banners = await Api.User.RemoveExtraBannerKey({ bannerKey, skinId });
    if (skinId === null) return keep({ user: banners });
    // This answer has no skins.
    const skin = AuthStore.Skins[skinId];
    // Copies the skin and replaces only the banner fields in its display info. If the skin is gone
    // by now, the answer is dropped.
    if (skin) AuthStore.AddSkin({ skin: { ...skin, displayInfo: { ...skin.displayInfo, ...banners } } });
  } catch (error) {
    ErrorService.HandleAlertError(error);
  }
}

/** Replaces, adds and removes the banners of the profile that is shown. It stays open, and follows the record. */
export const ProfileBannerModal = observer(function ProfileBannerModal(_props: ModalProps) {
  const [isLoading, setIsLoading] = useState(false);

  // `control` tells a press on the trash button from one on the row itself. The primary and "add"
  // rows carry no `bannerKey`, so they can only lead to an upload.
  const change = async ({ index, bannerKey }: Slot, control: unknown) => {
    if (isLoading) return;
    setIsLoading(true);
    if (control === 'trash' && bannerKey) await removeBanner(bannerKey);
    else await KivoImageService.UploadUserBanner({ index, skinId: AuthStore.SelectedSkinId });
    // Reached after failures as well, since removal and upload each catch their own errors.
    setIsLoading(false);
  };

  return (
    <View style={styles.drawer}>
      <KivoText type="label" color="secondary" style={styles.hint}>
        Recommended banner size: {UserBannerSize.Width}x{UserBannerSize.Height}
      </KivoText>
      <Menu options={slotRows()} onConfirm={(slot, control) => void change(slot, control)} />
      {isLoading && <SpinnerOverlay style={ThemeStore.Backgrounds.TransparentBlack} />}
    </View>
  );
});

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  drawer: { paddingVertical: ScreenPadding },
  hint: { marginBottom: 8, paddingHorizontal: ScreenPadding },
});
