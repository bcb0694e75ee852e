import { setStringAsync } from 'expo-clipboard';

/** Answers whether the text is on the clipboard: a browser may refuse. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
