/*
 * Checks that a failed request leaves a message and can be repeated, and that an abandoned one
 * cannot disturb its successor.
 */
import { DefaultErrorMessage } from '@/core/stores/ToastStore';
import { Submission } from './Submission';

// The columns are the error, the `failure` option and the expected text. The last error has no
// status code, so its own message and the option are both passed over.
test.each([
  [{ statusCode: 400, message: 'Too short' }, undefined, 'Too short'],
  [{ statusCode: 500, message: '' }, undefined, DefaultErrorMessage],
  [{ statusCode: 429, message: '' }, 'Later', 'Later'],
  [new TypeError('Failed to fetch'), 'Later', DefaultErrorMessage],
])('the failure %j is never silent, and may be tried again', async (error, failure, errorMessage) => {
  const submission = new Submission({ failure });
  await submission.Send(() => Promise.reject(error), jest.fn());
  expect(submission).toMatchObject({ errorMessage, isLoading: false, isRefused: false });
});

test.each([
  ['answer', () => Promise.resolve()],
  ['failure', () => Promise.reject(new Error())],
])('a late %s changes nothing, and the newer request stays the only one', async (_, request) => {
  const submission = new Submission();
  const unwanted = jest.fn();
  const outdated = submission.Send(request, unwanted);
  submission.Abandon();
  // This promise never settles, which keeps the second request running to the end of the test.
  void submission.Send(() => new Promise(() => {}), unwanted);
  await outdated;
  // Ignored because the second is still loading; `unwanted` serves as the request too, so a call
  // would be noticed.
  await submission.Send(unwanted, unwanted);
  expect(unwanted).not.toHaveBeenCalled();
  expect([submission.errorMessage, submission.isLoading]).toEqual(['', true]);
});
