import type { GamePageProps } from '@/features/game/GamePageProps';
import { standInTab } from '@/ui/tabs/standInTab';

export const GamePredictions = standInTab<GamePageProps>('GamePredictions');
