/** How far a load has come, whoever runs it: all that a view needs to choose between spinner, failure and content. */
export interface LoadState {
  /** An answer is there to be shown, be it an empty one. */
  readonly HasLoaded: boolean;
  /** What was asked for is missing: the last try failed, and no new one is under way. */
  readonly HasFailed: boolean;
  /** Why, as it was thrown. */
  readonly Failure?: unknown;
  /** Asks again for what failed. */
  readonly Retry: () => unknown;
}
