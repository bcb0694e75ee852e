import dayjs, { type Dayjs } from 'dayjs';
import { action, actionBound, computed, observable, observableRef, reaction } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { HelpUrls } from '@/api/records/users';
import {
  ActivityEntities,
  type GameFeedViewFrames,
  type GameFeedViews,
  KivoGroupId,
  PlayerRatingContestTypes,
  type SportTypes,
} from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { TimeStore } from '@/core/stores/TimeStore';
import { isSameId } from '@/core/tools/isSameId';
import { isWebAddress, tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { watchCellular } from '@/platform/device/connection';
import { StorageEnabled, type StorageMembers } from './StorageEnabled';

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

/** What belongs to the app as a whole: the server's switches, this device's choices, signals between screens. */
class ProductStoreClass {
  @observable accessor autoplayVideoOnCellData = true;
  @observable accessor hasInviteUpsold = false;
  @observable accessor hasReferralsUpsold = false;
  /** The introductions that this device has shown. */
  @observableRef accessor introFlags: Readonly<Record<string, true>> = {};
  @observable accessor hasReviewedApp = false;
  /** The next wager starts from the last one, or from its own maximum where that was one. */
  @observable accessor lastWager: number | null = null;
  @observable accessor lastWagerMax = false;
  @observableRef accessor helpUrls: HelpUrls = {};
  @observable accessor acceptPriceChanges = false;
  @observable accessor acceptPredictionPriceChanges = false;
  @observable accessor cardMarketplaceEnabled = false;

  @observable accessor liveMaintenance = false;
  @observable accessor aprilFoolsMode = false;
  @observable accessor aprilFoolsDisabled = false;
  @observable accessor superUpvoteAmount = 5;
  @observable accessor isEmailSignupOnly = false;
  @observable accessor isOnCellular = false;

  @observable accessor isOnboarding = false;
  /** Read once, as the signed-in part of the app mounts. */
  private isOnboardingLocked = false;
  private lastGroupId: Id | null = null;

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

  /** The last change, for every open page that it concerns. */
  @observableRef accessor updateNotifications: EntityNotifications | null = null;
  /** For the one page in view, which takes it. */
  @observableRef accessor shareEntityInfo: EntityToShare | null = null;

  /** The open game screens, newest first. A game that is open twice stands here twice. */
  private activeGameInfo: readonly GameInfo[] = [];

  constructor() {
    watchCellular(
      action((isCellular) => {
        this.isOnCellular = isCellular;
      }),
    );
    // A plain vote repeats it: never with the next account's karma.
    reaction(
      () => AuthStore.NumLeft,
      () => this.SetLastWager(null, 0),
    );
  }

  // The server's switches. One that is missing is off.

  @computed get LiveMaintenance() {
    return this.liveMaintenance;
  }

  @actionBound SetLiveMaintenance(value: unknown) {
    this.liveMaintenance = Boolean(value);
    return this.liveMaintenance;
  }

  @actionBound SetAprilFoolsMode(value: unknown) {
    this.aprilFoolsMode = Boolean(value);
    return this.aprilFoolsMode;
  }

  @actionBound DisableAprilFools() {
    this.aprilFoolsDisabled = true;
    return true;
  }

  @actionBound EnableAprilFools() {
    this.aprilFoolsDisabled = false;
    return false;
  }

  @computed get SuperUpvoteAmount() {
    return this.superUpvoteAmount;
  }

  /** Without a new amount the last one holds. */
  @actionBound SetSuperUpvoteAmount(amount: number | null | undefined) {
    this.superUpvoteAmount = amount ?? this.superUpvoteAmount;
    return this.superUpvoteAmount;
  }

  @computed get IsEmailSignupOnly() {
    return this.isEmailSignupOnly;
  }

  @actionBound SetIsEmailSignupOnly(value: unknown) {
    this.isEmailSignupOnly = Boolean(value);
    return this.isEmailSignupOnly;
  }

  @computed get CardMarketplaceEnabled() {
    return this.cardMarketplaceEnabled;
  }

  @actionBound SetCardMarketplaceEnabled(value: unknown) {
    this.cardMarketplaceEnabled = Boolean(value);
    return this.cardMarketplaceEnabled;
  }

  // What this device keeps.

  @computed get AutoplayVideoOnCellData() {
    return this.autoplayVideoOnCellData;
  }

  @computed get AutoplayVideos() {
    return this.autoplayVideoOnCellData || (!AppConfig.IsTest && !this.isOnCellular);
  }

  @actionBound SetAutoplayVideoOnCellData(value: boolean) {
    this.autoplayVideoOnCellData = value;
    return value;
  }

  @actionBound SetHasInviteUpsold() {
    this.hasInviteUpsold = true;
    return true;
  }

  @actionBound SetHasReferralsUpsold() {
    this.hasReferralsUpsold = true;
    return true;
  }

  @computed get HasReviewedApp() {
    return this.hasReviewedApp;
  }

  @actionBound SetHasReviewedApp() {
    this.hasReviewedApp = true;
    return true;
  }

  @computed get IntroFlags() {
    return this.introFlags;
  }

  @actionBound SetIntroFlag(name: string) {
    this.introFlags = { ...this.introFlags, [name]: true };
    return this.introFlags;
  }

  @actionBound SetLastWager(wager: number | null, maxWager: number) {
    this.lastWager = wager;
    this.lastWagerMax = wager === maxWager;
  }

  @computed get AcceptPriceChanges() {
    return this.acceptPriceChanges;
  }

  @actionBound ToggleAcceptPriceChanges() {
    this.acceptPriceChanges = !this.acceptPriceChanges;
    return this.acceptPriceChanges;
  }

  @computed get AcceptPredictionPriceChanges() {
    return this.acceptPredictionPriceChanges;
  }

  @actionBound ToggleAcceptPredictionPriceChanges() {
    this.acceptPredictionPriceChanges = !this.acceptPredictionPriceChanges;
    return this.acceptPredictionPriceChanges;
  }

  // Help pages.

  @computed get HelpUrlsVersion() {
    return this.helpUrls.version ?? null;
  }

  @actionBound SetHelpUrls(helpUrls: HelpUrls) {
    this.helpUrls = helpUrls;
    return helpUrls;
  }

  GetHelpUrl(key: string): string | null {
    return this.helpUrls.urls?.[key] ?? null;
  }

  /** Resolves when the page that it opens inside the app is closed; with false when it opens none there. */
  readonly GoToHelpUrl = async (key: string, isIntro = false) => {
    const url = this.GetHelpUrl(key);
    if (!url || !isWebAddress(url)) return false;
    if (!AppConfig.IsWeb) return ModalStore.Modals.QuickBrowser({ isLargeDrawer: true, url });
    // Browsers hold back a window that no press has asked for.
    if (!isIntro) tryOpenUrl(url);
    return false;
  };

  // A new user's first steps.

  @computed get IsOnboarding() {
    return this.isOnboarding;
  }

  get IsOnboardingLocked() {
    return this.isOnboardingLocked;
  }

  @actionBound StartOnboarding() {
    this.isOnboarding = true;
    return true;
  }

  /** Keeps others from asking for push notifications before the first steps do. */
  @actionBound LockOnboarding() {
    this.isOnboardingLocked = true;
    return true;
  }

  @actionBound FinishOnboarding() {
    this.isOnboardingLocked = false;
    this.isOnboarding = false;
  }

  /** The group whose comments the user last chose to see, while the user belongs to it. */
  get LastGroupId(): Id {
    const { Groups, GroupsById } = AuthStore;
    if (this.lastGroupId !== null && GroupsById[this.lastGroupId]) return this.lastGroupId;
    return Groups[0]?.id ?? KivoGroupId;
  }

  SetLastGroupId(groupId: Id) {
    this.lastGroupId = groupId;
    return groupId;
  }

  // How one screen asks another to share or to fetch again, and what it leaves behind for the next.

  @actionBound SetUpdateNotifications(info: EntityNotifications) {
    this.updateNotifications = info;
    return info;
  }

  /** Once all have read it: each open page looks as it is set. */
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
    const closed = this.activeGameInfo.find((game) => isSameId(game.gameId, gameId) && game.sport === sport);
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
    this.lastCommentsAt = { ...this.lastCommentsAt, [key]: dayjs(TimeStore.Present) };
  }
}
interface ProductStoreClass extends StorageMembers {}

export const ProductStore = new (StorageEnabled<ProductStoreClass>([
  { key: 'autoplayVideoOnCellData', defaultValue: true },
  { key: 'hasInviteUpsold', defaultValue: false },
  { key: 'hasReferralsUpsold', defaultValue: false },
  { key: 'introFlags', defaultValue: {} },
  { key: 'hasReviewedApp', defaultValue: false },
  { key: 'lastWager', defaultValue: null, isValid: Number.isFinite },
  { key: 'lastWagerMax', defaultValue: false },
  { key: 'helpUrls', defaultValue: {}, isCopy: true },
  { key: 'acceptPriceChanges', defaultValue: false },
  { key: 'acceptPredictionPriceChanges', defaultValue: false },
  { key: 'cardMarketplaceEnabled', defaultValue: false },
])(ProductStoreClass))();
