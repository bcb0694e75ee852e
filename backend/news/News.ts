/*
 * Hands out reports together with how they stand now. `Reports` and `reportsOf` supply them as
 * written, and both public methods pass them through `withTalk`, which adds the sports day and the
 * number of comments to a copy.
 */
import { orderBy } from 'es-toolkit';
import type { NewsRecord } from '../../src/api/records/news';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Comments } from '../comments/Comments';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { Reports } from './Reports';
import { reportsOf } from './reportsOf';

/** The reports about players and teams. */
export class News {
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  asked(newsId: string): NewsRecord {
    const report = this.world.of(Reports).find(newsId);
    if (!report) throw new Refusal(404, 'There is no such report.');
    return this.withTalk(report);
  }

  /** What is written about these games, newest first. `isCurrent` adds the other news of their sports. */
  around(matches: readonly Match[], { isCurrent = false } = {}): NewsRecord[] {
    // Without `isCurrent` this is empty, and only the reports of the given games remain.
    const others = this.world
      .of(Reports)
      .general.filter(({ sport }) => isCurrent && matches.some(({ game }) => game.sport === sport));
    const all = [...others, ...matches.flatMap(reportsOf)];
    // The times are ISO strings in UTC, so their order as text is their order in time.
    return orderBy(all, ['createdAt'], ['desc']).map((item) => this.withTalk(item));
  }

  /**
   * Counted at each call, so a new comment shows the next time a report is asked for.
   */
  private withTalk(item: NewsRecord): NewsRecord {
    const subject = { entityType: ActivityEntities.News, entityId: String(item.id) };
    return {
      ...item,
      day: sportsDayOf(Date.parse(item.createdAt ?? '')),
      commentCount: this.world.of(Comments).count(subject),
    };
  }
}
