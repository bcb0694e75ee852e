/** An answer that says no. The client shows its text to the user for some statuses, so write it for people. */
export class Refusal extends Error {
  readonly statusCode: number;

  constructor(statusCode: number, message: string) {
    super(message);
    this.name = 'Refusal';
    this.statusCode = statusCode;
  }
}

/** What a client may know of an error. What an exception says stays in the terminal. */
export function refusalOf(operation: string, error: Error & { statusCode?: number }): Refusal {
  const { statusCode = 500, message } = error;
  if (error instanceof Refusal || statusCode < 500) return new Refusal(statusCode, message);
  console.error(`${operation} failed:`, error);
  return new Refusal(500, 'Something went wrong.');
}
