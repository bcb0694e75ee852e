import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GameModel } from '@/models/sports/GameModel';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { GameItem } from '@/shared/games/GameItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { PageEnd } from '@/ui/lists/PageEnd';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';

interface GameListProps {
  games: readonly GameModel[];
  /** It opens at the first game that is still to come. */
  isLatest: boolean;
  teamId?: Id;
}

const Cap = 12;
/** So much of the games before the first upcoming one stays in view. */
const Lead = 3.5 * 96;

/** One month's games. A month that is only swiped past draws no more than its first screen. */
export const GameList = observer(function GameList({ games, isLatest, teamId }: GameListProps) {
  const scrollView = useRef<ScreenScrollView>(null);
  const [isCapped, setIsCapped] = useState(!isLatest);
  const [upcoming] = useState(() => (isLatest ? games.find(({ isScheduled }) => isScheduled) : undefined));
  // Measured: rows differ in height, and over a month of games a guess would miss by screens.
  const [upcomingY, setUpcomingY] = useState<number | null>(null);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setUpcomingY((known) => known ?? layout.y);
  useEffect(() => {
    if (upcomingY === null) return;
    const timer = setTimeout(() => scrollView.current?.scrollTo(Math.max(upcomingY - Lead, 0)), 100);
    return () => clearTimeout(timer);
  }, [upcomingY]);

  if (games.length === 0) return <EmptyState displayPhrase="No games" />;
  return (
    <ScreenScrollView ref={scrollView} contentContainerStyle={styles.list}>
      {games.slice(0, isCapped ? Cap : undefined).map((game) => (
        <View key={gameKeyOf(game)} onLayout={game === upcoming ? measure : undefined}>
          <GameItem game={game} detail="day" highlightTeamId={teamId} style={styles.row} />
        </View>
      ))}
      {isCapped && <PageEnd onReached={() => setIsCapped(false)} />}
    </ScreenScrollView>
  );
});

const styles = StyleSheet.create({
  list: { paddingTop: 8, paddingBottom: 32 },
  row: { minHeight: 88 },
});
