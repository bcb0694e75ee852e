/*
 * Draws the box that belongs to one slot of the chart: the bar's label, then the line's value with
 * its icon, then the bar's own value. It works out no position itself but lies absolutely in its
 * parent, at a `place` of the shape that `tooltipPlace` returns.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BarRecord } from '@/api/records/stats';
import type { IconName } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { TooltipWidth } from './barLineGeometry';

interface BarLineTooltipProps {
  place: { left: number; top: number };
  bar: BarRecord;
  lineValue: number;
  lineIcon?: IconName;
  /**
   * Names the bar's value. Without it that whole row is left out, value included, and only the
   * line's value shows.
   */
  barLabel?: string;
}

export function BarLineTooltip({ place, bar, lineValue, lineIcon, barLabel }: BarLineTooltipProps) {
  const { itemBackground, primaryColor } = useContext(ThemeContext);
  return (
    <View testID="chart tooltip" style={[styles.box, itemBackground, place]}>
      <KivoText type="fine" color="secondary" bold centered>
        {bar.primaryLabel}
      </KivoText>
      <View style={styles.row}>
        {lineIcon && <Icon name={lineIcon} size={11} fill={primaryColor} />}
        <KivoText type="fine" bold>
          {StringTools.AddCommaToInteger(lineValue)}
        </KivoText>
      </View>
      {barLabel ? (
        <View style={styles.row}>
          <KivoText type="fine" color="primary" bold>
            {barLabel}
          </KivoText>
          <KivoText type="fine" bold>
            {bar.displayValue}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `tooltipPlace` keeps `TooltipWidth` free at the right edge: in a plot 300 wide, `left` goes no
 * further than 300 - 72 = 228. Sharing the constant keeps the box and that sum in step.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    minWidth: TooltipWidth,
    borderRadius: 6,
    paddingHorizontal: 8,
    paddingVertical: 5,
  },
  row: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 8 },
});
