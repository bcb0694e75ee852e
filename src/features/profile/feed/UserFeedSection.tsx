/*
 * Loads a member's feed page by page and draws it as plain rows inside the scroll view of the
 * profile. A PagedList asks the API for items, FeedTools groups them under headers, and rowKinds
 * picks the component for each item. NextPages stands at the foot once the list has loaded. The
 * parent holds a ref through which it can cut the list back.
 */
import { observer } from 'mobx-react';
import { type Ref, useEffect, useImperativeHandle, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { UserFeedItem, UserRecord } from '@/api/records/users';
import { UserFeedTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ActivityFeedHeader } from '@/shared/activity/ActivityFeedHeader';
import { Loaded } from '@/ui/feedback/Loaded';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { IncrementalLoadFooter } from '@/ui/lists/IncrementalLoadFooter';
import { NextPages } from '@/ui/lists/NextPages';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { UserFeedComment } from './UserFeedComment';
import { UserFeedFollow } from './UserFeedFollow';
import { UserFeedGeneral } from './UserFeedGeneral';

/** What a reference to it offers. */
export interface UserFeedSection {
  /** Keeps only the first page. */
  truncateItems(): void;
}

interface UserFeedSectionProps {
  ref?: Ref<UserFeedSection>;
  user: UserRecord;
}

/**
 * A new feed type needs an entry here, or its items are not drawn.
 */
const rowKinds = {
  [UserFeedTypes.Comment]: UserFeedComment,
  [UserFeedTypes.Follow]: UserFeedFollow,
  [UserFeedTypes.General]: UserFeedGeneral,
};

/** What a member has done lately. Its rows stand in the profile's own scroll view. */
export const UserFeedSection = observer(function UserFeedSection({ ref, user }: UserFeedSectionProps) {
  const userId = user.id;
  // Another member gets a new list, so pages of two members never mix.
  const list = useMemo(
    () =>
      new PagedList({
        // The id of the last item loaded marks where the next page starts; the first request has
        // none and sends undefined.
        request: ({ last }: Cursor<UserFeedItem>) => Api.User.GetFeed({ userId, before: last?.id }),
        itemsOf: (items) => items,
      }),
    [userId],
  );
  // A new list runs this again, and what Follow returns goes to React as the cleanup.
  useEffect(() => list.Follow(), [list]);
  // Has no dependency list, so the handle is made anew after each render and reaches the current
  // list.
  useImperativeHandle(ref, () => ({
    // Nothing is added; the call is made for its limit of 20.
    truncateItems: () => list.Prepend([], { limit: 20 }),
  }));

  return (
    <View style={styles.feed}>
      {FeedTools.AggregateUserFeed({ items: list.Items }).map((row) => {
        if (row.type === 'ActivityHeader') {
          return (
            <ActivityFeedHeader
              key={row.id}
              header={row.header}
              headerType="heading5"
              headerColor="secondary"
              style={styles.header}
            />
          );
        }
        if (!('item' in row)) return null;
        // Undefined for a type missing from rowKinds, in which case the next line draws nothing.
        const Row = rowKinds[row.item.type];
        return Row && <Row key={row.id} item={row.item} />;
      })}
      <Loaded load={list} placeholder={<IncrementalLoadFooter isLoading />}>
        {() => <NextPages list={list} />}
      </Loaded>
    </View>
  );
});

const styles = StyleSheet.create({
  feed: { paddingHorizontal: StyleConstants.ScreenPadding },
  header: { height: 32, marginTop: 16 },
});
