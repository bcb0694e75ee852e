/*
 * Carries the requests about passes: reading, minting, reselling and customizing them, along with
 * their shop, earnings, leaderboards, booster cards and entity rank orders. A method sends one
 * request through the verbs inherited from DalBase and usually narrows the answer to named fields
 * with `pick`. No state is held here, so paging works only if the caller hands back its own
 * position, and a changed pass has to be updated or fetched again by the caller. Several writes
 * can be refused without failing as requests, in which case the reason comes back as a message in
 * the result.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type {
  Day,
  Id,
  OpaqueRecord,
  OptionRecord,
  RefusableAnswer,
  Season,
  SuccessAnswer,
} from '@/api/records/common';
import type {
  BoosterCardInfo,
  EntityRankOrder,
  EntityRankOrderConfig,
  EntityRankOrderEntry,
  PassCustomization,
  PassDayEarnings,
  PassEarningsBreakdown,
  PassHolder,
  PassInfo,
  PassLeaderboard,
  PassMessageAction,
  PassShopItem,
  PassShopSection,
  UserPassRecord,
} from '@/api/records/passes';
import { pick } from '@/api/tools/pick';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';

/**
 * The argument shared by calls that concern one existing pass; other argument types are built on
 * it with `&`.
 */
interface Pass {
  userPassId: Id;
}

/**
 * Names an entity by sport, type and id together, with an optional season. Calls that concern a
 * whole type of entity drop `entityId` with `Omit`.
 */
interface EntitySeason {
  sport: SportTypes;
  season?: Season | null;
  entityType: ActivityEntities;
  entityId: Id;
}

export class UserPassDal extends DalBase {
  GetUserPassById = async ({ userPassId }: Pass) => {
    const body = await this.Get<{ pass: UserPassRecord; info: PassInfo }>(path`/userpasses/${userPassId}`);
    return pick(body, 'pass', 'info');
  };

  /**
   * Yields the pass alone, without the `info` that the plain read by id also returns.
   */
  GetUserPassEmbed = async ({ userPassId }: Pass) =>
    pick(await this.Get<{ pass: UserPassRecord }>(path`/userpasses/${userPassId}/embed`), 'pass');

  /** The pass that is shown for the signed-in user and that entity, if any. */
  GetUserPassInfo = async ({ entityType, entityId, season, sport }: EntitySeason) => {
    // `pass` may be null or absent while `info` is still there, so having no pass is a normal
    // answer and not an error.
    const body = await this.Get<{ pass?: UserPassRecord | null; info: PassInfo }>(
      path`/userpasses/${sport}/type/${entityType}/entity/${entityId}/active`,
      { params: { season } },
    );
    return pick(body, 'pass', 'info');
  };

  /** Of one entity, or of all of the type. `before` is the number of rows held. */
  GetUserPassLeaderboard = async (
    args: Omit<EntitySeason, 'entityId'> & {
      entityId?: Id | null;
      before?: number;
      sort?: string;
      rarity?: string;
    },
  ) => {
    const { sport, season, entityType, entityId, before, sort, rarity } = args;
    // The test is for truthiness, so null and undefined both lead to the board of the whole type.
    // With `entityId` 12 the path ends in `/entity/12/leaderboard`; without one it ends in
    // `/leaderboard` right after the type.
    const leaderboard = entityId
      ? path`/userpasses/${sport}/type/${entityType}/entity/${entityId}/leaderboard`
      : path`/userpasses/${sport}/type/${entityType}/leaderboard`;
    // The body is returned whole, without `pick`, so a field added to the answer reaches callers
    // at once.
    return this.Get<PassLeaderboard>(leaderboard, { params: { season, before, sort, rarity } });
  };

  /** `before` is the number of breakdowns held. */
  GetUserPassEarningsDayBreakdown = async ({ day, before }: { day: Day; before?: number }) => {
    // `emptyMessage` is optional: a caller needs its own fallback for a day without breakdowns.
    const body = await this.Get<{
      breakdowns: PassEarningsBreakdown[];
      dayDisplay: string;
      emptyMessage?: string;
    }>(path`/userpassearnings/day/${day}`, { params: { before } });
    return pick(body, 'breakdowns', 'dayDisplay', 'emptyMessage');
  };

  /**
   * Only the user is part of the path. The other arguments narrow the list as query parameters,
   * and null is allowed for each of them. The options for `view` and `filter` come back with the
   * passes, so a screen can fill its pickers from the same answer.
   */
  GetPassesForUser = async (args: {
    userId: Id;
    sport?: SportTypes | null;
    season?: Season | null;
    entityType?: ActivityEntities | null;
    view?: Id | null;
    filter?: Id | null;
    cohort?: string | null;
  }) => {
    const { userId, sport, season, entityType, view, filter, cohort } = args;
    const body = await this.Get<{
      passes: UserPassRecord[];
      viewOptions: OptionRecord[];
      filterOptions: OptionRecord[];
    }>(path`/userpasses/${userId}/passes`, { params: { sport, season, entityType, view, filter, cohort } });
    return pick(body, 'passes', 'viewOptions', 'filterOptions');
  };

  /**
   * The sections stay nested, so callers read `info.sections` and not `sections`.
   */
  GetPassShopInfo = async (args: Omit<EntitySeason, 'entityId'>) => {
    const { sport, season, entityType } = args;
    const body = await this.Get<{ info: { sections: PassShopSection[] } }>(path`/userpassshop`, {
      params: { sport, season, entityType },
    });
    return pick(body, 'info');
  };

  /** `before` is the number of items held. */
  GetPassCollectionShopSectionList = async (
    args: Omit<EntitySeason, 'entityId'> & { sectionId: Id; before?: number },
  ) => {
    const { sectionId, sport, season, entityType, before } = args;
    const body = await this.Get<{ items: PassShopItem[] }>(
      path`/userpassshop/${sport}/season/${season}/entity/${entityType}/section/${sectionId}`,
      { params: { before } },
    );
    return pick(body, 'items');
  };

  /** An answer without a pass is a refusal: its message says why. */
  MintPass = async ({ entityType, entityId, season, sport }: EntitySeason) => {
    // `isPayment` stands beside `data`: it is an option for the request helper and not one of the
    // fields in `data`. Only minting and reselling set it in this class.
    const body = await this.Post<{
      pass?: UserPassRecord;
      message?: string;
      messageAction?: PassMessageAction;
    }>(path`/userpasses/${sport}/type/${entityType}/entity/${entityId}/mint`, {
      isPayment: true,
      data: { season },
    });
    return pick(body, 'pass', 'message', 'messageAction');
  };

  /**
   * The new name is called `text` by callers but `nickname` in the request.
   */
  UpdatePassNickname = async ({ userPassId, text }: Pass & { text: string }) => {
    const { success } = await this.Put<SuccessAnswer>(path`/userpasses/${userPassId}/nickname`, {
      data: { nickname: text },
    });
    // `nickname` is the text that was sent, not a value read from the answer. It is filled in even
    // when `success` is false, so check `success` before showing it.
    return { success, nickname: text };
  };

  /**
   * Only the flag comes back, so the caller has to put the new emoji on its own copy of the pass.
   */
  UpdatePassEmoji = async ({ userPassId, emojiId }: Pass & { emojiId: string }) => {
    const body = await this.Put<SuccessAnswer>(path`/userpasses/${userPassId}/emoji`, { data: { emojiId } });
    return pick(body, 'success');
  };

  /**
   * Sends the wanted state and not a flip, so repeating a call with the same value asks for the
   * same result.
   */
  UpdatePassPrivate = async ({ userPassId, isPrivate }: Pass & { isPrivate: boolean }) => {
    const body = await this.Put<SuccessAnswer>(path`/userpasses/${userPassId}/private`, {
      data: { isPrivate },
    });
    return pick(body, 'success');
  };

  /**
   * Switches the avatar on or off by an explicit boolean; removing it is the separate
   * `ClearCommentAvatar` call below, which has a different path.
   */
  UpdateCommentAvatarEnabled = async (args: Pass & { commentAvatarEnabled: boolean }) => {
    const { userPassId, commentAvatarEnabled } = args;
    const body = await this.Put<SuccessAnswer>(path`/userpasses/${userPassId}/commentavatar`, {
      data: { commentAvatarEnabled },
    });
    return pick(body, 'success');
  };

  /**
   * Differs from the next method only in the last path segment: `entityavatar` here, `useravatar`
   * there. Swapping them would clear the wrong picture.
   */
  ClearEntityAvatar = async ({ userPassId }: Pass) =>
    pick(await this.Delete<SuccessAnswer>(path`/userpasses/${userPassId}/entityavatar`), 'success');

  ClearCommentAvatar = async ({ userPassId }: Pass) =>
    pick(await this.Delete<SuccessAnswer>(path`/userpasses/${userPassId}/useravatar`), 'success');

  /**
   * `type` chooses between the two listings and is optional; when it is left out, the choice is
   * the server's.
   */
  GetPassMembers = async (args: EntitySeason & { type?: 'top' | 'latest' }) => {
    const { sport, entityId, entityType, season, type } = args;
    const body = await this.Get<{ users: PassHolder[] }>(
      path`/userpasses/${sport}/type/${entityType}/entity/${entityId}/users`,
      { params: { type, season } },
    );
    return pick(body, 'users');
  };

  GetPassUpsellInfo = async (args: {
    sport: SportTypes;
    entityType: ActivityEntities;
    entityId?: Id | null;
    playerId?: Id | null;
    teamId?: Id | null;
    secondTeamId?: Id | null;
    cohort?: string | null;
  }) => {
    const { sport, entityType, entityId, playerId, teamId, secondTeamId, cohort } = args;
    const body = await this.Get<{ message?: string; passEntities: OpaqueRecord[] }>(
      path`/userpassupsells/${sport}/entity/${entityType}/${entityId}/players/${playerId}/teams/${teamId}`,
      { params: { secondTeamId, cohort } },
    );
    return pick(body, 'message', 'passEntities');
  };

  /**
   * The pass id in the path is all that identifies the sale, so no `data` is sent. A refusal
   * arrives as a result with its `message`, not as a thrown error.
   */
  ProcessResell = async ({ userPassId }: Pass) => {
    const body = await this.Put<RefusableAnswer>(path`/userpasses/${userPassId}/resell`, { isPayment: true });
    return pick(body, 'success', 'message');
  };

  /**
   * `before` is an id here, unlike the leaderboard and the shop section, where it is a number of
   * rows held. Passing a count would be accepted by neither the intent nor the paging of this
   * list.
   */
  GetEntityEarnings = async (args: EntitySeason & { playerBoxScoreId?: Id | null; before?: Id | null }) => {
    const { sport, season, entityType, entityId, playerBoxScoreId, before } = args;
    const body = await this.Get<{
      earnings: PassDayEarnings[];
      info: { total?: Id; seasonLabel?: string };
    }>(path`/userpassearnings/${sport}/season/${season}/entity/${entityType}/${entityId}`, {
      params: { playerBoxScoreId, before },
    });
    return pick(body, 'earnings', 'info');
  };

  GetBoosterCardInfo = async (args: {
    userId?: Id | null;
    userPassId?: Id | null;
    entityType: ActivityEntities;
    sport: SportTypes;
    displayType?: string;
  }) => {
    const { userId, userPassId, entityType, sport, displayType } = args;
    // `boosterCardInfo` is optional, so an answer without it must be handled. `version` is a fixed
    // part of the query that callers do not control.
    const body = await this.Get<{ boosterCardInfo?: BoosterCardInfo }>(
      path`/userpassboostercards/${userPassId}/entity/${entityType}`,
      { params: { userId, sport, displayType, version: 'stat' } },
    );
    return pick(body, 'boosterCardInfo');
  };

  /**
   * The chosen rarity is part of the path and the optional `statBoostKey` goes in the body. The
   * answer brings the pass itself, so a caller can replace its copy without another read.
   */
  ToggleBoosterCardRarity = async (args: Pass & { rarity: Id; statBoostKey?: string }) => {
    const { userPassId, rarity, statBoostKey } = args;
    const body = await this.Put<RefusableAnswer & { userPass: UserPassRecord }>(
      path`/userpassboostercards/${userPassId}/rarity/${rarity}`,
      { data: { statBoostKey } },
    );
    return pick(body, 'success', 'message', 'userPass');
  };

  /**
   * The request does not say which state is wanted, so a repeated call is not the same as a single
   * one. Take the resulting state from `untouchable` in the answer and do not work it out locally.
   */
  ToggleUntouchable = async ({ userPassId }: Pass) => {
    const body = await this.Put<RefusableAnswer & { untouchable: boolean }>(
      path`/userpasses/${userPassId}/untouchable`,
    );
    return pick(body, 'success', 'untouchable', 'message');
  };

  /**
   * Brings the pass together with the backgrounds on offer, which is what a customization screen
   * needs before a key can be chosen.
   */
  GetUserPassCustomizationInfo = async ({ userPassId }: Pass) => {
    const body = await this.Get<PassCustomization>(path`/userpasses/${userPassId}/customization`);
    return pick(body, 'pass', 'backgroundInstructions', 'backgroundOptions');
  };

  /**
   * Saves one background by its key. The answer holds no pass, so the new look has to be fetched
   * again or applied by the caller.
   */
  UpdateUserPassCustomizationInfo = async (args: Pass & { backgroundKey: string }) => {
    const { userPassId, backgroundKey } = args;
    const body = await this.Put<RefusableAnswer>(path`/userpasses/${userPassId}/customization`, {
      data: { backgroundKey },
    });
    return pick(body, 'success', 'message');
  };

  /**
   * Reads the order alone; the next method reads from the `/entities` path below it and can add a
   * `config`. Both return the order under the same key, so their results are easily confused.
   */
  GetEntityRankOrder = async ({ rankOrderId }: { rankOrderId: Id }) => {
    const body = await this.Get<{ entityRankOrder: EntityRankOrder }>(path`/entityrankorders/${rankOrderId}`);
    return pick(body, 'entityRankOrder');
  };

  GetEntityRankOrderEntities = async ({ rankOrderId }: { rankOrderId: Id }) => {
    const body = await this.Get<{ entityRankOrder: EntityRankOrder; config?: EntityRankOrderConfig }>(
      path`/entityrankorders/${rankOrderId}/entities`,
    );
    return pick(body, 'entityRankOrder', 'config');
  };

  /**
   * Posts to the URL that `GetEntityRankOrder` reads, with the list of entries as one array.
   * Callers should hand over the complete list and not only the entries that moved.
   */
  SaveEntityRankOrder = async (args: { rankOrderId: Id; entities: EntityRankOrderEntry[] }) => {
    const { rankOrderId, entities } = args;
    const body = await this.Post<RefusableAnswer>(path`/entityrankorders/${rankOrderId}`, {
      data: { entities },
    });
    return pick(body, 'success', 'message');
  };
}
