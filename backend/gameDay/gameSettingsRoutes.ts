/*
 * Keeps what an account has set for a single game: whether it checked in and whether it muted the
 * alerts. Both are sets of game ids per account, held in memory and shared by the routes below.
 * The settings route combines them with the stored subscriptions into what the game page shows,
 * and the other routes change them or respect them. A staff route sends a notification about a
 * live game to every account that has not muted it.
 */
import type { RefusableAnswer } from '../../src/api/records/common';
import type { GameSettings } from '../../src/api/records/games';
import { ActivityEntities, ActivityTypes, KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Activities } from '../activity/Activities';
import type { Match } from '../games/simulator/Match';
import { Karma } from '../karma/Karma';
import { type Subject, Subscriptions } from '../notifications/Subscriptions';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';

const checkInKarma = 25;
/**
 * Check-in opens twelve hours before the start, so a game at 20:00 opens after 08:00. It closes
 * when the game is over, not at a fixed time.
 */
const doorsOpenMs = 12 * 3_600_000;
const freshForMs = 10 * 60_000;

const isOpenForCheckIn = ({ game, isOver }: Match) =>
  !isOver && Date.now() > Date.parse(game.dateTime) - doorsOpenMs;

/** What a person has set for one game. */
export function gameSettingsRoutes(route: Route, world: World): void {
  const checkIns = new PerAccount(() => new Set<number>());
  const subscriptions = world.of(Subscriptions);
  const muted = new PerAccount(() => new Set<number>());

  // A subscription to the game itself counts even if the game is muted. One to either team counts
  // only while it is not, which lets a person silence one game and keep the team.
  function hasAlerts(account: Account, { game }: Match) {
    const isToldOf = (entityType: Subject['entityType'], entityId: number) =>
      subscriptions.find(account, { sport: game.sport, entityType, entityId }) !== undefined;
    const teamIds = [game.awayTeam.id, game.homeTeam.id];
    return (
      isToldOf(ActivityEntities.Game, game.id) ||
      (teamIds.some((id) => isToldOf(ActivityEntities.Team, id)) && !muted.of(account).has(game.id))
    );
  }

  route('GET /games/:gameId/sport/:sport/settings', ({ params, viewer }): { settings: GameSettings } => {
    const match = world.schedule.asked(params);
    if (!viewer) return { settings: {} };
    const isCheckedIn = checkIns.of(viewer).has(match.game.id);
    return {
      settings: {
        isCheckedIn,
        checkInDisplay: isCheckedIn ? 'Checked in' : `Earn ${checkInKarma} karma`,
        showCheckInButton: isCheckedIn || isOpenForCheckIn(match),
        isAlertsEnabled: hasAlerts(viewer, match),
        showNotificationsButton: !match.isOver,
      },
    };
  });

  // The stadiums are on no map: any position will do, if it is recent.
  route('POST /games/:gameId/sport/:sport/checkin', ({ params, account, body }): RefusableAnswer => {
    const match = world.schedule.asked(params);
    const gameId = match.game.id;
    const {
      latitude,
      longitude,
      timestamp = 0,
    } = body<Record<'latitude' | 'longitude' | 'timestamp', number>>();
    // This comes first so that a repeated check-in succeeds without booking karma again, even when
    // the game is over by then.
    if (checkIns.of(account).has(gameId)) return { success: true, message: 'You are checked in already' };
    if (!isOpenForCheckIn(match)) return { success: false, message: 'Check-in is closed for this game.' };
    // A missing timestamp counts as 0 and is far too old. The age is tested in negated form
    // because a timestamp that is no number makes the comparison false, and so is refused as well.
    // Coordinates sent as strings are refused, since Number.isFinite does not convert.
    if (![latitude, longitude].every(Number.isFinite) || !(Date.now() - timestamp < freshForMs)) {
      return { success: false, message: 'We could not tell where you are. Please try again.' };
    }
    // Nothing is awaited between the check above and this line, so two requests cannot both get
    // past it and earn the karma twice.
    checkIns.of(account).add(gameId);
    world.of(Karma).book({
      account,
      amount: checkInKarma,
      type: KarmaTypes.General,
      gameId,
      display: 'Checked in at a game',
    });
    return { success: true, message: `Checked in: ${checkInKarma} karma for you` };
  });

  route('PUT /games/:gameId/sport/:sport/mutenotifications', ({ params, viewer }): { message: string } => {
    const { game } = world.schedule.asked(params);
    // Slow mode asks for this, and is open to guests.
    if (!viewer) return { message: 'You get no notifications while you are logged out' };
    // Both steps are needed: the mute silences alerts that come through a team, while a
    // subscription to the game would outweigh the mute and has to be removed.
    muted.of(viewer).add(game.id);
    subscriptions.remove(viewer, { sport: game.sport, entityType: ActivityEntities.Game, entityId: game.id });
    return { message: 'Notifications muted for this game' };
  });

  route('POST /games/:gameId/sport/:sport/kivomoment', ({ params, account }): { message: string } => {
    if (!account.user.flags.isAdmin) throw new Refusal(403, 'Only staff can send a Kivo Moment.');
    const match = world.schedule.asked(params);
    // The comparison is by identity, so the live list has to hold the very object that the lookup
    // returns.
    if (!world.schedule.live.includes(match)) throw new Refusal(400, 'This game is not live.');
    const { id, sport, awayTeam, homeTeam, metadata } = match.game;
    // A game with a title of its own goes by that, any other by its teams, away side first.
    const body = metadata?.title ?? `${awayTeam.shortName} @ ${homeTeam.shortName}`;
    // Subscriptions play no part here: everyone but the sender is told, except those who muted
    // this game.
    const told = world.accounts.all.filter((other) => other !== account && !muted.of(other).has(id));
    const activity = {
      type: ActivityTypes.Notification,
      entity: ActivityEntities.Game,
      contentId: id,
      sport,
      additionalInfo: { title: 'Kivo Moment', body },
    };
    for (const other of told) world.of(Activities).notify(other, activity, `Kivo Moment: ${body}`);
    return { message: `Sent to ${told.length} people` };
  });
}
