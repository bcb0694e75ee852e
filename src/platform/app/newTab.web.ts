/**
 * For an address that is still to come. Browsers open a tab only in the turn of the press, and may hold back a later
 * one without a word.
 */
export function openNewTab() {
  const tab = window.open();
  if (!tab) return null;
  // The page gets no hold on the app.
  tab.opener = null;
  return { show: (url: string) => tab.location.replace(url), close: () => tab.close() };
}
