/** Calls back each time another tab has written what it keeps under the key. */
export function listenToOtherTabs(key: string, listener: () => void) {
  const handle = (event: StorageEvent) => {
    if (event.key === key) listener();
  };
  window.addEventListener('storage', handle);
  return () => window.removeEventListener('storage', handle);
}
