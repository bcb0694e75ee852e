import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GameRecord } from '@/api/records/content';
import type { ContentConfig } from '@/api/records/home';
import { GameStatuses } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { GamesItem } from '@/shared/games/grid/GamesItem';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';

interface ReplayGamesProps {
  /** Taken once: a refresh must not put a replay that has begun back. */
  games: readonly GameRecord[];
  config?: ContentConfig;
  isCapped?: boolean;
  style?: StyleProp<ViewStyle>;
}

const isDue = ({ status, dateTime }: GameRecord) =>
  status === GameStatuses.Scheduled && Date.parse(dateTime ?? '') < TimeStore.Present + 2000;

/** The same list while no replay is due. */
const startDue = (games: readonly GameRecord[]) =>
  games.some(isDue)
    ? games.map((game) => (isDue(game) ? { ...game, status: GameStatuses.InProgress } : game))
    : games;

/** Old games that are played again. Each shows its score from its time on. */
export function ReplayGames({ games: offered, config, isCapped, style }: ReplayGamesProps) {
  const [games, setGames] = useState(offered);
  useEffect(() => {
    const timer = setInterval(() => setGames(startDue), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={style}>
      <ContentDisplayHeader header="Throwbacks" style={sectionStyles.header} />
      <GamesItem games={games} config={config} isCapped={isCapped} chunkSize={2} isReplay />
    </View>
  );
}
