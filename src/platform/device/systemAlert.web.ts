/**
 * Shows the text in the browser's dialog, which blocks the script until closed.
 */
export const systemAlert = (text: string) => window.alert(text);
