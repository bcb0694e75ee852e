/*
 * Shows a member's leaderboard trophies below their top ten. The sport box, the paged list and the
 * TopTen are made together when the modal mounts and live as long as it does. Choosing a sport
 * writes the box; the list uses that value both as its filter and in its request, so the two
 * agree.
 */
import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { useContext, useEffect, useState } from 'react';
import { Api } from '@/api/Api';
import type { LeaderboardTrophyRecord } from '@/api/records/achievements';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { UserLeaderboardTrophyIcon } from '@/shared/trophies/UserLeaderboardTrophyIcon';
import { UserLeaderboardTrophyRow } from '@/shared/trophies/UserLeaderboardTrophyRow';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { TopTen } from './TopTen';
import { TrophyGrid } from './TrophyGrid';
import { latestUser, type TrophyModalProps, TrophyViewer } from './TrophyViewer';

/**
 * Called once, so the closures keep the props of the first render; a different user needs a new
 * mount.
 */
function open(props: TrophyModalProps) {
  const sport = observable.box<SportTypes | null>(null);
  return {
    sport,
    trophies: new PagedList({
      // The cursor goes unused, as the request has no offset to send.
      request: (_: Cursor<LeaderboardTrophyRecord>) =>
        Api.User.GetAllLeaderboardTrophies({ userId: props.userId, sport: sport.get() }),
      itemsOf: ({ trophies }) => trophies,
      filter: () => sport.get(),
    }),
    topTen: new TopTen<LeaderboardTrophyRecord>({
      rowOf: (trophy) => ({ type: 'LeaderboardTrophyListItem', id: trophy.id, trophy }),
      // Goes through latestUser at each read, so an owner's renewed record is picked up while the
      // modal is open.
      stored: () => latestUser(props).trophies,
      update: (priority) => Api.User.UpdateLeaderboardTrophyPriority({ priority }),
      refreshProfile: AuthStore.GetMe,
    }),
  };
}

/** The places that a member took on the karma boards. */
export const LeaderboardTrophyViewerModal = observer(function LeaderboardTrophyViewerModal(
  props: TrophyModalProps,
) {
  const [{ sport, trophies, topTen }] = useState(() => open(props));
  // Follow returns the function that stops it, which the effect hands to React as its cleanup on
  // unmount.
  useEffect(() => trophies.Follow(), [trophies]);
  const { itemBackground } = useContext(ThemeContext);
  const onSelect = topTen.isEditing ? topTen.Add : undefined;
  const tiles = trophies.Items.map((trophy) => (
    <UserLeaderboardTrophyIcon
      key={trophy.id}
      trophy={trophy}
      background={itemBackground}
      onSelect={onSelect}
    />
  ));
  // sport.get() is read during render, so the observer redraws on a new choice; action wraps the
  // write to the box.
  return (
    <TrophyViewer
      {...props}
      count={trophies.HasLoaded ? tiles.length : null}
      topTen={topTen}
      row={<UserLeaderboardTrophyRow trophies={topTen.Trophies} background={itemBackground} />}
      sport={sport.get()}
      onSportChange={action((chosen) => sport.set(chosen))}
    >
      <TrophyGrid load={trophies} tiles={tiles} />
    </TrophyViewer>
  );
});
