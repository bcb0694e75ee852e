import { Api } from '@/api/Api';
import type { ContentDocument } from '@/api/records/documents';
import { ToastStore } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { invariant } from '@/core/tools/invariant';
import { copyPicture, copyText } from '@/platform/sharing/clipboard';
import type { ScreenshotInfo } from '@/platform/sharing/screenshotInfo';
import { AppConfig } from './AppConfig';

async function tell(copying: Promise<boolean>, message: string, failure = 'Could not copy') {
  if (!(await copying)) return ToastStore.Error({ message: failure });
  if (!AppConfig.IsWeb) HapticFeedbackTools.LightImpact();
  ToastStore.Success({ message });
}

/** A simulator's clipboard is hard to get at. */
function print(text: string) {
  if (AppConfig.IsDev) console.log(text);
  return text;
}

async function textOf(content?: ContentDocument | null) {
  const text = content && (await Api.Content.GetTextFromContent({ content }));
  invariant(text, 'The document has no text');
  return print(text);
}

/** The one way onto the clipboard. It tells the user how it went, so nobody has to wait for it. */
export class ClipboardService {
  static Copy({ text, message = 'Link copied' }: { text: string; message?: string }): Promise<void> {
    invariant(text, 'text is required');
    return tell(copyText(print(text)), message);
  }

  /** The text of a document, as its author has typed it. */
  static CopyContent({ content, message }: { content?: ContentDocument | null; message: string }) {
    return tell(copyText(textOf(content)), message, 'Could not copy text');
  }

  static CopyImage(copy: { screenshotInfo: ScreenshotInfo; message?: string }): Promise<void> {
    return tell(copyPicture(copy.screenshotInfo), copy.message || 'Image copied');
  }
}
