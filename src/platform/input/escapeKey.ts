/** Phones have no such key; Android's back button has a road of its own. */
export function listenToEscape(_handler: () => void): () => void {
  return () => {};
}
