import { Linking } from 'react-native';
import { ClipboardService } from '@/core/ClipboardService';
import { ToastStore } from '@/core/stores/ToastStore';

/** Only these may be opened from outside text: any other scheme would dial, start another app or run a script. */
export const isWebAddress = (text: string) => /^https?:\/\/[^\s/]/i.test(text);

/** The one way to open an address outside the app. What it cannot open is copied, or `message` is shown. */
export async function tryOpenUrl(text: string | null | undefined, message?: string) {
  if (!text) return;
  const url = text.trim();
  if (isWebAddress(url)) {
    try {
      // Without asking first whether it can be opened: after a wait, browsers hold the new tab back.
      await Linking.openURL(url);
      return;
    } catch {
      // The device has nothing that opens it.
    }
  }
  if (message) ToastStore.Info({ message });
  else await ClipboardService.Copy({ text });
}
