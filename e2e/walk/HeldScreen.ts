import type { Page } from '@playwright/test';
import { difference, omit } from 'es-toolkit';
import type { RequestEntry } from '../../backend/dev/RequestLog';
import type { Backend } from '../../backend/startBackend';
import type { App } from '../support/App';
import type { Stop } from '../tour/stops';
import { contentInView } from './contentInView';

/** What the app tells by itself changes no screen. */
const reports = /\/(timesegments|tracking|seen|pushtoken)/;
/** They stay on display also if their request fails. */
const votes = /\/(emojis|karma|upvote|downvote|vote)\b/;
const chosenTab = /^tab (.+): chosen$/;

/** By path, the last question, whatever page of the answer it was for. */
const questionsOf = (requests: readonly RequestEntry[]) =>
  new Map(
    requests
      .filter(({ method }) => method === 'GET')
      .map(({ path, query }) => [path, JSON.stringify(omit(query, ['before', 'offset', 'limit']))]),
  );

/** The first screen of a leg, which stays open under the others. */
export class HeldScreen {
  readonly stop: Stop;
  readonly key: string | undefined;
  private readonly backend: Backend;
  private readonly openedAt = new Date().toISOString();

  constructor(stop: Stop, key: string | undefined, backend: Backend) {
    this.stop = stop;
    this.key = key;
    this.backend = backend;
  }

  /** Whether there is something to compare. */
  get hasChanged() {
    const changes = this.requestsSince(this.openedAt).filter(
      ({ method, path }) => !/^(GET|LIVE)$/.test(method) && !reports.test(path),
    );
    const hasFailed = ({ statusCode = 500 }: RequestEntry) => statusCode >= 400;
    return changes.length > 0 && !changes.some((each) => votes.test(each.path) && hasFailed(each));
  }

  /** Opens it in a page that has just started, and names what only one of the two says. */
  async compareWith(fresh: App, held: Page, patienceMs: number): Promise<string[]> {
    const startedAt = new Date().toISOString();
    await fresh.load('/_gallery');
    await this.stop.prepare?.(fresh);
    await this.stop.open(fresh, this.backend.world);
    const end = Date.now() + patienceMs;
    for (;;) {
      const [left, right] = await Promise.all([held, fresh.page].map((page) => page.evaluate(contentInView)));
      const [stale, missing] = [difference(left, right), difference(right, left)];
      if (stale.length + missing.length === 0) return [];
      if (Date.now() > end) {
        return this.hasOtherFilter(startedAt)
          ? []
          : [...stale.map((line) => `- ${line}`), ...missing.map((line) => `+ ${line}`)];
      }
      // Another tab than the first is the user's own choice, and goes with the screen.
      for (const name of stale.flatMap((line) => chosenTab.exec(line)?.[1] ?? [])) {
        const tab = fresh.page.getByRole('tab', { name, exact: true }).last();
        await tab.click({ timeout: 1000 }).catch(() => {});
      }
      await fresh.page.waitForTimeout(500);
    }
  }

  /** So is a filter, which no fresh page knows of. */
  private hasOtherFilter(freshSince: string) {
    const fresh = questionsOf(this.requestsSince(freshSince));
    const held = questionsOf(this.requestsSince(this.openedAt).filter(({ at }) => at < freshSince));
    return [...fresh].some(([path, question]) => (held.get(path) ?? question) !== question);
  }

  private requestsSince(time: string) {
    return this.backend.requests.all.filter(({ at }) => at >= time);
  }
}
