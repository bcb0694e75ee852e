/*
 * Lays two teams' figures for the same stats against each other, one row per stat, with the away
 * team on the left. It draws nothing unless both lists have entries. One colour per team is
 * settled first and handed to every row, so the bars of a team look alike from top to bottom.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import type { TeamRecord } from '@/api/records/stats';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { TeamImage } from '@/ui/images/TeamImage';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { ColorTools } from '@/ui/theme/ColorTools';
import { GameHeadToHeadStat } from './GameHeadToHeadStat';

interface GameHeadToHeadWidgetProps extends GameWidgetProps {
  /** The two lists name the same stats in the same order. */
  awayStatValues?: readonly StatValueRecord[] | null;
  homeStatValues?: readonly StatValueRecord[] | null;
  showTeams?: boolean;
  header?: string;
}

/**
 * The `||` makes an empty colour string count as missing too, so a team without a record yields
 * the fallback twice.
 */
const colorsOf = (team: TeamRecord | null | undefined, fallback: string) =>
  [team?.primaryColorKivo, team?.secondaryColorKivo].map((color) => color || fallback);

/** One colour of each team, such that the two can be told apart. */
function barColors({ awayTeam, homeTeam }: GameModel) {
  // Two colours a side give four pairs, each with the away colour first. That order must match the
  // reading below, where colorA goes to the away team and colorB to the home team.
  const pairs = colorsOf(homeTeam, PrimaryColors.Blue).flatMap((home) =>
    colorsOf(awayTeam, PrimaryColors.Red).map((away) => [away, home] as const),
  );
  const chosen = ColorTools.GetLargestColorDifference(pairs);
  return { awayColor: chosen?.colorA ?? PrimaryColors.Red, homeColor: chosen?.colorB ?? PrimaryColors.Blue };
}

export const GameHeadToHeadWidget = observer(function GameHeadToHeadWidget(props: GameHeadToHeadWidgetProps) {
  const { game, awayStatValues, homeStatValues, showTeams = true, header = 'Head-to-head', style } = props;
  // Rows are matched by index further down, so a lone list would have nothing to stand against.
  if (!awayStatValues?.length || !homeStatValues?.length) return null;
  const colors = barColors(game);
  return (
    <GameStatWidget header={header} style={style}>
      <View style={styles.list}>
        {showTeams && (
          <View style={styles.teams}>
            <TeamImage team={game.awayTeam} size={32} />
            <TeamImage team={game.homeTeam} size={32} />
          </View>
        )}
        {awayStatValues.map((stat, index) => (
          <GameHeadToHeadStat key={stat.type} awayStat={stat} homeStat={homeStatValues[index]} {...colors} />
        ))}
      </View>
    </GameStatWidget>
  );
});

const styles = StyleSheet.create({
  list: { gap: 12 },
  teams: { flexDirection: 'row', justifyContent: 'space-between' },
});
