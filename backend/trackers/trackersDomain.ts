/*
 * Answers the requests about trackers: lists for a day or a sport, one by its id, and making,
 * replacing, deleting and copying them. The handlers hold no state: each fetches the world's
 * Trackers when it runs, leaves lookup and storage to it, and sends trackers out through recordOf.
 * Lists are read for the viewer, while changes are made for the account.
 */
import type { Id, RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type {
  StatTrackerDay,
  StatTrackerGroupInfo,
  StatTrackerGroupRecord,
} from '../../src/api/records/stats';
import { briefRecord } from '../accounts/Account';
import { sportsDayOf } from '../games/sportsDay';
import { pageBefore } from '../paging';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted, shortDay } from '../wording';
import { editorRoutes } from './editorRoutes';
import { recordOf, type Tracker, Trackers, type TrackerWish } from './Trackers';

type GroupAnswer = { statTrackerGroup: StatTrackerGroupRecord };

/**
 * Two trackers match when their lines name the same keys and types in the same order: "k1 t1,k2
 * t2" differs from "k2 t2,k1 t1". Nothing else of a line is compared.
 */
const targetsOf = ({ lines }: Tracker) => lines.map(({ record }) => `${record.key} ${record.type}`).join();

function routes(route: Route, world: World): void {
  // Their seed needs past games: it waits for the first request.
  const trackers = () => world.of(Trackers);

  route('GET /stattrackers', ({ viewer, query }): { statTrackerInfo: StatTrackerDay } => {
    const today = sportsDayOf(Date.now());
    // A missing day means today. A day that cannot be parsed falls back to 0 in the header,
    // because formatting NaN as a date would throw.
    const { sport, day = today } = query;
    const groups = trackers().of(viewer, sport);
    return {
      statTrackerInfo: {
        header: day === today ? "Today's trackers" : `Trackers for ${shortDay.format(Date.parse(day) || 0)}`,
        description: 'Pick a player or a game and a number to beat, and follow it live as the plays come in.',
        statTrackerGroups: groups.filter((each) => each.day === day).map(recordOf),
      },
    };
  });

  route(
    'GET /stattrackergroups/:sport/all',
    ({ viewer, params, query }): { statTrackerGroups: StatTrackerGroupRecord[] } => ({
      statTrackerGroups: pageBefore(trackers().of(viewer, params.sport), query.before).map(recordOf),
    }),
  );

  route('GET /stattrackergroups/:id', ({ params }): GroupAnswer & { info: StatTrackerGroupInfo } => {
    const tracker = trackers().asked(params.id);
    return {
      statTrackerGroup: recordOf(tracker),
      info: {
        header: `${counted(tracker.lines.length, 'stat')} in ${tracker.sport}`,
        user: briefRecord(tracker.owner),
        instructions: 'Your own are under Trackers in the menu.',
      },
    };
  });

  // A changed tracker is a new one: whoever has its link must not find other stats behind it.
  route('POST /stattrackergroups/:sport', ({ account, params: { sport }, body }): GroupAnswer => {
    const wish = body<TrackerWish & { statTrackerGroupId: Id }>();
    const { statTrackerGroupId, stats = [], day = '', notificationType = '' } = wish;
    // A wish with an id replaces that tracker. The old one is looked up first and deleted last, so
    // if create throws, it is still there. Without an id nothing is deleted.
    const previous = statTrackerGroupId && trackers().own(account, String(statTrackerGroupId));
    const tracker = trackers().create(account, { sport, day, stats, notificationType });
    if (previous) trackers().delete(previous);
    return { statTrackerGroup: recordOf(tracker) };
  });

  route('DELETE /stattrackergroups/:id', ({ account, params }): SuccessAnswer => {
    trackers().delete(trackers().own(account, params.id));
    return { success: true };
  });

  route('PUT /stattrackergroups/:id/tail', ({ account, params }): RefusableAnswer => {
    const tracker = trackers().asked(params.id);
    const { sport, day, notificationType, lines } = tracker;
    const own = trackers().of(account, sport);
    // Compared with the account's trackers of the same sport. The day is not looked at, so equal
    // stats under another day count as tracked already. A match is told as an unsuccessful answer,
    // not thrown as an error.
    if (own.some((each) => targetsOf(each) === targetsOf(tracker))) {
      return { success: false, message: 'You are already tracking these stats' };
    }
    trackers().create(account, { sport, day, notificationType, stats: lines.map(({ record }) => record) });
    return { success: true, message: 'Added to your trackers' };
  });
}

export const trackersDomain: Domain = { routes: [routes, editorRoutes] };
