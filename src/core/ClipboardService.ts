import { Api } from '@/api/Api';
import type { ContentDocument } from '@/api/records/documents';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { invariant } from '@/core/tools/invariant';
import { copyPicture, copyText } from '@/platform/sharing/clipboard';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { AppConfig } from './AppConfig';

async function tell(copying: Promise<boolean>, message: string) {
  if (!(await copying)) return ToastStore.Error({ message: 'Could not copy' });
  if (!AppConfig.IsWeb) HapticFeedbackTools.LightImpact();
  ToastStore.Success({ message });
}

/** The one way onto the clipboard. It tells the user how it went, so nobody has to wait for it. */
export class ClipboardService {
  static Copy({ text, message = 'Link copied' }: { text: string; message?: string }): Promise<void> {
    invariant(text, 'text is required');
    // A simulator's clipboard is hard to get at.
    if (AppConfig.IsDev) console.log(text);
    return tell(copyText(text), message);
  }

  /** The text of a document, as its author has typed it. */
  static async CopyContent({ content, message }: { content?: ContentDocument | null; message: string }) {
    const text = content && (await Api.Content.GetTextFromContent({ content }).catch(() => null));
    if (text) await ClipboardService.Copy({ text, message });
    else ToastStore.Error({ message: 'Could not copy text' });
  }

  static CopyImage(copy: { screenshotInfo: ScreenshotInfo; message?: string }): Promise<void> {
    return tell(copyPicture(copy.screenshotInfo), copy.message || 'Image copied');
  }
}
