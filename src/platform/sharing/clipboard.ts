import { setImageAsync, setStringAsync } from 'expo-clipboard';
import type { ScreenshotInfo } from './screenshotInfo';

/** Answers whether the text is on the clipboard. One that is still to come is waited for. */
export const copyText = (text: string | Promise<string>): Promise<boolean> =>
  Promise.resolve(text)
    .then(setStringAsync)
    .catch(() => false);

/** Answers whether the picture is on the clipboard. */
export const copyPicture = ({ base64 }: ScreenshotInfo): Promise<boolean> =>
  setImageAsync(base64).then(
    () => true,
    () => false,
  );
