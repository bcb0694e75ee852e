/*
 * Shows the karma gained today, in three other periods and overall, each with the person's place
 * where there is one. Every figure is a button that opens the KarmaRank modal for its own period.
 * The small helpers above the component settle the sign, the colour and the handling of absent
 * numbers, so that the layout below has few cases.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { KarmaStats } from '@/api/records/achievements';
import { StringTools } from '@/core/tools/StringTools';
import type { KarmaPeriod } from '@/features/karma/boards/KarmaRankModal';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface KarmaFeedStatsProps {
  stats: KarmaStats;
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes the period first and gives back the press handler, so each button is bound to its period
 * while rendering.
 */
const opens = (type: KarmaPeriod) => () => void ModalStore.Modals.KarmaRank({ type });
/**
 * Only a gain is coloured; zero, a loss and an absent delta share the default colour.
 */
const colorOf = (delta = 0) => (delta > 0 ? 'green' : 'default');
/**
 * An absent delta counts as 0. 1500 gets a plus before its formatted digits, while 0 and losses
 * get none here.
 */
const signed = (delta = 0) => (delta > 0 ? '+' : '') + StringTools.AddCommaToInteger(delta);

/**
 * A rank of 0 or none at all draws nothing, so the caption then holds the period's name alone.
 */
function Rank({ rank, type }: { rank?: number; type?: TextType }) {
  if (!rank) return null;
  return (
    <KivoText type={type} bold>
      {StringTools.AddCommaAndOrdinalToInteger(rank)}
    </KivoText>
  );
}

/** How a person's karma has moved, and their places. Each figure opens its board. */
export const KarmaFeedStats = memo(function KarmaFeedStats({ stats, style }: KarmaFeedStatsProps) {
  // The order here is the order on screen. With "as const" each type stays a literal, which opens
  // needs in order to accept it as a KarmaPeriod. In these columns a delta of 0 or none reads "-",
  // unlike the day's figure, which goes through signed even then.
  const periods = [
    {
      type: 'yesterday',
      label: 'Yesterday',
      delta: stats.karmaYesterdayDelta,
      rank: stats.karmaYesterdayRank,
    },
    { type: 'week', label: 'Week', delta: stats.karmaWeekDelta, rank: stats.karmaWeekRank },
    { type: 'month', label: 'Month', delta: stats.karmaMonthDelta, rank: stats.karmaMonthRank },
  ] as const;
  return (
    <View style={[styles.stats, style]}>
      <KivoTouchable onPress={opens('day')} style={styles.figure}>
        <KivoText bold color={colorOf(stats.karmaDelta)} style={styles.today}>
          {signed(stats.karmaDelta)}
        </KivoText>
        <View style={styles.caption}>
          <Rank rank={stats.karmaDayRank} type="heading4" />
          <KivoText type="heading4" color="secondary" bold>
            Day
          </KivoText>
        </View>
      </KivoTouchable>
      <View style={styles.periods}>
        {periods.map(({ type, label, delta, rank }) => (
          <KivoTouchable key={type} onPress={opens(type)} style={styles.figure}>
            <KivoText type="heading3" bold color={colorOf(delta)}>
              {delta ? signed(delta) : '-'}
            </KivoText>
            <Rank rank={rank} />
            <KivoText type="label" color="secondary" bold>
              {label}
            </KivoText>
          </KivoTouchable>
        ))}
      </View>
      <KivoTouchable onPress={opens('overall')} style={styles.figure}>
        <KivoText type="heading4" bold>
          {StringTools.GetNumberAbbreviation(stats.karma)}
        </KivoText>
        <View style={styles.caption}>
          <Rank rank={stats.karmaRank} type="label" />
          <KivoText type="label" color="secondary" bold>
            Overall
          </KivoText>
        </View>
      </KivoTouchable>
    </View>
  );
});

/**
 * The minimum height of 226 is the same number that KarmaHistory gives for its Stats row, so
 * change the two together.
 */
const styles = StyleSheet.create({
  stats: { minHeight: 226, padding: StyleConstants.ScreenPadding, alignItems: 'center', gap: 12 },
  figure: { alignItems: 'center' },
  today: { fontSize: 36, lineHeight: 40 },
  caption: { ...StyleConstants.Row, gap: 6 },
  periods: { flexDirection: 'row', gap: 32 },
});
