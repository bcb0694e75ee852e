/** Answers whether it has dealt with the press. Listeners are asked newest first, until one has. */
export type BackHandling = () => boolean;

export interface BackListener {
  /** How many presses the listener has a use for by now: a browser must know beforehand. */
  setSteps(steps: number): void;
  remove(): void;
}
