import type { ViewInstance } from 'react-native';

/** A `ref` that keeps the pans around a view from following a press on it. On phones its own pan does that. */
export function keepPresses(_view: ViewInstance | null): void {}
