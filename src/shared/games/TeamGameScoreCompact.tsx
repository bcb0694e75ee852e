/*
 * Lays out one team as a row of logo and score, with the name below the score and marks for the
 * winner and for possession beside the row. The caller supplies the score text and the loss flag,
 * while the state of the game decides how the score is drawn. Team, name and press handler come
 * from `useGameTeam`. Both marks are positioned absolutely, so the row keeps its width when they
 * come and go, and `alignment` mirrors the row together with them.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isSameId } from '@/core/tools/isSameId';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText, type TextType, typeStyles } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type GameTeamProps, useGameTeam } from './useGameTeam';

interface TeamGameScoreCompactProps extends GameTeamProps {
  isLoss?: boolean;
  /**
   * Empty or missing, it is drawn as a dash.
   */
  scoreDisplay?: string | null;
  alignment?: 'left' | 'right';
  /**
   * Counts on the left side only; the caret on the right has one size.
   */
  caretSize?: 'sm';
  showTeamName?: boolean;
  teamImageSize?: number;
  contentsStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Lets through only the keys of `typeStyles`, so that a game with an unknown or missing text type
 * falls back to 'header' and not to a style that does not exist.
 */
const isTextType = (type?: string): type is TextType => Object.keys(typeStyles).includes(type ?? '');

/** One team's logo and score in a line. */
export const TeamGameScoreCompact = observer(function TeamGameScoreCompact(props: TeamGameScoreCompactProps) {
  const { game, teamId, isLoss, alignment = 'left', showTeamName = true, teamImageSize = 32 } = props;
  const { primaryBackground, redBackground } = useContext(ThemeContext);
  const { team, name, isFollowed, open } = useGameTeam(props);
  const isLeft = alignment === 'left';

  // The order of the checks matters: slow mode comes first, so the turtle takes the place of the
  // score even while the game is in progress. Only the last branch dims a loss, so a running score
  // stays at full strength.
  function renderScore() {
    if (game?.isSlowmode) return <Icon name="turtle" size={18} />;
    const score = props.scoreDisplay || '-';
    if (game?.isInProgress) return <RotatingText text={score} type="header" />;
    const type = game?.display.textType;
    return (
      <KivoText type={isTextType(type) ? type : 'header'} bold={game?.isFinal} style={isLoss && styles.loss}>
        {score}
      </KivoText>
    );
  }

  function renderWinnerMark() {
    if (!isLeft) return <Icon name="caretLeft" size={16} style={styles.rightCaret} />;
    const isSmall = props.caretSize === 'sm';
    return (
      <Icon
        name="caretRight"
        size={isSmall ? 12 : 16}
        style={isSmall ? styles.smallCaret : styles.leftCaret}
      />
    );
  }

  // `teamId` is tested before the comparison, so a team without an id never gets the possession
  // dot, whatever the game holds. An overall rank follows the name in brackets, as in "Name (5)";
  // a rank of 0 or none leaves the name alone.
  const line = (
    <>
      {game?.hasWinner && !isLoss && renderWinnerMark()}
      {game?.isInProgress && teamId && isSameId(game.possessionTeamId, teamId) ? (
        <View
          style={[
            styles.possession,
            isLeft ? styles.leftPossession : styles.rightPossession,
            game.urgentPossession ? redBackground : primaryBackground,
          ]}
        />
      ) : null}
      <TeamImage team={team} size={teamImageSize} style={isLoss && styles.loss} />
      <View style={[styles.contents, !isLeft && styles.rightContents, props.contentsStyle]}>
        {renderScore()}
        {showTeamName && (
          <KivoText type="fine" color={isFollowed ? 'primary' : 'secondary'}>
            {team?.overallRank ? `${name} (${team.overallRank})` : name}
          </KivoText>
        )}
      </View>
    </>
  );

  // The caller's style comes last and so wins over the row's own.
  const style = [styles.line, !isLeft && styles.right, props.style];
  return open ? (
    <KivoTouchable
      role="link"
      aria-label={`${name} ${props.scoreDisplay ?? ''}`.trim()}
      onPress={open}
      style={style}
    >
      {line}
    </KivoTouchable>
  ) : (
    <View style={style}>{line}</View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  right: { flexDirection: 'row-reverse' },
  /** Not on the name, whose colour is weak enough. */
  loss: { opacity: 0.65 },
  contents: { flexShrink: 1 },
  rightContents: { alignItems: 'flex-end' },
  leftCaret: { position: 'absolute', left: -20 },
  smallCaret: { position: 'absolute', left: -12, zIndex: 1 },
  rightCaret: { position: 'absolute', right: -20 },
  possession: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
  leftPossession: { left: -10 },
  rightPossession: { right: -10 },
});
