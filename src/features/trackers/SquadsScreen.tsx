/*
 * Fetches a single tracker by the route's params, shows it as a card below its header and owner,
 * and lets a viewer take it over. The answer fills two observable references, which the render
 * callback reads, and the live refresher repeats the same request while it has a pace to keep.
 * Taking the tracker over leaves the fetched data alone: it notes which account did so, and that
 * hides the button.
 */
import { observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { StatTrackerGroupInfo, StatTrackerGroupRecord } from '@/api/records/stats';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ToastStore } from '@/core/stores/ToastStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { TextButton } from '@/ui/buttons/TextButton';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { StatTrackerGroupItem } from './cards/StatTrackerGroupItem';
import { LiveRefresh } from './LiveRefresh';
import { pageStyle } from './pageStyle';

/** The page of one tracker, where its link leads. Despite the name it has nothing to do with squads. */
@FetchEnabled
@observer
export class SquadsScreen extends ScreenComponent<ScreenProps<'StatTrackerGroup'>> {
  /**
   * Read once, when the screen is built: the fetch and the take-over both send these same params.
   */
  private readonly params = this.props.route.params;

  @observableRef private accessor info: StatTrackerGroupInfo | undefined;
  @observableRef private accessor statTrackerGroup: StatTrackerGroupRecord | undefined;
  /** The account that has taken it over from here. */
  @observable private accessor tailedBy: string | null = null;

  Fetch = { Default: () => Api.Player.GetStatTrackerGroupById(this.params) };

  HandleFetch: FetchHandlers<SquadsScreen> = {
    Default: ({ info, statTrackerGroup }) => {
      this.info = info;
      this.statTrackerGroup = statTrackerGroup;
    },
  };

  /**
   * A tick that comes while a request is still running is dropped, so slow answers do not pile up.
   */
  private readonly refresh = () => {
    if (!this.Fetching.Default) void this.Request();
  };

  private readonly tail = async () => {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    // Read after the login check and before the request, so the success is noted for the account
    // that asked, even if another one is signed in by the time the answer comes.
    const userId = AuthStore.UserId;
    try {
      const { success, message } = await Api.Player.TailStatTrackerGroup(this.params);
      // A no is no error here: the user may simply have these stats already.
      if (!success) return ToastStore.Info({ message });
      // After an `await` the code no longer runs inside an action, so the change needs one of its
      // own.
      runInAction(() => {
        this.tailedBy = userId;
      });
      ToastStore.Success({ message });
    } catch (error) {
      ToastStore.Error({ error });
    }
  };

  private readonly renderGroup = () => {
    const { info, statTrackerGroup: group } = this;
    if (!group) return <EmptyState />;
    // True for the tracker's owner and for the account that took it over here. `includes` compares
    // strictly, so an owner id of 42 has to become '42' to match. The login check comes first
    // because a null `tailedBy` would otherwise match a null user id. If the user switches to an
    // account that is neither of the two, the button comes back.
    const hasIt = AuthStore.LoggedIn && [String(group.userId), this.tailedBy].includes(AuthStore.UserId);
    return (
      <>
        <LiveRefresh groups={[group]} onRefresh={this.refresh} />
        {info && (
          <View style={styles.header}>
            <KivoText type="heading4" bold>
              {info.header}
            </KivoText>
            <View style={styles.owner}>
              <UserAvatar user={info.user} size={18} />
              <KivoText type="bigBody" color="secondary" bold style={styles.name}>
                {info.user?.userName}
              </KivoText>
            </View>
          </View>
        )}
        <StatTrackerGroupItem statTrackerGroup={group} />
        {!hasIt && <TextButton text="Track these stats" onPress={this.tail} />}
        {info?.instructions ? (
          <KivoText color="secondary" centered numberOfLines={null}>
            {info.instructions}
          </KivoText>
        ) : null}
      </>
    );
  };

  override render() {
    return (
      <ScreenScrollView contentContainerStyle={pageStyle}>
        <Loaded load={this.Load()}>{this.renderGroup}</Loaded>
      </ScreenScrollView>
    );
  }
}

const styles = StyleSheet.create({
  header: { gap: 4 },
  owner: { ...StyleConstants.Row, gap: 6 },
  name: { flexShrink: 1 },
});
