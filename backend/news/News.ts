import { orderBy } from 'es-toolkit';
import type { NewsRecord } from '../../src/api/records/news';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Comments } from '../comments/Comments';
import type { Match } from '../games/simulator/Match';
import { sportsDayOf } from '../games/sportsDay';
import { found } from '../server/found';
import type { World } from '../World';
import { gameIdOfReport, reportsOf } from './reportsOf';
import { seedNews } from './seedNews';

/** The reports about players and teams. */
export class News {
  private readonly world: World;
  private readonly items: NewsRecord[];

  constructor(world: World) {
    this.world = world;
    this.items = seedNews(world.directory);
  }

  asked(newsId: string): NewsRecord {
    const match = this.world.schedule.match(gameIdOfReport(Number(newsId)));
    return this.withTalk(found([...this.items, ...(match ? reportsOf(match) : [])], newsId, 'report'));
  }

  /** What is written about these games, newest first. `isCurrent` adds the other news of their sports. */
  around(matches: readonly Match[], { isCurrent = false } = {}): NewsRecord[] {
    const others = this.items.filter(
      ({ sport }) => isCurrent && matches.some(({ game }) => game.sport === sport),
    );
    const all = [...others, ...matches.flatMap(reportsOf)];
    return orderBy(all, ['createdAt'], ['desc']).map((item) => this.withTalk(item));
  }

  private withTalk(item: NewsRecord): NewsRecord {
    const subject = { entityType: ActivityEntities.News, entityId: String(item.id) };
    return {
      ...item,
      day: sportsDayOf(Date.parse(item.createdAt ?? '')),
      commentCount: this.world.of(Comments).count(subject),
    };
  }
}
