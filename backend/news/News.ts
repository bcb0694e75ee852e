import type { NewsRecord } from '../../src/api/records/news';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Comments } from '../comments/Comments';
import { found } from '../server/found';
import type { World } from '../World';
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
    const item = found(this.items, newsId, 'report');
    const commentCount = this.world
      .of(Comments)
      .count({ entityType: ActivityEntities.News, entityId: newsId });
    return { ...item, commentCount };
  }
}
