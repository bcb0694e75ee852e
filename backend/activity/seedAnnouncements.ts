/*
 * Supplies the notices that are the same for everybody, and the clock for seeded times.
 * Announcements are dated once, when the module loads, at 26, 216, 406 hours ago and so on.
 * Notifications are built from the schedule at each call, so they follow the games as they stand.
 */
import type { ActivityDetails, ActivityRecord } from '../../src/api/records/activity';
import { ActivityEntities, ActivityTypes } from '../../src/constants/SharedConstants';
import { pathTo } from '../links';
import { toRichText } from '../richText';
import { seeded } from '../seeded';
import type { World } from '../World';

/**
 * Takes fractions: 2.5 hours are 9,000,000 milliseconds. The fixed UTC format lets callers order
 * these times as plain strings.
 */
export const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

/** What the service tells everybody, the latest first. */
export const announcements = [
  'Playoff brackets open on Friday.',
  'Trackers are here: pick a stat and a number to beat, and follow it live :fire',
  'Golf has a new leaderboard, with every stroke of the last round.',
  'You can now slow a game down to match your stream.',
  'Groups have slow mode. Moderators find it in the settings.',
  'Welcome to a new season on Kivo.',
].map(
  (text, index): ActivityRecord => ({
    id: `a${index + 1}`,
    type: ActivityTypes.Announcement,
    bumpedAt: hoursAgo(26 + index * 190),
    additionalInfo: { content: toRichText(text) },
  }),
);

/** The starts and ends of today's games in a few sports, the latest first. */
export function notificationsOf({ schedule }: World): ActivityRecord[] {
  const { NBA, NHL, MLB, NFL, Soccer } = seeded.games;
  // Two games for each of five sports make ten notifications.
  return [NBA, NHL, MLB, NFL, Soccer]
    .flatMap(({ live, final }) => [live, final])
    .map((key): ActivityRecord => {
      const { id, sport, homeTeam, awayTeam, ...game } = schedule.asked(key).game;
      // The away team stands first, as in the title.
      const score = `${awayTeam.key} ${game.awayTeamScore}, ${homeTeam.key} ${game.homeTeamScore}`;
      const additionalInfo: ActivityDetails = {
        title: `${awayTeam.shortName} at ${homeTeam.shortName}`,
        body: game.gameEndDateTime ? `Final: ${score}` : 'Under way now',
        entity: ActivityEntities.Team,
        avatar: homeTeam.avatar ?? undefined,
        path: pathTo('Game', id, sport),
      };
      // A game that has ended is dated by its end, and one still running by its start.
      const bumpedAt = game.gameEndDateTime ?? game.dateTime;
      // The letter keeps a game's number apart from announcement ids such as a1.
      return { id: `n${id}`, type: ActivityTypes.Notification, bumpedAt, additionalInfo };
    })
    .sort((a, b) => b.bumpedAt.localeCompare(a.bumpedAt));
}
