import type { Ref } from 'react';
import type { GameKey } from '@/api/records/games';
import type { PlayerRecord } from '@/api/records/stats';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import type { GameModel } from '@/models/sports/GameModel';
import type { TabPageProps } from '@/ui/tabs/TabbedComponent';

/** What the screen tells all its tabs. */
export interface GameFacts extends GameKey {
  /** In a replay, the game as it stood then. */
  game: GameModel | null;
  players?: readonly PlayerRecord[];
  navigation?: SocketProps['navigation'];
}

export type GamePageProps = GameFacts & TabPageProps & { ref?: Ref<never> };
