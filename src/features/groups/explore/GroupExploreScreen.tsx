/*
 * Shows suggested groups as a list that loads page by page. The route's params pick what is asked
 * for, a `PagedList` holds the pages, and each answer also tells whether groups can be hidden,
 * which decides if the rows get a hide action. Pressing join opens the join modal for that group.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { GroupRecord } from '@/api/records/groups';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { GroupExploreItem } from '@/shared/groups/GroupExploreItem';
import { hideGroup } from '@/shared/groups/hideGroup';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

const join = (group: GroupRecord) => ModalStore.Modals.GroupJoin({ group });

/** All the groups of one section of the suggestions. */
export const GroupExploreScreen = observer(function GroupExploreScreen({
  route,
}: ScreenProps<'GroupExplore'>) {
  // The screen can be opened without params: the names are then undefined and go into the request
  // that way.
  const { moreParams, header, sport, emojiId } = route.params ?? {};
  const [canHideGroups, setCanHideGroups] = useState(false);
  // Made once by the state initializer, so a redraw keeps the loaded pages. The request also keeps
  // the params of the first draw.
  const [list] = useState(
    () =>
      new PagedList({
        // The last group loaded is the cursor: after groups 9, 5 and 3, the next page asks for
        // those before 3. Without one, `before` is undefined.
        request: ({ last }: Cursor<GroupRecord>) =>
          Api.Group.ExploreMoreGroups({ moreParams, sport, before: last?.id }),
        itemsOf: (answer) => {
          // Set again by each page, so the latest answer decides.
          setCanHideGroups(answer.canHideGroups);
          return answer.groups;
        },
      }),
  );
  // What `Follow` returns is handed to React as the effect's cleanup.
  useEffect(() => list.Follow(), [list]);

  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      <Loaded load={list}>
        {() =>
          list.IsEmpty ? (
            <EmptyState />
          ) : (
            <>
              <GroupExploreItem
                header={header}
                emojiId={emojiId?.toString()}
                groups={list.Items}
                onJoinGroup={join}
                onHideGroup={canHideGroups ? hideGroup : undefined}
              />
              <NextPages list={list} />
            </>
          )
        }
      </Loaded>
    </ScreenScrollView>
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 12, paddingBottom: 24 } });
