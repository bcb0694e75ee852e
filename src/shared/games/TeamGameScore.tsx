/*
 * Draws one half of a scoreboard from two blocks: the logo with its extra line and winner's caret,
 * and the figures with score, name and possession. `useGameTeam` turns the props into the team,
 * its name, whether it is followed and an `open` handler; only with that handler can the half be
 * pressed. Home and away share the same markup, and `row-reverse` mirrors it for the home team.
 * The loss flag comes from the caller, while the game itself tells whether there is a winner and
 * whether play is on.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GamePossessionDisplay } from './GamePossessionDisplay';
import { type GameTeamProps, useGameTeam } from './useGameTeam';

export interface TeamGameScoreProps extends GameTeamProps {
  isHome: boolean;
  /** In slow mode the score is the one after this play. */
  latestSlowmodePlay?: Pick<PlayModel, 'slowmodeAwayTeamScore' | 'slowmodeHomeTeamScore'> | null;
  isLoss: boolean;
  /** Under the logo, such as the team's record. */
  auxDisplay?: string | null;
  /**
   * Gives the winner's caret the primary colour of the theme; a half without a caret looks the
   * same either way.
   */
  isHighlighted?: boolean;
  /**
   * Also the width of the logo's column, so it moves the figures too.
   */
  teamImageSize?: number;
  /**
   * Narrows the figures from 86 to 58, shows the team's key instead of its name and leaves out the
   * possession.
   */
  isCompact?: boolean;
}

type ScoreProps = Pick<TeamGameScoreProps, 'game' | 'isHome' | 'latestSlowmodePlay' | 'isCompact'>;

/**
 * Once a play is given, the live score is no fallback: a play that lacks the score of this side
 * shows a dash.
 */
const Score = observer(function Score({ game, isHome, latestSlowmodePlay: play, isCompact }: ScoreProps) {
  const shown = play
    ? play[isHome ? 'slowmodeHomeTeamScore' : 'slowmodeAwayTeamScore']
    : game?.display[isHome ? 'homeScoreDisplay' : 'awayScoreDisplay'];
  // The test runs on the text and not on the value, so a 0 becomes '0' and stays, while null,
  // undefined and an empty text all end as a dash.
  const score = String(shown ?? '') || '-';
  const type = isCompact ? 'heading2' : 'heading1Light';
  return game?.isInProgress ? (
    <RotatingText text={score} type={type} bold centered />
  ) : (
    <KivoText type={game?.isScheduled ? 'heading4' : type} bold={!game?.isScheduled} centered>
      {score}
    </KivoText>
  );
});

/**
 * One team's half of the scoreboard, with its logo on the outside. Score and possession follow the game by themselves:
 * a push leaves the rest as it is.
 */
export const TeamGameScore = observer(function TeamGameScore(props: TeamGameScoreProps) {
  const { game, sport, teamId, isHome, isLoss, isCompact, auxDisplay, teamImageSize = 30 } = props;
  const { primaryColor } = useContext(ThemeContext);
  const { team, name, isFollowed, open } = useGameTeam(props);

  // Counts only for a team that is not followed; a followed one keeps the primary colour even
  // after a loss.
  const nameColor = isLoss ? 'secondary' : 'default';

  // The caret hangs 21 outside the outer edge of the logo and points inwards. Being absolute it
  // takes no room, so winner and loser keep the same layout. It needs `hasWinner` as well as no
  // loss, or both sides of an undecided game would get one.
  const logo = (
    <View style={[styles.team, { width: teamImageSize }, isCompact && styles.compactTeam]}>
      <TeamImage team={team} size={teamImageSize} style={isLoss && styles.loss} />
      {team && auxDisplay ? (
        <View style={styles.aux}>
          <KivoText type="timestamp" color="secondary" centered style={styles.line}>
            {auxDisplay}
          </KivoText>
        </View>
      ) : null}
      {game?.hasWinner && !isLoss && (
        <View testID="winner" style={[styles.caret, isHome ? styles.homeCaret : styles.awayCaret]}>
          <Icon
            name={isHome ? 'caretLeft' : 'caretRight'}
            fill={props.isHighlighted ? primaryColor : undefined}
          />
        </View>
      )}
    </View>
  );

  // With an extra line under the logo, the name stands between two spacers that grow alike and
  // keep it centred. That line is 52 wide, so below a logo of 30 it sticks out by (52 - 30) / 2 =
  // 11 on each side. The spacer next to it does not shrink below 10 and keeps a long name off it;
  // the one on the inner side gives way.
  const figures = (
    <View style={isCompact ? styles.compactFigures : styles.figures}>
      <View style={[styles.score, isLoss && styles.loss]}>
        <Score
          game={game}
          isHome={isHome}
          latestSlowmodePlay={props.latestSlowmodePlay}
          isCompact={isCompact}
        />
      </View>
      <View style={isHome ? styles.homeName : styles.awayName}>
        {auxDisplay ? <View style={styles.besideAux} /> : null}
        <KivoText
          type="label"
          color={isFollowed ? 'primary' : nameColor}
          style={auxDisplay ? styles.nameByAux : styles.name}
        >
          {isCompact ? team?.key : name}
        </KivoText>
        {auxDisplay ? <View style={styles.oppositeAux} /> : null}
      </View>
      {game?.isInProgress && !isCompact && (
        <GamePossessionDisplay game={game} sport={sport} teamId={teamId} isHome={isHome} />
      )}
    </View>
  );

  const style = isHome ? styles.home : styles.away;
  return open ? (
    <KivoTouchable role="link" onPress={open} style={style}>
      {logo}
      {figures}
    </KivoTouchable>
  ) : (
    <View style={style}>
      {logo}
      {figures}
    </View>
  );
});

const styles = StyleSheet.create({
  away: { flexDirection: 'row', flexShrink: 1 },
  home: { flexDirection: 'row-reverse', flexShrink: 1 },
  /** Not on the name, whose colour is weak enough. */
  loss: { opacity: 0.65 },
  team: { alignItems: 'center' },
  compactTeam: { paddingTop: 6 },
  // Wider than the logo without moving the score: the rows of a list stay in line.
  aux: { width: 52, marginTop: 2 },
  line: { lineHeight: 18 },
  awayName: { flexDirection: 'row', justifyContent: 'center' },
  homeName: { flexDirection: 'row-reverse', justifyContent: 'center' },
  name: { flexShrink: 1 },
  // Still in the middle, but a long one also takes the room on its inner side.
  nameByAux: { maxWidth: '88%' },
  besideAux: { flexGrow: 1, flexBasis: 10 },
  oppositeAux: { flexGrow: 1, flexBasis: 10, flexShrink: 1 },
  caret: { position: 'absolute', top: 6 },
  awayCaret: { left: -21 },
  homeCaret: { right: -21 },
  figures: { width: 86, flexShrink: 1 },
  compactFigures: { width: 58, flexShrink: 1 },
  score: { height: 32, justifyContent: 'center' },
});
