import { actionBound, computed, computedStruct, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SkinMap, SkinRecord, UserRecord } from '@/api/records/users';
import { DefaultProfileSections } from '@/constants/ProfileDisplay';
import { AccountList } from './AccountList';

/** What the active account's record says of its user, and the other faces that the user can show. */
export abstract class UserProfile extends AccountList {
  /** By skin id. Replaced, never changed in place. */
  @observableRef accessor skins: SkinMap = {};
  @observable accessor selectedSkinId: Id | null = null;
  @observable accessor hasFetchedSkins = false;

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
    return this.ProfileInfo?.extraBannerKeys ?? [];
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

  /** All sections: those that the user has put in order, then the others. */
  @computedStruct get ProfileSections() {
    const ordered = this.Info?.profileSections ?? [];
    const sections = new Set([...ordered, ...DefaultProfileSections]);
    return [...sections].filter((section) => DefaultProfileSections.includes(section));
  }

  @computed get Skins() {
    return this.skins;
  }

  @computed get SelectedSkinId() {
    return this.selectedSkin ? this.selectedSkinId : null;
  }

  @computed get HasFetchedSkins() {
    return this.hasFetchedSkins;
  }

  /** Skins outlast the user's sign-out: one of somebody else is never shown. */
  @computed private get selectedSkin(): SkinRecord | null {
    const skin = this.selectedSkinId === null ? null : this.skins[this.selectedSkinId];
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
    const { skins } = await Api.User.GetProfileSkins({ userId });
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
}
