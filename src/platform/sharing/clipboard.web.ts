// Not through expo-clipboard: in a browser that reports a refused text as copied.
import type { ScreenshotInfo } from './screenshotInfo';

/**
 * Answers whether the text is on the clipboard: a browser may refuse, and Safari does so after the turn of the press.
 * A text that is still to come is therefore asked for there, and not waited for.
 */
export async function copyText(text: string | Promise<string>): Promise<boolean> {
  try {
    if (typeof text === 'string' || !window.ClipboardItem) await navigator.clipboard.writeText(await text);
    else await navigator.clipboard.write([new ClipboardItem({ 'text/plain': text.then(toPlainBlob) })]);
    return true;
  } catch {
    return Promise.resolve(text).then(copyByCommand, () => false);
  }
}

const toPlainBlob = (text: string) => new Blob([text], { type: 'text/plain' });

/** The older way, and the only one on a page that is not served securely. */
function copyByCommand(text: string): boolean {
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill);
  const isCopied = Boolean(document.execCommand?.('copy'));
  document.removeEventListener('copy', fill);
  return isCopied;
}

/** Answers whether the picture is on the clipboard. */
export async function copyPicture({ blob }: ScreenshotInfo): Promise<boolean> {
  try {
    await navigator.clipboard.write([new ClipboardItem({ 'image/png': blob as Blob })]);
    return true;
  } catch {
    return false;
  }
}
