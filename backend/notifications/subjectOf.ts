/*
 * Works out the sport, kind and entity that a request is about. The breakout in the query goes
 * before the one in the body, and one that is not in `breakouts` is refused.
 */
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Refusal } from '../server/Refusal';
import type { Asked } from '../server/Route';
import type { Subject } from './Subscriptions';
import { breakouts } from './seedOptions';

type Request = Pick<Asked, 'query' | 'body'> & { params: Pick<Subject, 'sport'> & { entityId?: string } };

/** What a request is about. Without a breakout that is the sport itself. */
export function subjectOf({ params: { sport, entityId = sport }, query, body }: Request): Subject {
  const asked = query.breakout ?? body<{ breakout: string }>()?.breakout ?? ActivityEntities.Sport;
  const entityType = breakouts.find(({ id }) => id === asked)?.id;
  if (!entityType) throw new Refusal(400, 'There are no notifications of that kind.');
  // Ids in digits become numbers, so "12" gives 12. A sport's name gives NaN and stays text, and
  // so does "0", because 0 is falsy.
  return { sport, entityType, entityId: Number(entityId) || entityId };
}
