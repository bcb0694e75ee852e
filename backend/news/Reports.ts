import type { NewsRecord } from '../../src/api/records/news';
import type { World } from '../World';
import { gameIdOfReport, reportsOf } from './reportsOf';
import { seedNews } from './seedNews';

/** Every report as it was written. `News` adds how it is talked about. */
export class Reports {
  /** Those about no game. */
  readonly general: readonly NewsRecord[];
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
    this.general = seedNews(world.directory);
  }

  find(newsId: string): NewsRecord | undefined {
    const match = this.world.schedule.match(gameIdOfReport(Number(newsId)));
    return [...this.general, ...(match ? reportsOf(match) : [])].find(({ id }) => String(id) === newsId);
  }
}
