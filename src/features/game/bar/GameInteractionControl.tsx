import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { GameEventInfo } from '@/api/records/gameDetails';
import type { GameKey } from '@/api/records/games';
import type { MarketRecord } from '@/api/records/predictions';
import { standInComponent } from '@/core/standIns';
import type { GameModel } from '@/models/GameModel';

interface GameInteractionControlProps extends GameKey {
  game: GameModel | null;
  market: MarketRecord | null;
  liveActivityEnabled: boolean;
  eventInfo?: GameEventInfo | null;
  /** The picture of a game that is shared. */
  screenShotRef: RefObject<View | null>;
}

export const GameInteractionControl = standInComponent<GameInteractionControlProps>('GameInteractionControl');
