import { Linking } from 'react-native';
import { ClipboardService } from '@/core/ClipboardService';
import { ToastStore } from '@/core/stores/ToastStore';

/** Only these may be opened from outside text: any other scheme would dial, start another app or run a script. */
export const isWebAddress = (text: string) => /^https?:\/\/[^\s/]/i.test(text);

/** For a caller that tells of a failure in its own way: false if it is no web address, or nothing opens it. */
export async function openWebAddress(url: string): Promise<boolean> {
  if (!isWebAddress(url)) return false;
  try {
    // Without asking first whether it can be opened: after a wait, browsers hold the new tab back.
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** The one way to open an address outside the app. What it cannot open is copied, or `message` is shown. */
export async function tryOpenUrl(text: string | null | undefined, message?: string) {
  if (!text || (await openWebAddress(text.trim()))) return;
  if (message) ToastStore.Info({ message });
  else await ClipboardService.Copy({ text });
}
