/*
 * Lays out two compared sides as three columns: figures on the left and right, and the stats'
 * names between them. The outer columns are drawn from each side's own stats and the middle one
 * from comparisonStats, so rows belong together by position alone and the lists must hold the same
 * stats in the same order. A press on a figure travels upwards: SideColumn adds the stat's key,
 * ComparisonColumns adds the side, and onStatPress receives both. Nothing here keeps state, so
 * what is shown follows from the props.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CompareStat, ComparisonStat } from '@/api/records/stats';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { Compared, Comparison, Pair } from './compareKinds';

interface ComparisonColumnsProps extends Comparison {
  /** Such a side is faint. */
  outdated: Pair<boolean>;
  /**
   * The side is the index into sides and outdated, 0 for the left and 1 for the right. The stat is
   * its key, not the label on screen.
   */
  onStatPress: (side: 0 | 1, stat: string) => unknown;
}

interface SeasonStatItemProps extends Pick<CompareStat, 'label' | 'value' | 'rank'> {
  /** Of the value. */
  statType?: TextType;
  hideLabel?: boolean;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * A missing rank, or a rank of 0, disables the press and shows N/A in the secondary colour, while
 * the value stays visible. The passed style comes last in the array, so it wins over the item's
 * own.
 */
export function SeasonStatItem(props: SeasonStatItemProps) {
  const { label, value, rank, statType, hideLabel, onPress, style } = props;
  return (
    <KivoTouchable isDisabled={!rank} hitSlop={null} onPress={onPress} style={[styles.stat, style]}>
      {!hideLabel && (
        <KivoText type="label" color="secondary" uppercase>
          {label}
        </KivoText>
      )}
      <KivoText type={statType} bold disableFontSizeScaling>
        {value}
      </KivoText>
      <KivoText type="label" bold color={rank ? 'primary' : 'secondary'} disableFontSizeScaling>
        {rank ? StringTools.GetNumberWithOrdinal(rank) : 'N/A'}
      </KivoText>
    </KivoTouchable>
  );
}

interface SideColumnProps {
  /**
   * While undefined the column is empty, but it keeps its share of the width.
   */
  compared?: Compared;
  isOutdated: boolean;
  onPress: (stat: string) => unknown;
}

/**
 * There are three cases: nobody gives an empty column, somebody without stats gives the message,
 * and an empty list gives neither rows nor message, because an empty array is truthy. The stat is
 * spread before the fixed props, so they win over fields of the same name.
 */
function SideColumn({ compared, isOutdated, onPress }: SideColumnProps) {
  return (
    <View aria-busy={isOutdated} style={[styles.side, isOutdated && styles.outdated]}>
      {compared?.stats?.map((stat) => (
        <SeasonStatItem
          key={stat.stat}
          {...stat}
          statType="heading3"
          hideLabel
          onPress={() => onPress(stat.stat)}
          style={styles.line}
        />
      ))}
      {compared && !compared.stats && (
        <View style={styles.line}>
          <KivoText color="secondary" centered numberOfLines={2}>
            No stats for season
          </KivoText>
        </View>
      )}
    </View>
  );
}

/**
 * Both caret boxes are drawn even when empty, so the name stays centred whichever side leads. If
 * neither flag is set, no caret appears.
 */
function ComparisonLabel({ label, isLeft, isRight }: ComparisonStat) {
  const { primaryColor } = useContext(ThemeContext);
  return (
    <View style={[styles.line, StyleConstants.Row]}>
      <View style={styles.caret}>{isLeft && <Icon name="caretLeft" size={22} fill={primaryColor} />}</View>
      <KivoText type="label" color="secondary" uppercase centered numberOfLines={2} style={styles.label}>
        {label}
      </KivoText>
      <View style={styles.caret}>{isRight && <Icon name="caretRight" size={22} fill={primaryColor} />}</View>
    </View>
  );
}

/** Each side's figures, and between them the stats' names with a caret towards who leads. */
export function ComparisonColumns({ sides, outdated, comparisonStats, onStatPress }: ComparisonColumnsProps) {
  // Only the outer columns flex, so the middle one is as wide as its names and the sides share the
  // rest equally.
  return (
    <View style={styles.columns}>
      <SideColumn compared={sides[0]} isOutdated={outdated[0]} onPress={(stat) => onStatPress(0, stat)} />
      <View>
        {comparisonStats?.map((stat) => (
          <ComparisonLabel key={stat.stat} {...stat} />
        ))}
      </View>
      <SideColumn compared={sides[1]} isOutdated={outdated[1]} onPress={(stat) => onStatPress(1, stat)} />
    </View>
  );
}

/**
 * A line takes 46 + 8 = 54 points whatever it holds, so the fifth one starts 4 × 54 = 216 points
 * down in each column.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', padding: StyleConstants.ScreenPadding, paddingTop: 8 },
  side: { flex: 1, minHeight: 36 },
  outdated: { opacity: 0.2, pointerEvents: 'none' },
  stat: { alignItems: 'center', justifyContent: 'center' },
  // The three columns line up by this alone.
  line: { height: 46, marginBottom: 8, alignItems: 'center', justifyContent: 'center' },
  caret: { width: 20, alignItems: 'center' },
  label: { minWidth: 48 },
});
