import { ClipboardService } from '@/core/ClipboardService';
import { NativeShareExports } from '@/platform/sharing/NativeShareExports';
import type { SharedText } from '@/platform/sharing/shareTargets';

export const textOf = (content: SharedText) => ('url' in content ? content.url : content.message);

/** Where there is no share sheet the text is copied. Who cancels the sheet needs no word about it. */
export async function openShareSheet(content: SharedText, copySuccessMessage?: string) {
  const hasSheet = await NativeShareExports.shareText(content).catch(() => true);
  if (!hasSheet) await ClipboardService.Copy({ text: textOf(content), message: copySuccessMessage });
}
