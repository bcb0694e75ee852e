/** Most browsers do not tell, and then count as not being on cellular data. */
interface NetworkInformation extends EventTarget {
  type?: string;
}

export function watchCellular(report: (isCellular: boolean) => void) {
  const { connection } = (globalThis.navigator ?? {}) as { connection?: NetworkInformation };
  if (!connection) return;
  const reportState = () => report(connection.type === 'cellular');
  connection.addEventListener('change', reportState);
  reportState();
}

export function listenToReconnect(listener: () => void): () => void {
  globalThis.addEventListener?.('online', listener);
  return () => globalThis.removeEventListener?.('online', listener);
}
