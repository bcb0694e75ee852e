/*
 * Builds `GamePacksControl` with `standInComponent`, typed to take a game's key, an optional
 * header and a style.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { GameKey } from '@/api/records/games';
import { standInComponent } from '@/core/standIns';

interface GamePacksControlProps extends GameKey {
  header?: string;
  style?: StyleProp<ViewStyle>;
}

export const GamePacksControl = standInComponent<GamePacksControlProps>('GamePacksControl');
