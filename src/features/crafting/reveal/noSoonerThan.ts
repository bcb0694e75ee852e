import { delay } from 'es-toolkit';

/** Holds an answer back for the suspense before a reveal. A failure comes at once. */
export async function noSoonerThan<Answer>(ms: number, request: Promise<Answer>): Promise<Answer> {
  const [answer] = await Promise.all([request, delay(ms)]);
  return answer;
}
