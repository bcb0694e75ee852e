/*
 * Loads a member by the route's parameters and shows the profile, or a notice in its place if the
 * viewer has blocked them. The fetched record and skins are kept apart from `user`, the model
 * built from both. Record, selection and model are set together in `show`, which the answer
 * reaches directly and a skin switch or a block through `showAgain`. `render` hands the model to
 * the frame and header, and `renderBody` picks what follows.
 */
import { action, actionBound, computedStruct, observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { SkinMap, UserRecord } from '@/api/records/users';
import { UserProfileSectionTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchErrorHandlers, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { FeedDriver } from '@/features/profile/feed/FeedDriver';
import { UserFeedSection } from '@/features/profile/feed/UserFeedSection';
import { UserScreenAvatar } from '@/features/profile/frame/UserScreenAvatar';
import { UserScreenWrapper } from '@/features/profile/frame/UserScreenWrapper';
import { UserProfileSections } from '@/features/profile/sections/UserProfileSections';
import { UserModel } from '@/models/fans/UserModel';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { AnimationTools } from '@/ui/AnimationTools';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { BlockedMember } from './BlockedMember';
import { MemberButtons } from './MemberButtons';
import { UserScreenHeader } from './UserScreenHeader';

/** A member's profile as others see it. It opens on the skin that the member has made active. */
@FetchEnabled
@observer
export class UserScreen extends ScreenComponent<ScreenProps<'User'>> {
  /**
   * Holds no skin's fields, so that switching back to the main profile can restore the original
   * looks. It is observed by reference: replace it, since a change inside it draws nothing.
   */
  @observableRef private accessor userInfo: UserRecord | null = null;
  @observableRef private accessor skins: SkinMap = {};
  @observable private accessor selectedSkinId: Id | null = null;
  /** The record with the skin laid over it. */
  @observableRef private accessor user: UserModel | null = null;
  private readonly activity = new FeedDriver();

  /**
   * Compared by structure, so that an equal result keeps the old object and the sections see no
   * new prop. Stats are hidden only when neither counts nor stats may be seen, as is also the case
   * before there is a user.
   */
  @computedStruct private get sectionToHidden() {
    const { canViewCounts, canViewStats } = this.user?.connectionInfo ?? {};
    return { [UserProfileSectionTypes.Stats]: !canViewCounts && !canViewStats };
  }

  Fetch = { Default: () => Api.User.GetUser(this.props.route.params) };

  HandleFetch: FetchHandlers<UserScreen> = {
    Default: ({ user, skins }) => {
      AnimationTools.LayoutDefault();
      this.skins = skins ?? {};
      // The skins must be stored first, because `show` looks the chosen one up in them. Without an
      // active skin the id is null, which stands for the main profile.
      this.show(user, Object.values(this.skins).find(({ isActive }) => isActive)?.id ?? null);
    },
  };

  HandleFetchError: FetchErrorHandlers<UserScreen> = {
    // A failed reload over a loaded profile gives a toast. Before the first success `render` shows
    // `LoadFailed` instead, so the error is not told twice.
    Default: (error) => this.Load().HasLoaded && ToastStore.Error({ error }),
  };

  @action private show(userInfo: UserRecord, skinId: Id | null) {
    this.userInfo = userInfo;
    this.selectedSkinId = skinId;
    // A skin's fields win over the record's: Theo under a skin named `On ice` shows that name and
    // keeps his user name. With no skin, or one without `displayInfo`, the spread adds nothing.
    this.user = new UserModel({ ...userInfo, ...(skinId !== null && this.skins[skinId]?.displayInfo) });
  }

  /** Following and befriending change the model alone: the next one takes the connection over. */
  private showAgain(skinId: Id | null, changes?: Partial<UserRecord>) {
    // The connection is read from the current model, as the record may still hold an older one.
    // `changes` come last and win.
    if (this.userInfo)
      this.show({ ...this.userInfo, connectionInfo: this.user?.connectionInfo, ...changes }, skinId);
  }

  @actionBound private _handleSwitchSkin(skinId: Id | null) {
    this.showAgain(skinId);
  }

  @actionBound private _handleBlock() {
    // The flag is merged into the stored record without a new request, and so it also survives
    // later calls of `showAgain`.
    this.showAgain(this.selectedSkinId, { isUserBlocked: true });
  }

  private renderBody(user: UserModel) {
    if (user.isUserBlocked) return <BlockedMember onRefresh={() => this.Request()} />;
    const { selectedSkinId, activity } = this;
    // The feed needs the viewer's permission, a first scroll and the main profile, so picking a
    // skin takes it away.
    const hasFeed = user.connectionInfo.canViewFeed && activity.hasScrolled && selectedSkinId === null;
    return (
      <>
        <MemberButtons user={user} />
        <UserProfileSections
          user={user}
          selectedSkinId={selectedSkinId}
          sectionToHidden={this.sectionToHidden}
        />
        {hasFeed && <UserFeedSection ref={activity.feed} user={user} />}
      </>
    );
  }

  /**
   * A load in progress gives a null user and a header of dashes; a failure without a user gives
   * the retry panel. The body is drawn only with a user.
   */
  override render() {
    const load = this.Load();
    // What another account was allowed to see goes with that account.
    const user = load.HasLoaded ? this.user : null;
    return (
      <UserScreenWrapper
        {...this.activity.handlers}
        user={user}
        defaultUser={user && this.userInfo}
        skins={this.skins}
        selectedSkinId={this.selectedSkinId}
        avatarComponent={UserScreenAvatar}
        navigation={this.props.navigation}
        isLoading={!load.HasFailed}
        onBlock={this._handleBlock}
        onSwitchSkin={this._handleSwitchSkin}
      >
        {load.HasFailed && !user ? (
          <LoadFailed load={load} style={{ marginTop: WindowStore.BannerHeight }} />
        ) : (
          <UserScreenHeader user={user} />
        )}
        {user && this.renderBody(user)}
      </UserScreenWrapper>
    );
  }
}
