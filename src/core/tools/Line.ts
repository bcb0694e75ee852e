import { noop } from 'es-toolkit';

/** For what must reach the server in its order: one request at a time. */
export class Line {
  private last: Promise<unknown> = Promise.resolve();
  private length = 0;
  private numEnded = 0;

  /** Runs `work` once all before it has ended, however that went. Whoever is signed in by then: see `Api.Bind`. */
  Add<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = this.numEnded === this.length ? work() : this.last.then(work);
    this.length += 1;
    this.last = result.catch(noop).then(() => {
      this.numEnded += 1;
    });
    return result;
  }

  /** Ends once nothing waits or is under way. Answers how much there ever was. */
  async Settled(): Promise<number> {
    const { length } = this;
    await this.last;
    return length === this.length ? length : this.Settled();
  }
}
