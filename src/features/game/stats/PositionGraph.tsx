import type { Id } from '@/api/records/common';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { standInTab } from '@/ui/tabs/standInTab';
import type { TabPage } from '@/ui/tabs/TabbedComponent';

/** What the page offers as its `ref`. */
export interface TrackerPage extends TabPage {
  addFilteredPlayer(playerId: Id): void;
}

interface PositionGraphProps extends GamePageProps {
  /** To be added when the data has arrived. */
  pendingTrackerPlayerId: Id | null;
  onClearPendingTrackerPlayer: () => void;
}

export const PositionGraph = standInTab<PositionGraphProps>('PositionGraph');
