/*
 * Makes the first trackers by handing wishes to the create function it is given. Three stand on
 * the first match of each of three past days, two on the live game. The calls run from the oldest
 * game to the newest, because Trackers moves a time that is not later than the last one.
 */
import type { Account } from '../accounts/Account';
import type { Match } from '../games/simulator/Match';
import { addDays } from '../games/sportsDay';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { LineWish } from './Line';
import type { TrackerWish } from './Trackers';

const { sport, users } = seeded;

/**
 * Callers take the first few of these, so the order decides what a short tracker holds. The home
 * team needs at least five players and the away team three.
 */
function linesOf({ game, home, away }: Match): LineWish[] {
  const gameId = game.id;
  return [
    { gameId, entityId: home.players[0].id, statType: 'pts', type: 'over', value: 17.5 },
    { gameId, entityId: away.players[0].id, statType: 'ast', type: 'over', value: 2.5 },
    { gameId, statType: 'spread', type: 'awayCover', value: -3.5 },
    { gameId, entityId: home.players[4].id, statType: 'reb', type: 'under', value: 8.5 },
    { gameId, entityId: away.players[1].id, statType: 'pra', type: 'over', value: 21.5 },
    { gameId, entityId: away.players[2].id, statType: 'tpm', type: 'over', value: 1.5 },
    { gameId, statType: 'moneyline', type: 'homeCover', value: -0.5 },
  ];
}

/** mara's of the last days and of the live game, and last a long one of theo's. Oldest first. */
export function seedTrackers(
  { schedule, accounts }: World,
  create: (owner: Account, wish: TrackerWish, time: number) => void,
): void {
  const add = (userId: string, match: Match, count: number, notificationType: string) => {
    const { day, dateTime } = match.game;
    const wish = { sport, day: day ?? '', stats: linesOf(match).slice(0, count), notificationType };
    // The tracker is dated one hour before its game begins.
    create(accounts.asked(userId), wish, Date.parse(dateTime) - 3_600_000);
  };
  // Three days back gives 4 lines, two days 3 lines as a parlay, and one day 2 lines. Each of
  // those days must have a match.
  for (const back of [3, 2, 1]) {
    const [match] = schedule.matchesOn(sport, addDays(schedule.archive.firstDay, -back), Date.now());
    add(users.mara, match, back + 1, back === 2 ? 'parlay' : 'individual');
  }
  const live = schedule.asked(seeded.liveGame);
  add(users.mara, live, 4, 'individual');
  add(users.theo, live, 7, 'parlay');
}
