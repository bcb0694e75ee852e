/*
 * Draws the small line beneath a team's score, with its timeouts, bonus and possession icon.
 * `isHome` picks which fields of the game are read and also mirrors the line, while `teamId`
 * decides whether the ball is shown. As an observer it follows changes to the game by itself.
 */
import { observer } from 'mobx-react';
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SportToPossessionIcon } from '@/constants/sports/SportDisplay';
import { isSameId } from '@/core/tools/isSameId';
import { placesOf } from '@/core/tools/placesOf';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { GameTeamProps } from './useGameTeam';

/**
 * Takes the plain number instead of the game, so `memo` skips the dots when another part of the
 * game changes.
 */
const Timeouts = memo(function Timeouts({ left }: { left?: number | null }) {
  const { secondaryBackground } = useContext(ThemeContext);
  return placesOf(left, 10).map((timeout) => (
    <View key={timeout} style={[styles.timeout, secondaryBackground]} />
  ));
});

interface GamePossessionDisplayProps extends Pick<GameTeamProps, 'game' | 'sport' | 'teamId'> {
  /**
   * Must agree with `teamId`, or the dots and bonus of one team would stand beside the ball of the
   * other.
   */
  isHome: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Under a live score: a dot for each timeout left, the bonus, and the ball. */
export const GamePossessionDisplay = observer(function GamePossessionDisplay(
  props: GamePossessionDisplayProps,
) {
  const { game, sport, teamId, isHome, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // The optional chaining covers a missing game, but a game that is present must have a `display`.
  const bonus = game?.display[isHome ? 'homeBonusDisplay' : 'awayBonusDisplay'];
  // In football there is none: the field under the scoreboard shows who has the ball.
  const icon =
    Boolean(teamId) && isSameId(game?.possessionTeamId, teamId) && sport && SportToPossessionIcon[sport];
  // The home line runs dots, bonus, ball from left to right, and the away line the other way
  // round.
  return (
    <View style={[styles.line, !isHome && styles.away, style]}>
      <Timeouts left={game?.[isHome ? 'homeTimeoutsLeft' : 'awayTimeoutsLeft']} />
      {bonus ? (
        <KivoText type="fine" color="secondary" bold style={styles.bonus}>
          {bonus}
        </KivoText>
      ) : null}
      {icon && <Icon name={icon} size={9} fill={secondaryTextColor} style={styles.ball} />}
    </View>
  );
});

/**
 * Placed absolutely, the line takes no room in the layout. `bottom` is the negative of `height`,
 * which hangs it just below its parent, so change the two together.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -13,
    height: 13,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  away: { flexDirection: 'row-reverse' },
  timeout: { width: 4, height: 4, borderRadius: 2, marginHorizontal: 1 },
  bonus: { marginHorizontal: 3, fontSize: 10, lineHeight: 11 },
  ball: { marginHorizontal: 3 },
});
