/*
 * Lays out the details and then the stats of one standing in a line, and joins the same values
 * into a label for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type HalfProps, RowHalf } from './RowHalf';

/** The half of a row that scrolls. Columns line up by their least widths alone. */
export function StandingsListItem(props: HalfProps) {
  const { name, details, stats } = props.standing;
  // The value comes before its label: a detail of 2 labelled GB and a stat of 40 labelled W are
  // read as "2 GB, 40 W" after the name. A missing list adds nothing.
  const figures = [
    ...(details?.map(({ detail, label }) => `${detail} ${label}`) ?? []),
    ...(stats?.map(({ value, label }) => `${value} ${label}`) ?? []),
  ];
  // Empty details give null and not an empty wrapper, whose right padding of 12 would push the
  // stats out of their columns.
  return (
    // A screen reader comes here after all the names.
    <RowHalf {...props} aria-label={[name, ...figures].join(', ')} style={styles.half}>
      {details?.length ? (
        <View style={styles.details}>
          {details.map(({ detail, label }) => (
            <View key={label} style={styles.detail}>
              <KivoText type="heading4" bold color="secondary" disableFontSizeScaling>
                {detail}
              </KivoText>
              <KivoText type="statLabel" color="secondary" disableFontSizeScaling>
                {label}
              </KivoText>
            </View>
          ))}
        </View>
      ) : null}
      {stats?.map((stat) => (
        <ChartStatValue
          key={stat.label}
          stat={stat}
          value={stat.value}
          size={stat.size}
          type="heading4"
          style={styles.stat}
        />
      ))}
    </RowHalf>
  );
}

/**
 * The top padding of 20 keeps the figures below the name line that the fixed half lays over them;
 * 42 of the row's 72 remain.
 */
const styles = StyleSheet.create({
  half: { ...StyleConstants.Row, paddingTop: 20, paddingBottom: 10 },
  details: { ...StyleConstants.Row, gap: 12, paddingRight: 12 },
  // Wide enough for "10.5" games behind.
  detail: { minWidth: 38 },
  stat: { paddingRight: 12 },
});
