import { actionBound, computed, computedStruct, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import type { UserPassSummary } from '@/api/records/passes';
import type { FollowRecord, SkinMap, SkinRecord, UserRecord } from '@/api/records/users';
import {
  ActivityEntities,
  type FollowTypes,
  KivoGroupId,
  type SportTypes,
} from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { invariant } from '@/core/tools/invariant';
import { isSameId } from '@/core/tools/isSameId';
import { askUpToDate, type Copy, type Shown, Unsaved } from '@/core/tools/Unsaved';
import { orderedSections } from './orderedSections';

/** What the user calls a player or team, and its picture, by `passKey`. */
export type PassMap = Readonly<Record<string, Pick<UserPassSummary, 'nickname' | 'entityAvatar'>>>;

interface FollowTarget {
  entityId: Id;
  type: FollowTypes;
  sport: SportTypes;
}

/** A follow of the user's own or, with `skinId`, of that skin. */
type FollowChange = FollowTarget & { skinId?: Id | null; avatar?: string | null };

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

/** The record is kept on the device: a hole in one of its lists would fail the same views at every start. */
const entriesOf = <T>(list: readonly T[] | null | undefined): readonly T[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];

/**
 * What one user's record says: the profile and its skins, and what the user follows, belongs to and owns. It
 * knows nothing of tokens or other accounts: `AuthStore` says whose record it is.
 */
export abstract class SignedInUser {
  abstract readonly Info: UserRecord | undefined;
  abstract readonly UserId: string | null;
  abstract SetInfo(fields: Partial<UserRecord>): void;
  abstract ShowInfo(change: (info: UserRecord) => Partial<UserRecord>, thing?: string): Shown;

  /** By skin id. Replaced, never changed in place. */
  @observableRef accessor skins: SkinMap = {};
  private readonly unsavedSkins = new Unsaved<SkinMap>();
  private readonly skinsCopy: Copy<SkinMap> = {
    sent: () => this.skins,
    accept: (change) => {
      this.skins = change(this.skins);
    },
    renew: () => this.GetSkins(),
  };
  @observable accessor selectedSkinId: Id | null = null;
  @observable accessor hasFetchedSkins = false;
  /** Counts the follows made and ended: what is chosen by follows is fetched again when it changes. */
  @observable accessor forYouNonce = 0;

  /** The user as the profile shows it: with the selected skin laid over the record. */
  @computed get ProfileInfo(): UserRecord | null {
    return this.Info ? { ...this.Info, ...this.selectedSkin?.displayInfo } : null;
  }

  @computed get Avatar() {
    return this.mediaKey(this.ProfileInfo?.avatarKey);
  }

  @computed get PrimaryBanner() {
    return this.mediaKey(this.ProfileInfo?.bannerKey);
  }

  @computedStruct get ExtraBannerKeys() {
    return entriesOf(this.ProfileInfo?.extraBannerKeys);
  }

  @computed get Bio() {
    return this.ProfileInfo?.additionalInfo?.bio ?? null;
  }

  @computed get Karma() {
    return this.Info?.karma ?? 0;
  }

  @computedStruct get Flags() {
    return this.Info?.flags ?? {};
  }

  @computedStruct get FeatureFlags() {
    return this.Info?.featureFlags ?? {};
  }

  @computed get IsHost() {
    return Boolean(this.Info?.isHost);
  }

  @computed get PredictionsEnabled() {
    return Boolean(this.Info?.predictionsEnabled);
  }

  @computedStruct get ProfileSections() {
    return orderedSections(this.Info?.profileSections);
  }

  @computed get Skins() {
    return this.unsavedSkins.over(this.skins);
  }

  @computed get SelectedSkinId() {
    return this.selectedSkin ? this.selectedSkinId : null;
  }

  @computed get HasFetchedSkins() {
    return this.hasFetchedSkins;
  }

  /** Skins outlast the user's sign-out: one of somebody else is never shown. */
  @computed private get selectedSkin(): SkinRecord | null {
    const skin = this.selectedSkinId === null ? null : this.Skins[this.selectedSkinId];
    return skin?.userId === this.UserId ? skin : null;
  }

  @actionBound UpdateSkins({
    skins,
    updateSelectedSkin = false,
    ignoreActiveUpdate = false,
  }: {
    skins: SkinMap;
    /** Drops the selection of a skin that is gone, and selects the active one where none is selected. */
    updateSelectedSkin?: boolean;
    /** Leaves a user who has chosen no skin without one. */
    ignoreActiveUpdate?: boolean;
  }) {
    this.unsavedSkins.cross();
    this.skins = skins;
    this.hasFetchedSkins = true;
    if (!updateSelectedSkin) return;
    if (this.selectedSkinId !== null && !skins[this.selectedSkinId]) this.selectedSkinId = null;
    if (this.selectedSkinId === null && !ignoreActiveUpdate) {
      this.selectedSkinId = Object.values(skins).find(({ isActive }) => isActive)?.id ?? null;
    }
  }

  @actionBound AddSkin({ skin }: { skin: SkinRecord }) {
    this.skins = { ...this.skins, [skin.id]: skin };
  }

  @actionBound SetSelectedSkinId(id: Id | null) {
    this.selectedSkinId = id;
  }

  readonly GetSkins = async () => {
    const userId = this.UserId;
    if (!userId) return;
    const { skins } = await askUpToDate(() => Api.User.GetProfileSkins({ userId }));
    if (userId === this.UserId) this.UpdateSkins({ skins });
  };

  @actionBound protected clearSkins() {
    this.skins = {};
    this.selectedSkinId = null;
    this.hasFetchedSkins = false;
  }

  private mediaKey(key?: string | null) {
    return this.UserId && key ? `${this.UserId}_${key}` : null;
  }

  @computedStruct get Following(): readonly FollowRecord[] {
    return entriesOf(this.Info?.following);
  }

  readonly GetIsFollowing = ({ entityId, entityIds, type, sport, skinId }: FollowQuery) => {
    const following = skinId ? this.Skins[skinId]?.displayInfo?.following : this.Following;
    return following?.some(isFollowOf({ type, sport }, entityIds ?? [entityId])) ?? false;
  };

  /** Follows, or no longer follows. Tells the server nothing. */
  @actionBound ToggleFollow(change: FollowChange) {
    this.ShowFollow(change, !this.GetIsFollowing(change)).end(true);
  }

  /** Shows that something is followed, or no longer, before the server has answered. */
  @actionBound ShowFollow({ entityId, skinId, type, avatar, sport }: FollowChange, isFollowing: boolean) {
    invariant(entityId, 'entityId is required');
    invariant(type, 'type is required');
    invariant(sport, 'sport is required');
    const isThis = isFollowOf({ type, sport }, [entityId]);
    const follow = { entityId, sport, type, avatar, createdAt: new Date(TimeStore.Present).toISOString() };
    const change = (following: readonly FollowRecord[] = []) => {
      const others = following.filter((each) => !isThis(each));
      if (!isFollowing) return others;
      return others.length < following.length ? [...following] : [...following, follow];
    };
    this.forYouNonce += 1;
    const thing = [skinId, type, sport, entityId].join(' ');
    if (!skinId)
      return this.ShowInfo(({ following }) => ({ following: change(entriesOf(following)) }), thing);
    const changeSkin = (skins: SkinMap) => {
      const skin = skins[skinId];
      const { displayInfo } = skin ?? {};
      if (!displayInfo) return skins;
      const following = change(displayInfo.following);
      return { ...skins, [skinId]: { ...skin, displayInfo: { ...displayInfo, following } } };
    };
    return this.unsavedSkins.show(this.skinsCopy, changeSkin, thing);
  }

  @computedStruct get Groups(): readonly GroupRecord[] {
    return entriesOf(this.Info?.groups);
  }

  @computed get GroupsById(): Readonly<Record<string, GroupRecord | undefined>> {
    return Object.fromEntries(this.Groups.map((group) => [group.id, group]));
  }

  /** The product's own community. */
  @computed get IsKivoGroupMember() {
    return Boolean(this.GroupsById[KivoGroupId]);
  }

  @actionBound UpdateGroup({ groupId, groupInfo }: { groupId: Id; groupInfo: Partial<GroupRecord> }) {
    // In its place: the order is the user's own.
    const groups = this.Groups.map((group) =>
      isSameId(group.id, groupId) ? { ...group, ...groupInfo } : group,
    );
    this.SetInfo({ groups });
  }

  @computedStruct get Passes(): readonly UserPassSummary[] {
    return entriesOf(this.Info?.passes);
  }

  @actionBound UpdatePass({ userPassId, passInfo }: { userPassId: Id; passInfo: Partial<UserPassSummary> }) {
    const isThis = ({ id }: UserPassSummary) => isSameId(id, userPassId);
    // In its place: of two seasons' passes the later one names the player.
    const passes = this.Passes.some(isThis) ? this.Passes : [...this.Passes, passInfo as UserPassSummary];
    this.SetInfo({ passes: passes.map((pass) => (isThis(pass) ? { ...pass, ...passInfo } : pass)) });
  }

  /** A new season's pass has neither nickname nor picture yet: until then the former one's hold. */
  @computedStruct get UserPassMap(): PassMap {
    const map: Record<string, PassMap[string]> = {};
    for (const { entityType, sport, entityId, entityAvatar, nickname } of this.Passes) {
      const key = passKey(entityType, sport, entityId);
      map[key] = {
        entityAvatar: entityAvatar || map[key]?.entityAvatar,
        nickname: nickname || map[key]?.nickname,
      };
    }
    return map;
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
