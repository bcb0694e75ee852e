/*
 * Shows a video button and decides on each press where its address opens. The in-app browser needs
 * both the user's setting and a web address; anything else goes through `openWebAddress`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isWebAddress, openWebAddress } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface PlayExternalMediaButtonProps {
  label: string;
  url: string;
  style?: StyleProp<ViewStyle>;
}

/** Opens a video of the play: inside the app for who has chosen that, otherwise outside. */
export function PlayExternalMediaButton({ label, url, style }: PlayExternalMediaButtonProps) {
  const open = async () => {
    // An address such as "tel:0900123" goes to the other branch even with the setting on. The
    // error message depends on that branch's result alone.
    if (AuthStore.ShowAdvancedVideoLinks && isWebAddress(url)) ModalStore.Modals.QuickBrowser({ url });
    else if (!(await openWebAddress(url)))
      ToastStore.Error({ message: 'There was an issue opening this video' });
  };
  return (
    <PrimaryButton inverted isNarrow icon="video" text={label} hitSlop={null} onPress={open} style={style} />
  );
}
