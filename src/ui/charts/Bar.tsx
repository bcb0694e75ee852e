/*
 * Draws one column from a record and the scale that its page shares. The size class sets text
 * size, margin and label room from the number of bars, while `placeBar` turns the value into
 * offsets from the top. These place the bar, its stem and the upper label absolutely, and a record
 * with a path becomes a link around the same contents.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BarRecord } from '@/api/records/stats';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { getSizeClass, type LinearScale, placeBar } from './barGeometry';

interface BarProps extends BarRecord {
  /** Of the chart area. */
  height: number;
  /**
   * Must be made for the same `height`, since `placeBar` subtracts its results from that height.
   */
  linearScale: LinearScale;
  /**
   * The lowest value of the whole page: one below zero gives every column a stem, including those
   * of positive bars.
   */
  minValue: number;
  numberOfValues: number;
}

/** One column of a bar chart, with its labels above and below the chart area. */
export function Bar(props: BarProps) {
  const { value, displayValue, primaryLabel, subLabel, path, height, linearScale, minValue } = props;
  const { primaryBackground, primary77Background, primary33Background } = useContext(ThemeContext);
  const { type, margin, lift } = getSizeClass(props.numberOfValues);
  // With a height of 100 and a scale from -10 to 10, a value of 10 gives a bar from 0 to 50 and a
  // stem from 53 to 100. A value of -10 gives a bar from 50 to 100 and a stem of no height.
  const { bar, stem } = placeBar(value, height, linearScale);
  const column = [styles.column, { marginHorizontal: margin }];

  const contents = (
    <>
      <View style={[styles.bar, bar, value < 0 ? primary77Background : primaryBackground]} />
      {minValue < 0 && <View style={[styles.stem, stem, primary33Background]} />}
      <View style={[styles.labels, { top: bar.top - lift }]}>
        <KivoText type={type} bold centered>
          {displayValue}
        </KivoText>
      </View>
      <View style={[styles.labels, { top: height + 3 }]}>
        {primaryLabel ? (
          <KivoText type={type} color="secondary" centered>
            {primaryLabel}
          </KivoText>
        ) : null}
        {subLabel ? (
          <KivoText type={type} color="secondary" bold centered>
            {subLabel}
          </KivoText>
        ) : null}
      </View>
    </>
  );
  if (!path) return <View style={column}>{contents}</View>;
  return (
    <KivoTouchable role="link" hitSlop={null} style={column} onPress={() => Navigation.NavigateToPath(path)}>
      {contents}
    </KivoTouchable>
  );
}

/**
 * The children are all absolute, so a column takes its width from `flex` and its height from the
 * row. Labels may reach 7 points past either side.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  bar: { position: 'absolute', left: 0, right: 0, borderRadius: 4 },
  stem: { position: 'absolute', left: '50%', width: 2, marginLeft: -1 },
  labels: { position: 'absolute', left: -7, right: -7 },
});
