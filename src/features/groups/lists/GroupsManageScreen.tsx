/*
 * Shows the user's groups in a list to reorder or leave, with a button to explore more. One saved
 * list, `groups`, feeds the rows, and fetches, drags and leaving all write to it. The groups are
 * fetched again whenever the screen gets focus, and after a group was picked in the explore modal.
 */
import { actionBound, computed } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupRecord } from '@/api/records/groups';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { askUpToDate } from '@/core/tools/Unsaved';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { DraggableList } from '@/ui/lists/draggable/DraggableList';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { groupRows, savedGroups, saveGroupOrder } from './groupOrder';

/** The user's groups, to put in order, to leave, and to add to. */
@FetchEnabled
@observer
export class GroupsManageScreen extends ScreenComponent<ScreenProps<'GroupsManage'>> {
  /**
   * Starts empty, and `renderGroups` draws no list until groups have arrived.
   */
  private readonly groups = savedGroups([]);
  private stopListening?: () => void;

  /**
   * The request function is handed over uncalled, so that `askUpToDate` can make the call itself.
   */
  Fetch = { Default: () => askUpToDate(Api.Group.GetGroupsForUser) };

  HandleFetch: FetchHandlers<GroupsManageScreen> = {
    Default: ({ groups }) => this.groups.Set(groups),
  };

  /**
   * Computed, so a redraw for another reason reuses the same rows. They are built again when the
   * saved list changes.
   */
  @computed private get items() {
    return groupRows(this.groups.Value, this.handleLeaveGroup);
  }

  /**
   * Coming back from a group's page may follow a join, a leave or an edit there, so each focus
   * asks again.
   */
  override componentDidMount() {
    this.stopListening = this.props.navigation.addListener('focus', this.reload);
  }

  /**
   * Without this the listener could still call `reload` on a screen that is gone.
   */
  override componentWillUnmount() {
    this.stopListening?.();
  }

  /**
   * An arrow field, so `this` still holds when the navigation calls it as a listener.
   */
  private readonly reload = () => void this.Request('Default', { isRefresh: true, silentRefresh: true });

  /**
   * Drops the row at once, without waiting for an answer: of groups 4, 7 and 9, leaving 7 shows 4
   * and 9. A fetch sent before the leave could bring 7 back, so one under way is followed by a
   * fresh request. Bound, because the rows call it without the screen.
   */
  @actionBound private handleLeaveGroup(groupId: Id) {
    this.groups.Change((groups) => groups.filter(({ id }) => id !== groupId));
    // Closing the question was a focus, and that answer may still name the group.
    if (this.Fetching.Default) this.reload();
  }

  private readonly handleReorder = ({ newEntities }: { newEntities: GroupRecord[] }) =>
    saveGroupOrder(this.groups, newEntities);

  /**
   * No `groupId` means that the modal ended without a group. Otherwise the reload is started but
   * not waited for, so the group's page opens right away and the list catches up behind it.
   */
  private async explore() {
    const { groupId } = await ModalStore.Modals.GroupExplore();
    if (!groupId) return;
    this.reload();
    await Navigation.Group.Push({ groupId });
  }

  private readonly renderGroups = () =>
    this.groups.Value.length > 0 && (
      <DraggableList
        showHeader={false}
        isConfigurable
        items={this.items}
        entities={this.groups.Value}
        onUpdateEntities={this.handleReorder}
      />
    );

  override render() {
    return (
      <View style={styles.screen}>
        <View style={styles.head}>
          <View style={styles.titles}>
            <KivoText type="heading4" bold role="heading">
              Your groups
            </KivoText>
            <TextButton
              text="Comment guidelines"
              size="sm"
              onPress={() => void ProductStore.GoToHelpUrl('comments')}
            />
          </View>
          <PrimaryButton text="Explore" onPress={() => void this.explore()} />
        </View>
        <Loaded load={this.Load()}>{this.renderGroups}</Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { ...StyleConstants.Row, padding: StyleConstants.ScreenPadding, paddingBottom: 0 },
  titles: { flex: 1, alignItems: 'flex-start' },
});
