import { action, actionBound, observable, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { DefaultErrorMessage, ToastStore } from '@/core/stores/ToastStore';
import { useHasClosed } from '@/ui/ModalContext';

interface SubmissionOptions {
  /** A request that fails ends in a toast. The text under the fields is kept for the server's refusals. */
  toastsFailures?: boolean;
  /** For a failed status that comes without a message. */
  failure?: string;
  /** The form may still be sliding out: no answer opens anything then. */
  hasClosed?(): boolean;
}

/** The request of a form: whether it runs, and what went wrong with it. */
export class Submission {
  @observable accessor isLoading = false;
  @observable accessor errorMessage = '';
  /** The server has said no to what the form holds. After any other failure it may be sent again as it is. */
  @observable accessor isRefused = false;
  private running: object | null = null;
  private readonly options: SubmissionOptions;

  constructor(options: SubmissionOptions = {}) {
    this.options = options;
  }

  /** Does nothing while another runs. What must happen even after the form has gone belongs into `request`. */
  async Send<Answer>(request: () => Promise<Answer>, onAnswer: (answer: Answer) => unknown) {
    if (this.isLoading) return;
    const run = {};
    this.running = run;
    runInAction(() => {
      this.isLoading = true;
      this.ClearError();
    });
    try {
      const answer = await request();
      if (this.running === run && !this.options.hasClosed?.()) await onAnswer(answer);
    } catch (error) {
      if (this.options.toastsFailures) ToastStore.Error({ error });
      else if (this.running === run) this.fail(error);
    }
    if (this.running === run) this.stop();
  }

  @action Refuse(message?: string) {
    this.errorMessage = message || DefaultErrorMessage;
    this.isRefused = true;
  }

  /** The form has had its turn: it stays busy until it is left. */
  Finish() {
    this.running = null;
  }

  @actionBound ClearError() {
    this.errorMessage = '';
    this.isRefused = false;
  }

  /** What was sent is no longer what the form holds: its answer will change nothing. */
  @actionBound Abandon() {
    this.stop();
    this.ClearError();
  }

  @action private stop() {
    this.running = null;
    this.isLoading = false;
  }

  @action private fail(error: unknown) {
    const { statusCode, message } = error as { statusCode?: number; message?: string };
    // Without a status the server was not reached, and the text is the network's.
    this.errorMessage = (statusCode && (message || this.options.failure)) || DefaultErrorMessage;
  }
}

/** A submission that is abandoned when its form goes. */
export function useSubmission(options?: SubmissionOptions) {
  const hasClosed = useHasClosed();
  const [submission] = useState(() => new Submission({ ...options, hasClosed }));
  useEffect(() => submission.Abandon, [submission]);
  return submission;
}
