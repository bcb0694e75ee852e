/*
 * Gathers the header data that player and team pages share: followers, passes, rankings, season
 * choices and what the viewer has. Callers spread the inner fields into their own record and send
 * the season and pass info beside it. Counts are worked out from the accounts and passes on each
 * call.
 */
import type { SeasonOption, UserPassInfo } from '../../src/api/records/stats';
import { ActivityEntities, CareerSeasonKey, FollowTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Player, Team } from '../directory/Directory';
import { Subscriptions } from '../notifications/Subscriptions';
import { Passes } from '../passes/Passes';
import { Seasons } from '../seasons/Seasons';
import type { World } from '../World';

/** What the header of a page shows of a player and of a team alike: fields of the record, and beside it. */
export function headOf(world: World, who: Player | Team, season: string | undefined, viewer?: Account) {
  const seasons = world.of(Seasons);
  // Only a player has a position, and this one check decides each type and label below.
  const isPlayer = 'position' in who;
  const subject = {
    sport: who.sport,
    entityId: who.id,
    entityType: isPlayer ? ActivityEntities.Player : ActivityEntities.Team,
  };
  const followType = isPlayer ? FollowTypes.Player : FollowTypes.Team;
  // The type is compared along with the id, so a player and a team with the same number are not
  // mixed up.
  const followers = world.accounts.all.filter(({ user }) =>
    user.following.some(({ type, entityId }) => type === followType && entityId === who.id),
  );
  const rankings = seasons.rankingsOf(who, season);
  const seasonInfo: SeasonOption[] = [
    ...seasons.years.map((id) => ({ id, label: String(id) })),
    { id: CareerSeasonKey, label: isPlayer ? 'Career' : 'All time', isCareer: true },
  ];
  const passes = world.of(Passes).ofEntity(who, seasons.yearOf(season));
  // Without a viewer no owner matches, so hasPass is false.
  const userPassInfo: UserPassInfo = { hasPass: passes.some(({ owner }) => owner === viewer) };
  return {
    fields: {
      followCount: followers.length,
      passCount: passes.length,
      rankings: season === CareerSeasonKey ? { alltimeRanking: rankings.primaryRanking } : rankings,
      isNotificationsEnabled: Boolean(viewer && world.of(Subscriptions).find(viewer, subject)),
    },
    seasonInfo,
    userPassInfo,
  };
}
