import { noop } from 'es-toolkit';

/**
 * For a request that nobody waits for, such as a vote, a reaction or a report of what was seen: a failure leaves nobody
 * worse off. Who has pressed something to change anything else hears of a failure, by `send`.
 */
export async function mayFail(request: Promise<unknown>) {
  await request.catch(noop);
}
