/** The server's refusal: its own status and text, either of which may be missing. */
export class RequestError extends Error {
  readonly statusCode: number | undefined;

  constructor(statusCode?: number, message?: string) {
    super(message);
    this.name = 'RequestError';
    this.statusCode = statusCode;
  }
}

/** There is no such thing, or no longer: to ask again cannot help. */
export const isGone = (error: unknown) => error instanceof RequestError && error.statusCode === 404;

/** Not for this account: to ask again would only get the same words. */
export const isForbidden = (error: unknown) => error instanceof RequestError && error.statusCode === 403;

/** Only members get it. */
export const isForMembers = (error: unknown) => error instanceof RequestError && error.statusCode === 401;

/** Only then is it certain that nothing was done. A gateway's error, or none at all, says nothing of that. */
export const isRefusal = (error: unknown) => error instanceof RequestError && (error.statusCode ?? 500) < 500;

/** A payment got no answer, and may have gone through all the same. */
export class UnconfirmedError extends Error {
  constructor(cause: unknown) {
    super('No answer to a payment', { cause });
    this.name = 'UnconfirmedError';
  }
}
