/*
 * Draws one ranked play as an avatar beside a horizontal bar, with the name and value above the
 * bar and the comment count and metrics below. The play's `fillPercentage` sets both the bar's
 * fill and the least width of the two text lines, which is how the figures come to stand at the
 * bar's end. A press anywhere on the row opens the play's page.
 */
import { clamp } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayMetric } from '@/api/records/content';
import { StringTools } from '@/core/tools/StringTools';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Navigation } from '@/navigation/Navigation';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MetricPlayProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

/** A play in a ranking by some measure, as a bar whose figures stand at its end. */
export const MetricPlay = observer(function MetricPlay({ play, style }: MetricPlayProps) {
  const { id: playId, sport, gameId, primaryPlayer, team, value, primaryMetric } = play;
  const { secondaryTextColor } = useContext(ThemeContext);
  // Keeps the width within the column: 130 becomes 100, and a missing percentage becomes 0. At 40
  // each text line is at least 40% wide, and grows beyond that if its texts need more.
  const fill = clamp(play.fillPercentage ?? 0, 0, 100);
  // Under a short bar the texts take the room that they need.
  const asLongAsBar = { minWidth: `${fill}%` } as const;
  // The value is left out only when it is null, so a 0 is still shown. The primary metric comes
  // last, which puts it nearest to the bar's end.
  return (
    <KivoTouchable
      hitSlop={null}
      style={[styles.row, style]}
      onPress={() => Navigation.Play.Push({ playId, sport, gameId })}
    >
      <PlayAvatar size={46} player={primaryPlayer} team={team} emojiId={play.display.emojiId} sport={sport} />
      <View style={styles.column}>
        <View style={[styles.line, styles.top, asLongAsBar]}>
          <KivoText type="label" style={styles.name}>
            {primaryPlayer?.displayName}
          </KivoText>
          {value !== null && <KivoValue value={value} type="timestamp" />}
        </View>
        <ProgressBar fillValue={fill} barWrapperBackground={null} style={styles.bar} barStyle={styles.bar} />
        <View style={[styles.line, styles.info, asLongAsBar]}>
          <View style={styles.comments}>
            <Icon name="comment" size={10} fill={secondaryTextColor} />
            <KivoText type="timestamp" color="secondary" bold>
              {StringTools.GetNumberAbbreviation(play.commentCount ?? 0)}
            </KivoText>
          </View>
          {play.secondaryMetrics?.map((metric) => (
            <Metric key={`${metric.value} ${metric.label}`} {...metric} />
          ))}
          {primaryMetric && <Metric {...primaryMetric} isPrimary />}
        </View>
      </View>
    </KivoTouchable>
  );
});

/**
 * A figure with an optional label. The primary one is bold and larger, the others are small and in
 * the secondary colour.
 */
function Metric({ value, label, isPrimary }: PlayMetric & { isPrimary?: boolean }) {
  const look = { bold: isPrimary, color: isPrimary ? 'default' : 'secondary' } as const;
  return (
    <View style={styles.metric}>
      <KivoText {...look} type={isPrimary ? 'label' : 'timestamp'}>
        {value}
      </KivoText>
      {label ? (
        <KivoText {...look} type={isPrimary ? 'timestamp' : 'ultraFine'}>
          {label}
        </KivoText>
      ) : null}
    </View>
  );
}

const { Row, ScreenPadding } = StyleConstants;

/**
 * `alignSelf` keeps a line from stretching across the column, so that `minWidth` can decide its
 * length, and `maxWidth` stops it at the column's edge. `name` and `comments` grow to fill the
 * line and so push the figures to its end; a long name shrinks to leave the value its room. `bar`
 * styles both track and fill, which must agree in height and radius.
 */
const styles = StyleSheet.create({
  row: { ...Row, gap: 10, paddingVertical: 6, paddingHorizontal: ScreenPadding },
  column: { flex: 1 },
  line: { flexDirection: 'row', alignSelf: 'flex-start', maxWidth: '100%', gap: 6 },
  top: { alignItems: 'flex-end', marginBottom: 4 },
  name: { flexGrow: 1, flexShrink: 1 },
  bar: { height: 8, borderRadius: 4 },
  info: { alignItems: 'center', marginTop: 2 },
  comments: { ...Row, gap: 3, flexGrow: 1 },
  metric: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
});
