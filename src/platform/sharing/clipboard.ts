import { setImageAsync, setStringAsync } from 'expo-clipboard';
import type { ScreenshotInfo } from './screenshotInfo';

/** Answers whether the text is on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Answers whether the picture is on the clipboard. */
export const copyPicture = ({ base64 }: ScreenshotInfo): Promise<boolean> =>
  setImageAsync(base64).then(
    () => true,
    () => false,
  );
