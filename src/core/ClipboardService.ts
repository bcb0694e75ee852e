import { ToastStore } from '@/core/stores/ToastStore';
import { copyText } from '@/platform/clipboard';

export class ClipboardService {
  static async Copy({ text, message = 'Link copied' }: { text: string; message?: string }) {
    if (await copyText(text)) ToastStore.Success({ message });
    else ToastStore.Error({ message: 'Could not copy' });
  }
}
