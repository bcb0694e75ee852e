/*
 * Shows the signed-in account's own profile with the means to edit it, or a sign-up form when
 * there is none. The state lives in `AuthStore`: the fetched skins are written there, and `render`
 * reads the account, skins and selection back, so a pick outlasts the screen. Until the skins are
 * in, a bare frame with a spinner or a failure stands in for the full one.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { showIntroOnce } from '@/core/stores/showIntroOnce';
import { WindowStore } from '@/core/stores/WindowStore';
import { changeBanner } from '@/features/profile/editing/changeBanner';
import { ProfileAvatar } from '@/features/profile/editing/ProfileAvatar';
import { FeedDriver } from '@/features/profile/feed/FeedDriver';
import { UserFeedSection } from '@/features/profile/feed/UserFeedSection';
import { UserHeaderControls } from '@/features/profile/frame/UserHeaderControls';
import { UserScreenWrapper } from '@/features/profile/frame/UserScreenWrapper';
import { UserProfileSections } from '@/features/profile/sections/UserProfileSections';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { CreateAccount } from '@/shared/signup/CreateAccount';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ProfileScreenHeader } from './ProfileScreenHeader';
import { UserChecklistDisplay } from './UserChecklistDisplay';

/** The signed-in user's own profile, edited in place. Its looks follow the selected skin, its figures the account. */
@FetchEnabled
@observer
export class ProfileScreen extends ScreenComponent<ScreenProps<'Profile'>> {
  private readonly activity = new FeedDriver();
  /**
   * Wrapped once per screen, because the same object is both the press handler and, through
   * `IsBusy`, the banner's loading flag. Wrapping it in `render` would lose the busy state with
   * each draw.
   */
  private readonly changeBanner = oneAtATime(changeBanner);

  Fetch = {
    Default: async () => {
      const userId = AuthStore.UserId;
      // Signed out there are no skins to ask for; the null arrives in `HandleFetch` as an answer
      // and is passed over there.
      if (!userId) return null;
      // Beside the skins, so that a new try or another account brings the figures too.
      AuthStore.GetMe();
      // `GetMe` is not awaited, so the skins don't wait for it and its failure is not a failure of
      // this load.
      return Api.User.GetProfileSkins({ userId });
    },
  };

  HandleFetch: FetchHandlers<ProfileScreen> = {
    Default: (answer) => {
      // Only the first visit opens on the active skin; later ones keep what was picked.
      const ignoreActiveUpdate = AuthStore.HasFetchedSkins;
      // The flag is taken before the update, so it tells of earlier answers only. On the first it
      // is false and the active skin is selected; on the second it is true and the pick stays,
      // null included.
      if (answer)
        AuthStore.UpdateSkins({ skins: answer.skins, updateSelectedSkin: true, ignoreActiveUpdate });
    },
  };

  override componentDidMount() {
    showIntroOnce('karma2', 'karmaUnlockables');
  }

  /**
   * The content here has no scrolling frame around it, so the padding itself makes room for the
   * header's height and the window's top inset.
   */
  private renderWithoutProfile(content: ReactNode) {
    return (
      <View style={[styles.bare, { paddingTop: StyleConstants.HeaderHeight + WindowStore.insets.top }]}>
        <UserHeaderControls hideHeader navigation={this.props.navigation} />
        {content}
      </View>
    );
  }

  override render() {
    // Reading these from the store inside an observer is what draws an open screen again when the
    // account or the selection changes.
    const { Info, ProfileInfo, Skins, SelectedSkinId: skinId } = AuthStore;
    const load = this.Load();
    // This comes before the test for skins: without an account none are stored, and the visitor
    // could be left with the spinner instead of the form.
    if (!Info || !ProfileInfo) return this.renderWithoutProfile(<CreateAccount />);
    // It asks the store and not the load, so a later visit shows the stored skins at once, and a
    // reload that fails then does not take the profile away.
    if (!AuthStore.HasFetchedSkins) {
      return this.renderWithoutProfile(
        load.HasFailed ? <LoadFailed load={load} /> : <Spinner style={styles.spinner} />,
      );
    }
    // The driver's handlers go to the frame and its `feed` ref to the section at the end, which is
    // mounted after the first scroll and only on the main profile.
    const { activity } = this;
    return (
      <UserScreenWrapper
        {...activity.handlers}
        user={ProfileInfo}
        defaultUser={Info}
        skins={Skins}
        selectedSkinId={skinId}
        isSkinsConfigurable
        isBannerLoading={this.changeBanner.IsBusy}
        onBannerPress={this.changeBanner}
        avatarComponent={ProfileAvatar}
        navigation={this.props.navigation}
        onSwitchSkin={AuthStore.SetSelectedSkinId}
      >
        <ProfileScreenHeader />
        <PrimaryButton
          text={skinId === null ? 'Edit profile' : 'Edit skin'}
          onPress={() => void ModalStore.Modals.EditProfile({ skinId })}
          style={styles.edit}
        />
        <UserChecklistDisplay />
        <UserProfileSections user={ProfileInfo} selectedSkinId={skinId} isConfigurable />
        {activity.hasScrolled && skinId === null && <UserFeedSection ref={activity.feed} user={Info} />}
      </UserScreenWrapper>
    );
  }
}

const styles = StyleSheet.create({
  bare: { flex: 1, paddingBottom: 96 },
  spinner: { flex: 1 },
  edit: { marginBottom: 20, paddingHorizontal: StyleConstants.ScreenPadding },
});
