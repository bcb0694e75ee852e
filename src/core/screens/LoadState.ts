/** How far a load has come, whoever runs it: all that a view needs to choose between spinner, failure and content. */
export interface LoadState {
  /** An answer is there to be shown, be it an empty one. */
  readonly HasLoaded: boolean;
  /** The last try failed, and no new one is under way. */
  readonly HasFailed: boolean;
  /** Asks again for what failed. */
  readonly Retry: () => unknown;
}
