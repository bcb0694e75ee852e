/*
 * Draws a tournament's leaderboard tab from the manager's `leaderboard` and `cutLine`, with a
 * search field above the list. The field reports in two steps: `hasText` follows each key and
 * hides the favorites at once, while `query` follows after a pause and filters the rows.
 * `renderContent` returns null until there is a game and at least one leader, and the placeholder
 * then takes the place of both field and list. Outside the web the list starts capped, and
 * reaching its end lifts the cap for good.
 */
import { sortBy } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TournamentLeader } from '@/api/records/gameDetails';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { inSmallLetters } from '@/core/tools/inSmallLetters';
import { clearOfBar } from '@/features/game/bar/clearOfBar';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { TournamentLeadersListDisplay } from '@/shared/games/tournament/TournamentLeadersListDisplay';
import { Spinner } from '@/ui/feedback/Spinner';
import { PageEnd } from '@/ui/lists/PageEnd';
import { TabScrollComponent } from '@/ui/tabs/TabScrollComponent';
import { KivoText } from '@/ui/text/KivoText';
import type { GameStatsManager } from './GameStatsManager';
import { LeaderSearch } from './LeaderSearch';
import { StatsPlaceholder } from './StatsPlaceholder';

interface GamePlayerLeaderboardProps extends GamePageProps {
  gameStatsManager: GameStatsManager | null;
  onViewInTracker: (playerId: Id) => void;
}

/**
 * Takes the unfiltered leaderboard, so the favorites don't depend on the query. Rows without a
 * `player` are dropped before the store is asked, since there is no id to ask about.
 */
function favoritesIn(leaderboard: readonly TournamentLeader[], sport: SportTypes) {
  const followed = leaderboard.filter(
    ({ player }) =>
      player && AuthStore.GetIsFollowing({ entityId: player.id, type: FollowTypes.Player, sport }),
  );
  return sortBy(followed, ['rankOrder']);
}

/**
 * Names pass through the same `inSmallLetters` as the query, so the two can be compared directly.
 * A row without a player has no letters: it stays while the query is blank and drops out once
 * something is typed.
 */
const nameOf = ({ player }: TournamentLeader) =>
  inSmallLetters(`${player?.firstName ?? ''} ${player?.lastName ?? ''}`);

/** The Scores tab: a tournament's whole field, under the players whom the user follows. */
export const GamePlayerLeaderboard = observer(function GamePlayerLeaderboard(
  props: GamePlayerLeaderboardProps,
) {
  const { game, sport, gameStatsManager: manager, onViewInTracker } = props;
  const [hasText, setHasText] = useState(false);
  const [query, setQuery] = useState('');
  // The tab slides in sooner with only the rows that can be seen.
  const [isCapped, setIsCapped] = useState(!AppConfig.IsWeb);

  function renderContent() {
    if (!game || !manager?.leaderboard.length) return null;
    const { leaderboard, cutLine } = manager;
    // Every name includes the empty string, so a query of nothing but spaces leaves the whole
    // field in the list.
    const wanted = inSmallLetters(query.trim());
    return (
      <>
        <LeaderSearch onHasText={setHasText} onQuery={setQuery} />
        <TournamentLeadersListDisplay
          game={game}
          isCapped={isCapped}
          onViewInTracker={onViewInTracker}
          leaderboard={leaderboard.filter((leader) => nameOf(leader).includes(wanted))}
          // Its place counts the whole field.
          cutLine={wanted ? null : cutLine}
          favoriteItems={favoritesIn(leaderboard, sport)}
          hideFavorites={hasText}
          style={styles.list}
        />
        {isCapped && <PageEnd onReached={() => setIsCapped(false)} />}
      </>
    );
  }

  // This matters only once a manager exists, as `StatsPlaceholder` shows its own spinner without
  // one. The text needs a scheduled game with no default fetch under way; otherwise an empty
  // leaderboard keeps spinning.
  const empty =
    game?.isScheduled && !manager?.Fetching.Default ? (
      <KivoText color="secondary" centered bold style={styles.none}>
        No leaderboard yet
      </KivoText>
    ) : (
      <Spinner useDefaultSpacing />
    );
  return (
    <TabScrollComponent {...props} contentContainerStyle={clearOfBar}>
      {renderContent() ?? <StatsPlaceholder manager={manager} empty={empty} />}
    </TabScrollComponent>
  );
});

const styles = StyleSheet.create({
  list: { marginHorizontal: 8 },
  none: { marginTop: 16 },
});
