import type { StyleProp, ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { isWebAddress, tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

interface PlayExternalMediaButtonProps {
  label: string;
  url: string;
  style?: StyleProp<ViewStyle>;
}

const Failure = 'There was an issue opening this video';

/** Opens a video of the play: inside the app for who has chosen that, otherwise outside. */
export function PlayExternalMediaButton({ label, url, style }: PlayExternalMediaButtonProps) {
  const open = () => {
    if (!isWebAddress(url)) ToastStore.Error({ message: Failure });
    else if (AuthStore.ShowAdvancedVideoLinks) ModalStore.Modals.QuickBrowser({ url });
    else tryOpenUrl(url, Failure);
  };
  return <PrimaryButton inverted icon="video" text={label} hitSlop={null} onPress={open} style={style} />;
}
