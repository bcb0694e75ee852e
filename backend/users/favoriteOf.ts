/*
 * Fills in a follow with the name, picture and colour of what is followed. The type decides where
 * the id is looked up, so at most one of the three lookups finds something.
 */
import type { FavoriteRecord, FollowRecord } from '../../src/api/records/users';
import { FollowTypes } from '../../src/constants/SharedConstants';
import type { Directory } from '../directory/Directory';
import { Refusal } from '../server/Refusal';
import { tagsOf } from '../tags/tagRulesOf';

/** A follow with what its row or tile shows. */
export function favoriteOf(directory: Directory, follow: FollowRecord): FavoriteRecord {
  const { type, sport } = follow;
  const id = Number(follow.entityId);
  const player = type === FollowTypes.Player ? directory.players.get(id) : undefined;
  const team = type === FollowTypes.Team ? directory.teams.get(id) : undefined;
  const tag = type === FollowTypes.Tag ? tagsOf(sport).find((each) => each.id === id) : undefined;
  // The name also serves as proof that the thing exists: without one the follow is refused. A tag
  // has no picture, so its avatar is null.
  const name = player?.displayName ?? team?.name ?? tag?.label;
  if (!name) throw new Refusal(404, `There is no ${type} ${id}`);
  return {
    ...follow,
    name,
    avatar: (player ?? team)?.avatar ?? null,
    backgroundColor: player?.backgroundColor,
    tag,
  };
}
