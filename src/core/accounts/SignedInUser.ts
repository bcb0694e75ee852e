import { actionBound, computed, computedStruct, observable } from 'mobx';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { UserPassSummary } from '@/api/records/passes';
import type { FollowRecord } from '@/api/records/users';
import {
  ActivityEntities,
  type FollowTypes,
  KivoGroupId,
  type SportTypes,
} from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';
import { isSameId } from '@/core/tools/isSameId';
import { UserProfile } from './UserProfile';

/** What the user calls a player or team, and its picture, by `passKey`. */
export type PassMap = Readonly<Record<string, Pick<UserPassSummary, 'nickname' | 'entityAvatar'>>>;

interface FollowTarget {
  entityId: Id;
  type: FollowTypes;
  sport: SportTypes;
}

interface FollowQuery extends Omit<FollowTarget, 'entityId'> {
  entityId?: Id | null;
  /** In place of `entityId`: whether any of them is followed. */
  entityIds?: readonly (Id | null | undefined)[] | null;
  /** Asks about this skin's follows in place of the user's. */
  skinId?: Id | null;
}

/** A row about a player or team carries the entity's id beside its own. */
interface PlayerIds {
  sport: SportTypes;
  id?: Id;
  playerId?: Id;
}

interface TeamIds {
  sport: SportTypes;
  id?: Id;
  teamId?: Id;
}

export const passKey = (entityType: ActivityEntities, sport: SportTypes, entityId?: Id) =>
  `${entityType}_${sport}_${entityId}`;

const isFollowOf =
  ({ type, sport }: Pick<FollowTarget, 'type' | 'sport'>, entityIds: readonly (Id | null | undefined)[]) =>
  (follow: FollowRecord) =>
    follow.type === type && follow.sport === sport && entityIds.some((id) => isSameId(follow.entityId, id));

/** The changed record goes to the end, a new one if there was none. */
function changeRecord<T extends { id: Id }>(records: readonly T[], id: Id, changes: Partial<T>): T[] {
  const record = records.find((each) => isSameId(each.id, id));
  return [...records.filter((each) => each !== record), { ...record, ...changes } as T];
}

/** What the signed-in user follows, belongs to and owns. */
export abstract class SignedInUser extends UserProfile {
  /** Counts the follows made and undone: what is chosen by follows is fetched again when it changes. */
  @observable accessor forYouNonce = 0;

  @computedStruct get Following(): readonly FollowRecord[] {
    return this.Info?.following ?? [];
  }

  readonly GetIsFollowing = ({ entityId, entityIds, type, sport, skinId }: FollowQuery) => {
    const following = skinId ? this.skins[skinId]?.displayInfo?.following : this.Following;
    return following?.some(isFollowOf({ type, sport }, entityIds ?? [entityId])) ?? false;
  };

  /** Follows, or no longer follows. Tells the server nothing: a caller whose request fails calls it again. */
  @actionBound ToggleFollow({
    entityId,
    skinId,
    type,
    avatar,
    sport,
  }: FollowTarget & { skinId?: Id | null; avatar?: string | null }) {
    invariant(entityId, 'entityId is required');
    invariant(type, 'type is required');
    invariant(sport, 'sport is required');
    const isThis = isFollowOf({ type, sport }, [entityId]);
    const toggle = (following: readonly FollowRecord[] = []) => {
      const others = following.filter((follow) => !isThis(follow));
      if (others.length < following.length) return others;
      return [...others, { entityId, sport, type, avatar, createdAt: new Date().toISOString() }];
    };
    if (skinId) {
      const skin = this.skins[skinId];
      const displayInfo = skin?.displayInfo;
      if (displayInfo) {
        const following = toggle(displayInfo.following);
        this.AddSkin({ skin: { ...skin, displayInfo: { ...displayInfo, following } } });
      }
    } else {
      this.SetInfo({ following: toggle(this.Following) });
    }
    this.forYouNonce += 1;
  }

  @computedStruct get Groups(): readonly GroupRecord[] {
    return this.Info?.groups ?? [];
  }

  @computed get GroupsById(): Readonly<Record<string, GroupRecord | undefined>> {
    return Object.fromEntries(this.Groups.map((group) => [group.id, group]));
  }

  /** The product's own community. */
  @computed get IsKivoGroupMember() {
    return Boolean(this.GroupsById[KivoGroupId]);
  }

  @actionBound UpdateGroup({ groupId, groupInfo }: { groupId: Id; groupInfo: Partial<GroupRecord> }) {
    if (this.GroupsById[groupId]) this.SetInfo({ groups: changeRecord(this.Groups, groupId, groupInfo) });
  }

  @computedStruct get Passes(): readonly UserPassSummary[] {
    return this.Info?.passes ?? [];
  }

  @actionBound UpdatePass({ userPassId, passInfo }: { userPassId: Id; passInfo: Partial<UserPassSummary> }) {
    this.SetInfo({ passes: changeRecord(this.Passes, userPassId, passInfo) });
  }

  @computedStruct get UserPassMap(): PassMap {
    return Object.fromEntries(
      this.Passes.map(({ entityType, sport, entityId, entityAvatar, nickname }) => [
        passKey(entityType, sport, entityId),
        { entityAvatar, nickname },
      ]),
    );
  }

  @computedStruct get EntityContextInfo() {
    return { passMap: this.UserPassMap };
  }

  readonly GetPlayerPassNickname = (player?: PlayerIds | null) => this.playerPass(player)?.nickname ?? null;

  readonly GetPlayerPassEntityAvatar = (player?: PlayerIds | null) =>
    this.playerPass(player)?.entityAvatar ?? null;

  readonly GetTeamPassEntityAvatar = (team?: TeamIds | null) =>
    (team && this.UserPassMap[passKey(ActivityEntities.Team, team.sport, team.id || team.teamId)])
      ?.entityAvatar ?? null;

  private playerPass(player?: PlayerIds | null) {
    return (
      player && this.UserPassMap[passKey(ActivityEntities.Player, player.sport, player.playerId || player.id)]
    );
  }
}
