/** A phone runs the app once. */
export function listenToOtherTabs(_key: string, _listener: () => void) {
  return () => {};
}
