/*
 * Turns one entry of the seed into account fields. Team keys and player ids are looked up in the
 * directory and become follow records, teams before players; the other fields are copied, derived
 * from the entry or fixed.
 */
import type { FollowRecord } from '../../src/api/records/users';
import { FollowTypes, type SportTypes } from '../../src/constants/SharedConstants';
import type { Directory, Player, Team } from '../directory/Directory';
import { seededGroupsOf } from '../groups/seedGroups';
import { toRichText } from '../richText';
import type { User } from './Account';
import type { SeedUser } from './seedUsers';

/** What a person of the seed has beyond what everybody gets who signs up. */
export function seededFieldsOf(seed: SeedUser, directory: Directory): Partial<User> {
  // A key that the directory does not know becomes an empty array, which `flatMap` drops, so it is
  // skipped.
  const teams = Object.entries(seed.follows ?? {}).flatMap(([sport, keys = []]) =>
    keys.flatMap((key) => directory.teamByKey(sport, key) ?? []),
  );
  const players = (seed.followsPlayerIds ?? []).flatMap((id) => directory.players.get(id) ?? []);
  const follow =
    (type: FollowTypes) =>
    ({ id, sport, avatar }: Team | Player): FollowRecord => ({
      entityId: id,
      sport,
      type,
      avatar,
      createdAt: new Date().toISOString(),
    });
  // An empty bio or a missing theme spreads to nothing, so its key is absent from
  // `additionalInfo`. Karma of 1280 turns `userSuperUpvote` on, 342 leaves it off.
  return {
    name: seed.name,
    avatarKey: seed.userName,
    emblemIds: seed.emblemIds,
    bannerKey: `${seed.userName}banner`,
    additionalInfo: {
      ...(seed.bio && { bio: toRichText(seed.bio) }),
      ...(seed.theme && { themeInfo: seed.theme }),
    },
    following: [...teams.map(follow(FollowTypes.Team)), ...players.map(follow(FollowTypes.Player))],
    sportPriority: Object.keys(seed.follows ?? {}) as SportTypes[],
    groups: seededGroupsOf(seed.userName),
    featureFlags: { userSuperUpvote: seed.karma >= 1000 },
    flags: seed.flags ?? {},
    karma: seed.karma,
    predictionsEnabled: Boolean(seed.predictionsEnabled),
    virtualCurrencyBalance: 500,
  };
}
