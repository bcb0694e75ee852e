/*
 * Loads suggested groups and draws them in sections under a button that creates a group. The
 * answer of `Fetch.Default` goes to the handler of the same name, which fills the two observable
 * fields, and `render` draws from them once the load allows it. Joining and creating both run
 * through a modal, and the parent hears of them through optional callbacks only when they went
 * through.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { GroupExploreSection, GroupRecord } from '@/api/records/groups';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupExploreItem } from './GroupExploreItem';
import { hideGroup } from './hideGroup';

interface GroupExploreContentProps {
  sport?: SportTypes | null;
  entityId?: Id;
  entityType?: ActivityEntities;
  type?: 'commentUpsell';
  onGroupJoined?: (groupId: Id) => void;
  onGroupCreated?: (groupId: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/** Groups to join, and the way to create one. */
@FetchEnabled
@observer
export class GroupExploreContent extends ScreenComponent<GroupExploreContentProps> {
  /**
   * Observed by reference only: assign a new array to redraw, since a change inside the present
   * one goes unnoticed.
   */
  @observableRef private accessor sections: readonly GroupExploreSection[] = [];
  /**
   * Until an answer grants it, the tiles get no long press handler at all.
   */
  @observable private accessor canHideGroups = false;

  /**
   * Props are read when the request is made, so a later load uses the values of that moment.
   */
  Fetch = {
    Default: () => {
      const { entityId, entityType, type, sport } = this.props;
      return Api.Group.Explore({ entityId, entityType, type, sport });
    },
  };

  HandleFetch: FetchHandlers<GroupExploreContent> = {
    Default: ({ items, canHideGroups }) => {
      // An answer without items becomes an empty list, which keeps the `map` in `render` valid.
      this.sections = items ?? [];
      this.canHideGroups = canHideGroups;
    },
  };

  /**
   * An arrow field keeps `this` bound when the handler is passed down to the tiles, and stays the
   * same function between renders.
   */
  private readonly handleJoin = async (group: GroupRecord) => {
    const { confirmed } = await ModalStore.Modals.GroupJoin({ group });
    if (confirmed) this.props.onGroupJoined?.(group.id);
  };

  private readonly handleCreate = async () => {
    const { groupId } = await ModalStore.Modals.GroupManage();
    // Without a group id, as when the modal is left with nothing created, the parent is not told.
    if (groupId) this.props.onGroupCreated?.(groupId);
  };

  override render() {
    const { sport, style } = this.props;
    const load = this.Load();
    return (
      <View style={style}>
        {/* Groups are created nowhere else: this must not depend on there being any to suggest. */}
        {(load.HasLoaded || load.HasFailed) && (
          <View style={styles.head}>
            <PrimaryButton text="Create group" inverted onPress={() => void this.handleCreate()} />
            <KivoText color="secondary" centered>
              Create or join groups to chat on Kivo
            </KivoText>
          </View>
        )}
        <Loaded load={load}>
          {() =>
            this.sections.map((section) => (
              <GroupExploreItem
                key={section.header}
                {...section}
                sport={sport ?? undefined}
                onJoinGroup={this.handleJoin}
                onHideGroup={this.canHideGroups ? hideGroup : undefined}
              />
            ))
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ head: { padding: StyleConstants.ScreenPadding, gap: 12 } });
