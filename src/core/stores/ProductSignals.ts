import dayjs, { type Dayjs } from 'dayjs';
import { actionBound, computed, observable, observableRef } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import {
  ActivityEntities,
  type GameFeedViewFrames,
  type GameFeedViews,
  PlayerRatingContestTypes,
  type SportTypes,
} from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';

interface GameInfo {
  gameId: Id;
  sport: SportTypes;
}

interface EntityToShare {
  entityType: ActivityEntities;
  entityId: number;
  season?: Season | null;
}

interface EntityNotifications {
  sport: SportTypes;
  entityType: ActivityEntities;
  entityId: Id;
}

interface GameFeedView {
  sport: SportTypes;
  view: GameFeedViews;
  viewFrame: GameFeedViewFrames;
}

/**
 * How one part of the app asks another to share, to fetch again or to start anew, and what screens leave
 * behind for the next one. It lasts as long as the app runs.
 */
export abstract class ProductSignals {
  @observable accessor lastGameFeedViewMap: Partial<Record<SportTypes, GameFeedViews>> = {};
  @observable accessor lastGameFeedViewFrameMap: Partial<Record<SportTypes, GameFeedViewFrames>> = {};
  /** By group: when the user last posted a comment that slow mode counts. */
  @observableRef accessor lastCommentsAt: Readonly<Record<string, Dayjs>> = {};

  /** Counters in the keys of views: a new number makes a new view, which fetches anew. */
  @observableRef accessor sportRatingContestNonces: Readonly<Record<string, number>> = {};
  @observable accessor profileAlbumKey = 1;
  @observable accessor profileCardAlbumKey = 1;
  @observable accessor profileAlbumContentKey = 1;
  @observable accessor passPurchaseNonce = 0;

  /** Signals: the screen that is meant acts, and clears them. */
  @observableRef accessor updateNotifications: EntityNotifications | null | false = false;
  @observableRef accessor shareEntityInfo: EntityToShare | null = null;

  /** The open game screens, newest first. A game that is open twice stands here twice. */
  private activeGameInfo: readonly GameInfo[] = [];

  @actionBound SetUpdateNotifications(info: EntityNotifications) {
    this.updateNotifications = info;
    return info;
  }

  @actionBound ClearUpdateNotifications() {
    this.updateNotifications = null;
    return null;
  }

  @actionBound SetShareEntityInfo(info: {
    entityType: ActivityEntities;
    entityId: Id;
    season?: Season | null;
  }) {
    const { entityType, entityId, season } = info;
    this.shareEntityInfo = { entityType, entityId: Number(entityId), season };
    return this.shareEntityInfo;
  }

  @actionBound ClearShareEntityInfo() {
    this.shareEntityInfo = null;
    return null;
  }

  /** Of the contests, the home tab shows those of a whole sport. */
  @actionBound BumpRatingContestNonce({ contestType, contestId }: { contestType: string; contestId: Id }) {
    if (contestType !== PlayerRatingContestTypes.Sport) return;
    const nonces = this.sportRatingContestNonces;
    this.sportRatingContestNonces = { ...nonces, [contestId]: (nonces[contestId] ?? 0) + 1 };
  }

  @computed get PassPurchaseNonce() {
    return this.passPurchaseNonce;
  }

  @actionBound BumpPassPurchaseNonce() {
    this.passPurchaseNonce++;
  }

  @actionBound IncrementAlbumKey() {
    this.profileAlbumKey++;
  }

  @actionBound IncrementCardAlbumKey() {
    this.profileCardAlbumKey++;
  }

  @actionBound IncrementAlbumContentKey() {
    this.profileAlbumContentKey++;
  }

  RegisterGameInfo({ gameId, sport }: GameInfo) {
    this.activeGameInfo = [{ gameId, sport }, ...this.activeGameInfo];
  }

  UnregisterGameInfo({ gameId, sport }: GameInfo) {
    const closed = this.activeGameInfo.find((game) => game.gameId === gameId && game.sport === sport);
    this.activeGameInfo = this.activeGameInfo.filter((game) => game !== closed);
  }

  /** A comment on a game that is open already shows above it. */
  GetShouldOpenCommentReplyModal(
    comment?: { entityType?: string; entityId?: Id; sport?: string } | null,
  ): boolean {
    return (
      comment?.entityType === ActivityEntities.Game &&
      this.activeGameInfo.some(
        ({ gameId, sport }) => sport === comment.sport && isSameId(gameId, comment.entityId),
      )
    );
  }

  GetLastGameFeedView({ sport }: { sport: SportTypes }): GameFeedViews | null {
    return this.lastGameFeedViewMap[sport] ?? null;
  }

  GetLastGameFeedViewFrame({ sport }: { sport: SportTypes }): GameFeedViewFrames | null {
    return this.lastGameFeedViewFrameMap[sport] ?? null;
  }

  @actionBound SetLastGameFeedView({ sport, view, viewFrame }: GameFeedView) {
    this.lastGameFeedViewMap[sport] = view;
    this.lastGameFeedViewFrameMap[sport] = viewFrame;
  }

  @actionBound UpdateLastCommentAt(key: string) {
    this.lastCommentsAt = { ...this.lastCommentsAt, [key]: dayjs() };
  }
}
