/*
 * Keeps answered questions in one in-memory list, to which ask adds and in which asked looks up. A
 * question goes through contentsFor, which builds a Question and hands it to answerTo. The seeded
 * entries have no contents until view fills them, so view has to run before recordOf where
 * contents are needed.
 */
import type { Id } from '../../src/api/records/common';
import type { IntelliSearchRecord } from '../../src/api/records/content';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { briefRecord } from '../accounts/Account';
import { hoursAgo } from '../activity/seedAnnouncements';
import { Comments } from '../comments/Comments';
import { seeded } from '../seeded';
import { found } from '../server/found';
import type { World } from '../World';
import { answerTo } from './answerTo';
import { Question } from './Question';

interface SavedAnswer extends IntelliSearchRecord {
  sport: SportTypes;
  query: string;
  hostId?: string;
  /** Of who asked. */
  isUpvoted?: boolean;
}

/** Every question that was answered, as it was answered then. */
export class SearchAnswers {
  private readonly world: World;
  /** These two are answered when they are first opened, which has a season played. */
  readonly all: SavedAnswer[] = [
    {
      id: seeded.searchId,
      query: 'Who has scored the most points over the last 10 games this season?',
      hostId: seeded.users.ines,
      impressionCount: 5400,
    },
    { id: 2, query: 'Longest winning streak on the road' },
  ].map((answer) => ({ ...answer, sport: seeded.sport, createdAt: hoursAgo(20 * answer.id) }));

  constructor(world: World) {
    this.world = world;
  }

  /** Nothing is saved of a question that is not understood. */
  ask(sport: SportTypes, query: string, hostId: string): SavedAnswer | undefined {
    const contents = this.contentsFor({ sport, query });
    if (!contents) return undefined;
    // The id is the new length of the list: with two seeded entries, the first question asked gets
    // 3. Removing an entry would make a later id repeat.
    const answer = {
      id: this.all.length + 1,
      sport,
      query,
      contents,
      hostId,
      createdAt: new Date().toISOString(),
    };
    this.all.push(answer);
    return answer;
  }

  asked(id: Id | undefined): SavedAnswer {
    return found(this.all, String(id), 'answer');
  }

  /** Somebody opens its page. */
  view(answer: SavedAnswer): void {
    // Contents are filled only when missing, so an answer that has them is not worked out again.
    // If the question is not understood they stay undefined, and the next view tries again.
    answer.contents ??= this.contentsFor(answer);
    answer.impressionCount = (answer.impressionCount ?? 0) + 1;
  }

  /**
   * The host's id and the vote are taken out of the rest, so they do not go along; the host is
   * sent as a brief record instead. Comments are counted at each call, not stored.
   */
  recordOf({ hostId = '', isUpvoted: _, ...search }: SavedAnswer): IntelliSearchRecord {
    const host = this.world.accounts.get(hostId);
    const subject = {
      entityType: ActivityEntities.IntelliSearch,
      entityId: String(search.id),
      sport: search.sport,
    };
    return {
      ...search,
      host: host && briefRecord(host),
      commentCount: this.world.of(Comments).count(subject),
    };
  }

  /**
   * Undefined from answerTo passes through, which is how ask knows that there is nothing to save.
   */
  private contentsFor({ sport, query }: Pick<SavedAnswer, 'sport' | 'query'>) {
    const nodes = answerTo(new Question(this.world, sport, query), this.world);
    return nodes && [{ nodes }];
  }
}
