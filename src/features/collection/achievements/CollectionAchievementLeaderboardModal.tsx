/*
 * Lists the people who hold one achievement, fetched page by page and shown as feed rows under a
 * title bar. The props serve twice: as the key of each request and as the bar's texts. The paged
 * list holds the plain records, and the rows are derived from them at render.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type { Id } from '@/api/records/common';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';

interface CollectionAchievementLeaderboardModalProps extends ModalProps, Omit<CollectionKey, 'userId'> {
  collectingCategoryId: Id;
  /** The player or the team. */
  entityId: Id;
  header?: string;
  headerDetail?: string;
}

const rowOf = (user: LeaderboardUserRecord) =>
  ({
    type: FeedItemTypes.LeaderboardUser,
    id: user.id,
    user,
    rankDetail: 'Level',
    hidePodiumDisplay: true,
    isFloat: true,
  }) as const;

/** Who has unlocked an achievement, with the level of each where other boards have the rank. */
export function CollectionAchievementLeaderboardModal(props: CollectionAchievementLeaderboardModalProps) {
  // Created once through the initializer, so renders keep the loaded pages; its requests go on
  // using the props of the first render.
  const [users] = useState(
    () =>
      new PagedList({
        // The first page has offset 0, which is sent as undefined, so before has a value only on
        // later pages.
        request: ({ offset }: Cursor<LeaderboardUserRecord>) =>
          Api.Collecting.GetCollectionAchievementLeaderboard({ ...props, before: offset || undefined }),
        itemsOf: (answer) => answer.users,
      }),
  );
  return (
    <>
      <TextButtonBar header={props.header} headerDetail={props.headerDetail} onConfirm={props.onClose} />
      <PagedListView
        list={users}
        canRefresh={false}
        empty={<EmptyState displayPhrase="No one has unlocked this... yet" />}
      >
        {(items, options) => <Feed {...options} items={items.map(rowOf)} />}
      </PagedListView>
    </>
  );
}
