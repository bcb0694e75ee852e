/*
 * Keeps the stat trackers in memory and tells their owners of lines that hit. The constructor
 * seeds the list first and only then listens for played games. Each such event looks through the
 * lines of that game and compares them with the tracker's told set, which remembers what is no
 * longer news. A wish is checked in full before it joins the list, so a refused one leaves nothing
 * behind.
 */
import { uniqBy } from 'es-toolkit';
import type { StatTrackerGroupRecord } from '../../src/api/records/stats';
import { ActivityTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Activities } from '../activity/Activities';
import type { Game } from '../games/simulator/played';
import { pathTo } from '../links';
import { listOf } from '../listOf';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { counted, shortDay } from '../wording';
import { Line, type LineWish } from './Line';
import { seedTrackers } from './seedTrackers';

/**
 * The editor offers the first as its default, so the order matters. A tracker with a value that is
 * not listed here is refused.
 */
export const notificationTypes = [
  { value: 'individual', label: 'Individual', description: 'For each stat that hits' },
  { value: 'parlay', label: 'Parlay', description: 'Once all of them have hit' },
];

export interface TrackerWish {
  sport: SportTypes;
  day: string;
  stats: readonly LineWish[];
  notificationType: string;
}

export interface Tracker extends Omit<TrackerWish, 'stats'> {
  id: number;
  owner: Account;
  createdAt: string;
  lines: Line[];
  /** Those of which the owner needs no news. */
  told: Set<Line>;
}

/** Everybody's stat trackers, the newest first. Their owners hear of what hits. */
export class Trackers {
  private readonly world: World;
  private all: Tracker[] = [];
  private lastId = 0;
  private lastTime = 0;

  constructor(world: World) {
    this.world = world;
    // Seeded lines all count as told, so they bring no news, even those of a game that is still
    // being played.
    seedTrackers(world, (owner, wish, time) => {
      const tracker = this.create(owner, wish, time);
      tracker.told = new Set(tracker.lines);
    });
    world.schedule.events.on('played', (game) => this.tellOfHits(game));
  }

  of(account: Account | undefined, sport: string | undefined): Tracker[] {
    return this.all.filter((each) => each.owner === account && each.sport === sport);
  }

  asked(id: string): Tracker {
    return found(this.all, id, 'tracker');
  }

  own(account: Account, id: string): Tracker {
    const tracker = this.asked(id);
    if (tracker.owner !== account) throw new Refusal(403, 'That is not your tracker.');
    return tracker;
  }

  create(owner: Account, { stats, ...wish }: TrackerWish, time = Date.now()): Tracker {
    // Lines with the same record key are one line, and the first of them stays. Were both kept,
    // one stat would count twice towards a parlay.
    const lines = uniqBy(
      listOf(stats).map((stat) => new Line(this.world, wish.sport, stat)),
      ({ record }) => record.key,
    );
    if (lines.length === 0) throw new Refusal(400, 'A tracker needs a stat.');
    if (lines.some(({ match }) => match.game.day !== wish.day)) {
      throw new Refusal(400, 'All its games must be on the day of the tracker.');
    }
    if (!notificationTypes.some(({ value }) => value === wish.notificationType)) {
      throw new Refusal(400, 'There is no such kind of notification.');
    }
    // Pages are cut by time, so no two trackers share one.
    this.lastTime = Math.max(time, this.lastTime + 1);
    // With lastTime at 1000, a time of 1000 or of 400 becomes 1001. Trackers with given times must
    // therefore be created oldest first, or they lose those times.
    const createdAt = new Date(this.lastTime).toISOString();
    // What has hit before the tracker exists is no news, but it still counts towards a complete
    // parlay.
    const told = new Set(lines.filter(({ hasHit }) => hasHit));
    // The wish is spread first, so that the fields set here win over any of the same name in it.
    const tracker = { ...wish, id: ++this.lastId, owner, createdAt, lines, told };
    this.all.unshift(tracker);
    return tracker;
  }

  delete(tracker: Tracker): void {
    this.all = this.all.filter((each) => each !== tracker);
  }

  private tellOfHits(game: Game): void {
    for (const { id, sport, owner, lines, told, notificationType } of this.all) {
      // Games are compared by identity, so the event must carry the same object that the match
      // holds.
      const hits = lines.filter((line) => line.match.game === game && !told.has(line) && line.hasHit);
      for (const line of hits) told.add(line);
      // The new hits are needed as well as the full set: without them a parlay that is already
      // complete would be announced again at every event. Of three lines with one told at
      // creation, the news comes with the last of the other two.
      const isComplete = hits.length > 0 && told.size === lines.length;
      const ofParlay = isComplete ? [`Your parlay of ${counted(lines.length, 'stat')} hit`] : [];
      const news = notificationType === 'parlay' ? ofParlay : hits.map(({ text }) => `${text} hit`);
      for (const display of news) {
        const additionalInfo = { display, path: pathTo('StatTrackerGroup', id, sport) };
        this.world.of(Activities).notify(owner, { type: ActivityTypes.General, additionalInfo }, display);
      }
    }
  }
}

/**
 * Each line's record is worked out during this call, so the result shows the moment at which it
 * was made and does not follow the game.
 */
export function recordOf(tracker: Tracker): StatTrackerGroupRecord {
  const { id, owner, sport, day, notificationType, createdAt, lines } = tracker;
  return {
    ...{ id, sport, day, notificationType, createdAt },
    userId: owner.user.id,
    dayDisplay: shortDay.format(Date.parse(day)),
    notificationLabel: notificationTypes.find(({ value }) => value === notificationType)?.label,
    stats: lines.map(({ record }) => record),
  };
}
