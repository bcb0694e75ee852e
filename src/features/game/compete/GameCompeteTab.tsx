/*
 * Loads a game's leaderboard page by page and lists it under the header. The first request brings
 * the competition's info along with the first users; the info goes into a box for the header, the
 * users into the paged list. Later pages add users only.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type { GameCompeteInfo, GameKey } from '@/api/records/games';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { LeaderboardUserItem } from '@/shared/leaderboards/LeaderboardUserItem';
import { Loaded } from '@/ui/feedback/Loaded';
import { NextPages } from '@/ui/lists/NextPages';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { CompeteHeader } from './CompeteHeader';

/** The first page comes with the rules and the prizes. */
function competitionOf(game: GameKey) {
  // With deep set to false the record is kept as it is, and only set() tells observers of a
  // change. The empty record stands in until the first page arrives.
  const info = observable.box<GameCompeteInfo>({ users: [] }, { deep: false });
  // Without a last user this is the first page. After that the last user's pagedRank is the
  // cursor: if it is 50, the next request asks with before: 50.
  const users = new PagedList({
    request: async ({ last }: Cursor<LeaderboardUserRecord>): Promise<GameCompeteInfo> =>
      last
        ? Api.Game.GetGameLeaderboard({ ...game, before: last.pagedRank })
        : (await Api.Game.GetCompeteInfo(game)).info,
    // Only the first page may set the info. A later one comes from the plain leaderboard request
    // and would replace the rules and prizes in the header.
    itemsOf: (page, { isFirst }) => {
      if (isFirst) info.set(page);
      return page.users;
    },
  });
  return { info, users };
}

export interface CompeteTabProps extends GameKey {
  style?: StyleProp<ViewStyle>;
}

/** Who has earned the most in a game. */
export const GameCompeteTab = observer(function GameCompeteTab({ gameId, sport, style }: CompeteTabProps) {
  // The initializer runs once per mount, so the list survives redraws. It also means that another
  // gameId or sport needs a fresh mount to take effect.
  const [{ info, users }] = useState(() => competitionOf({ gameId, sport }));
  // What Follow returns is handed to React as the cleanup of the effect.
  useEffect(() => users.Follow(), [users]);
  return (
    <Loaded load={users}>
      {() => (
        <ScreenScrollView style={style} contentContainerStyle={styles.page}>
          <CompeteHeader info={info.get()} hasUsers={!users.IsEmpty} />
          {users.Items.map((user) => (
            <LeaderboardUserItem key={user.id} user={user} />
          ))}
          <NextPages list={users} />
        </ScreenScrollView>
      )}
    </Loaded>
  );
});

const styles = StyleSheet.create({ page: { paddingBottom: 72 } });
