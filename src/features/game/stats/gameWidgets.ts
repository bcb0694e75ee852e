/*
 * Holds what the game's stat widgets share: the props they take, two frozen layout styles, and a
 * lookup that picks each side's box score by team id.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GameBoxScore } from '@/api/records/games';
import { isSameId } from '@/core/tools/isSameId';
import type { GameModel } from '@/models/sports/GameModel';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** A widget in the stack of the Game tab, which ends with a line. */
export const sectionStyle = Object.freeze({ ...StyleConstants.ItemPadding, borderBottomWidth: 1 });

export interface GameWidgetProps {
  game: GameModel;
  style?: StyleProp<ViewStyle>;
}

/**
 * Matches by id and not by position, so the order of the box scores does not matter. Without box
 * scores both sides are undefined.
 */
export function teamBoxScoresOf(game: GameModel | null, gameBoxScore?: GameBoxScore | null) {
  const of = (id?: Id | null) => gameBoxScore?.teamBoxScores?.find(({ teamId }) => isSameId(teamId, id));
  return { away: of(game?.awayTeamId), home: of(game?.homeTeamId) };
}

export const sideBySide = Object.freeze({ ...StyleConstants.Row, gap: 16 });
