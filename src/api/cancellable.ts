let current: AbortSignal | undefined;

/** For a request that begins now: tells when it is called off. */
export const currentSignal = () => current;

/**
 * Starts a request that may be called off. `answer` then fails at once, and of what `start` does nothing runs on that
 * waits for a read. What it sends goes through: a change that is given up may have been made all the same.
 */
export function cancellable<Answer>(start: () => Promise<Answer>) {
  const controller = new AbortController();
  const { signal } = controller;
  const cancelled = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason));
  });
  const outer = current;
  current = signal;
  try {
    return { answer: Promise.race([start(), cancelled]), cancel: () => controller.abort() };
  } finally {
    current = outer;
  }
}
