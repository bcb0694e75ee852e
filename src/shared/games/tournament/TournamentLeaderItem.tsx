/*
 * Lays out one leaderboard row: the portrait, then a line with the name and the figures, then a
 * line of smaller details. The figures take their cells from `leaderColumns`, which the list's
 * headings use as well, so a change there moves both. The component is memoized, so a parent that
 * passes a new `onPress` or a new leader object on a render makes the row draw again.
 */
import { compact } from 'es-toolkit';
import { Fragment, memo, type ReactElement, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TournamentLeader } from '@/api/records/gameDetails';
import type { SportTypes } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText, type KivoTextProps, type TextType } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { LeaderPortrait } from './LeaderPortrait';
import { leaderColumns } from './leaderColumns';
import { openLeaderMenu } from './openLeaderMenu';
import { TournamentLeaderMomentum } from './TournamentLeaderMomentum';

interface TournamentLeaderItemProps {
  leader?: TournamentLeader | null;
  /**
   * Stands in where the player's own record names no sport.
   */
  sport: SportTypes;
  onPress: (leader: TournamentLeader) => void;
  onViewInTracker?: (playerId: Id) => void;
  /** Of the total. */
  type?: TextType;
  /** Without the menu. */
  isHomeScreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the details and the bullets between them, so that the second line has one look.
 */
const fine = { type: 'timestamp', color: 'secondary' } as const;

/**
 * `look` is spread after the default type and can therefore replace it.
 */
const figure = (text: string | null | undefined, column: ViewStyle, look: KivoTextProps) => (
  <View style={column}>
    <KivoText type="label" {...look}>
      {text}
    </KivoText>
  </View>
);

/** How the round goes, or when it begins. */
function renderRound({ currentPeriodScore, thru, teeTime }: TournamentLeader) {
  // The tee time holds the place of both figures until one of them exists. A player with a score
  // for the round but no `thru` already gets the two cells.
  if (teeTime && !currentPeriodScore && !thru) {
    return figure(MomentTools.GetScheduledGameTime(teeTime), leaderColumns.teeTime, { color: 'secondary' });
  }
  // Both cells are drawn even if one has no text, which keeps the figures under their headings.
  return (
    <>
      {figure(currentPeriodScore, leaderColumns.round, { bold: true })}
      {figure(thru, leaderColumns.thru, { color: 'secondary' })}
    </>
  );
}

/** One player of a tournament. */
export const TournamentLeaderItem = memo(function TournamentLeaderItem(props: TournamentLeaderItemProps) {
  const { leader, sport, onViewInTracker, type = 'default', isHomeScreen } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // This stands after the hook, so that the order of hooks is the same with and without a player.
  if (!leader?.player) return null;

  const { value, momentum, nextRoundTeeTime, hideViewInTracker } = leader;
  // A copy, so the leader record keeps its player as it was. The name and the menu both work from
  // it.
  const player = { ...leader.player, sport: leader.player.sport ?? sport };
  const name = PlayerDisplayTools.GetDisplayName(player);
  // `compact` takes out the details that are absent, so the bullets fall between those that
  // remain: a value and a tee time without momentum give one bullet. A value of 0 is kept by the
  // null check, while a momentum of 0 is dropped.
  const details = compact<ReactElement | false>([
    value != null && <KivoValue key="value" {...fine} value={value} iconFill={secondaryTextColor} />,
    !!momentum && <TournamentLeaderMomentum key="momentum" momentum={momentum} />,
    !!nextRoundTeeTime && (
      <KivoText key="teeTime" {...fine}>
        {MomentTools.GetScheduledGameTime(nextRoundTeeTime)}
      </KivoText>
    ),
  ]);
  // The row hands its leader to `onPress`, so one function can serve the whole list. On the home
  // screen both the menu button and the left padding go.
  return (
    <KivoTouchable
      hitSlop={null}
      style={[styles.row, !isHomeScreen && styles.padded, props.style]}
      onPress={() => props.onPress(leader)}
    >
      <LeaderPortrait leader={leader} />
      <View style={styles.lines}>
        <View style={StyleConstants.Row}>
          <RotatingText
            text={name}
            color={leader.isEmphasized ? 'primary' : 'default'}
            bold
            style={styles.name}
          />
          {renderRound(leader)}
          <View style={leaderColumns.total}>
            <RotatingText text={leader.score} type={type} color="primary" bold />
          </View>
          {!isHomeScreen && (
            <TouchableIcon
              name="ellipsis"
              size={14}
              aria-label={`Options for ${name}`}
              style={leaderColumns.menu}
              onPress={() => void openLeaderMenu({ player, hideViewInTracker, onViewInTracker })}
            />
          )}
        </View>
        <View style={StyleConstants.Row}>
          {details.map((detail, index) => (
            <Fragment key={detail.key}>
              {index > 0 && (
                <KivoText {...fine} style={styles.joiner}>
                  {StyleConstants.Bullet}
                </KivoText>
              )}
              {detail}
            </Fragment>
          ))}
        </View>
      </View>
    </KivoTouchable>
  );
});

/**
 * The height is fixed, so a row without details is as tall as the others.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 48 },
  padded: { paddingLeft: 4 },
  lines: { flex: 1, marginLeft: 12 },
  name: { flex: 1 },
  joiner: { marginHorizontal: 4 },
});
