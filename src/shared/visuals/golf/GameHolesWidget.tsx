/*
 * Builds its component by name through a shared factory, and types its props: a game, its holes
 * and an optional style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { GolfHoles } from '@/api/records/games';
import { standInComponent } from '@/core/standIns';
import type { GameModel } from '@/models/GameModel';

interface GameHolesWidgetProps {
  game: GameModel;
  holes: GolfHoles;
  style?: StyleProp<ViewStyle>;
}

export const GameHolesWidget = standInComponent<GameHolesWidgetProps>('GameHolesWidget');
