/*
 * Draws a score as one line of text between the logos of the away and the home team. A play and a
 * game are both reduced to the same five values, two sides, a separator and two bold flags, so
 * that one piece of markup serves both. For a game, a delay known to `GameStore` or a missing
 * score hides the figures before they are compared. The line becomes a link if the caller allows
 * it and the id of the game is known; otherwise it is a plain view.
 */
import { compact } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type Insets, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { GameDisplay, PlayRecord } from '@/api/records/content';
import { GameStore } from '@/models/sports/GameStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

type Scored = Pick<
  PlayRecord,
  'sport' | 'gameId' | 'awayTeam' | 'homeTeam' | 'awayTeamScore' | 'homeTeamScore'
>;

/**
 * The ids and `points` decide which side is bold. Each side is tested against the id of its
 * opponent: with `teamId` 2, away 1 and home 2, only home is bold.
 */
export type ScoredPlay = Scored & Pick<PlayRecord, 'teamId' | 'awayTeamId' | 'homeTeamId' | 'points'>;

/** A game, or a box score that carries its score. */
export interface ScoredGame extends Scored {
  id?: Id;
  isScheduled?: boolean;
  display?: Pick<GameDisplay, 'awayScoreDisplay' | 'homeScoreDisplay'> | null;
}

interface Look extends Pick<KivoTextProps, 'type' | 'color'> {
  /** A press opens the game. */
  canNavigate?: boolean;
  hitSlop?: Insets | null;
  /** Looks as if it did, inside something else that can be pressed. */
  showAsNavigable?: boolean;
  hideImages?: boolean;
  /**
   * Reaches the plain view only; the link does not take it.
   */
  pointerEvents?: ViewStyle['pointerEvents'];
  /** Of the logos. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

type PlayScoreDisplayProps = Look &
  ({ play: ScoredPlay; game?: undefined } | { game: ScoredGame; play?: undefined });

/** The side that scored is bold. */
const scoreOfPlay = (play: ScoredPlay) => ({
  away: play.awayTeamScore,
  home: play.homeTeamScore,
  separator: '-',
  isAwayBold: Boolean(play.points) && play.teamId !== play.homeTeamId,
  isHomeBold: Boolean(play.points) && play.teamId !== play.awayTeamId,
});

/** A side that is not behind is bold. */
function scoreOfGame({ awayTeamScore, homeTeamScore, display, isScheduled }: ScoredGame) {
  // A missing score counts as 0, so 5 against null gives -5 and the away side is bold, while 0
  // against 0 meets both conditions. The numbers are compared even where a display text is shown
  // in their place.
  const homeLead = (homeTeamScore ?? 0) - (awayTeamScore ?? 0);
  return {
    away: display?.awayScoreDisplay || awayTeamScore,
    home: display?.homeScoreDisplay || homeTeamScore,
    separator: isScheduled ? ' @ ' : '-',
    isAwayBold: homeLead <= 0,
    isHomeBold: homeLead >= 0,
  };
}

/** The zeros of a game that has not begun are none. */
const hasNoScore = ({ isScheduled, display }: ScoredGame) =>
  isScheduled && !display?.awayScoreDisplay && !display?.homeScoreDisplay;

const hiddenScore = { away: null, home: null, separator: '@', isAwayBold: false, isHomeBold: false };

/**
 * `gameId` goes before `id`, in the same order as for the link, so that both speak of the same
 * game.
 */
const isDelayed = ({ sport, gameId, id }: ScoredGame) =>
  GameStore.GetIsDelayed({ sport, gameId: gameId ?? id });

/** The score of a game, or the score after a play, between the two logos. */
export const PlayScoreDisplay = observer(function PlayScoreDisplay(props: PlayScoreDisplayProps) {
  const { play, game, canNavigate, hideImages, pointerEvents, size = 14, type = 'label', style } = props;
  const record = play ?? game;
  const score = play
    ? scoreOfPlay(play)
    : isDelayed(game) || hasNoScore(game)
      ? hiddenScore
      : scoreOfGame(game);
  const color = canNavigate || props.showAsNavigable ? 'primary' : props.color;
  const look = { type, color, disableFontSizeScaling: true };
  const content = (
    <>
      {!hideImages && <TeamImage team={record.awayTeam} size={size} />}
      <KivoText {...look}>
        <KivoText {...look} bold={score.isAwayBold} numberOfLines={null}>
          {score.away}
        </KivoText>
        {score.separator}
        <KivoText {...look} bold={score.isHomeBold} numberOfLines={null}>
          {score.home}
        </KivoText>
      </KivoText>
      {!hideImages && <TeamImage team={record.homeTeam} size={size} />}
    </>
  );
  // A play has no second id to fall back on: without `gameId` its line stays a plain view, even
  // with `canNavigate`.
  const gameId = record.gameId ?? game?.id;
  // Null would be spelled out in a template string, hence the empty fallbacks. `compact` then
  // drops a team without a key, so the label has no stray spaces: "A 5-0 B", or "5-0 B".
  const figures = `${score.away ?? ''}${score.separator}${score.home ?? ''}`;
  return canNavigate && gameId ? (
    <KivoTouchable
      role="link"
      aria-label={compact([record.awayTeam?.key, figures, record.homeTeam?.key]).join(' ')}
      hitSlop={props.hitSlop}
      style={[styles.line, style]}
      onPress={() => Navigation.Game.Push({ sport: record.sport, gameId })}
    >
      {content}
    </KivoTouchable>
  ) : (
    <View style={[styles.line, { pointerEvents }, style]}>{content}</View>
  );
});

const styles = StyleSheet.create({ line: { ...StyleConstants.Row, gap: 4 } });
