import type { SuccessAnswer } from '@/api/records/common';

/** For operations whose answer says nothing: once it came without an error, it went through. */
export async function succeeded(request: Promise<unknown>): Promise<SuccessAnswer> {
  await request;
  return { success: true };
}
