/*
 * Sets the props contract of the soccer lineup widget: a game, the box scores of both teams and
 * those of the players, with an optional style. The component comes from a shared helper.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { TeamBoxScoreRecord } from '@/api/records/content';
import { standInComponent } from '@/core/standIns';
import type { GameModel } from '@/models/GameModel';
import type { PlayerBoxScoreModel } from '@/models/PlayerBoxScoreModel';

interface SoccerLineupWidgetProps {
  game: GameModel;
  homeBoxScore: TeamBoxScoreRecord;
  awayBoxScore: TeamBoxScoreRecord;
  playerBoxScores: readonly PlayerBoxScoreModel[];
  style?: StyleProp<ViewStyle>;
}

export const SoccerLineupWidget = standInComponent<SoccerLineupWidgetProps>('SoccerLineupWidget');
