import { action, actionBound, computed, observable, observableRef } from 'mobx';
import { Linking } from 'react-native';
import type { Id } from '@/api/records/common';
import { KivoGroupId } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { watchCellular } from '@/platform/connection';
import { ProductSignals } from './ProductSignals';
import { StorageEnabled, type StorageMembers } from './StorageEnabled';

/** Whole web addresses by help key, as the server last sent them. */
export interface HelpUrls {
  version?: number;
  urls?: Readonly<Record<string, string>>;
}

/** What belongs to the app as a whole: the server's switches and the choices that this device keeps. */
class ProductStoreClass extends ProductSignals {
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

  constructor() {
    super();
    watchCellular(
      action((isCellular) => {
        this.isOnCellular = isCellular;
      }),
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

  @actionBound SetLastWager(wager: number, maxWager: number) {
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
    if (!url) return false;
    if (!AppConfig.IsWeb) return ModalStore.Modals.QuickBrowser({ isLargeDrawer: true, url });
    // Browsers hold back a window that no press has asked for.
    if (!isIntro) Linking.openURL(url);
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
}
interface ProductStoreClass extends StorageMembers {}

export const ProductStore = new (StorageEnabled<ProductStoreClass>([
  { key: 'autoplayVideoOnCellData', defaultValue: true },
  { key: 'hasInviteUpsold', defaultValue: false },
  { key: 'hasReferralsUpsold', defaultValue: false },
  { key: 'introFlags', defaultValue: {} },
  { key: 'hasReviewedApp', defaultValue: false },
  { key: 'lastWager', defaultValue: null },
  { key: 'lastWagerMax', defaultValue: false },
  { key: 'helpUrls', defaultValue: {} },
  { key: 'acceptPriceChanges', defaultValue: false },
  { key: 'acceptPredictionPriceChanges', defaultValue: false },
  { key: 'cardMarketplaceEnabled', defaultValue: false },
])(ProductStoreClass))();
