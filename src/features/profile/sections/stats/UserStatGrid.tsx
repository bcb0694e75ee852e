/*
 * Lays stats out in wrapping rows, keyed by label, so labels must be unique. A column gap would
 * push the third cell onto the next row.
 */
import { StyleSheet, View } from 'react-native';
import { type UserStat, UserStatDisplayItem } from './UserStatDisplayItem';

/** Three to a row. */
export function UserStatGrid({ stats }: { stats: readonly UserStat[] }) {
  return (
    <View style={styles.grid}>
      {stats.map((stat) => (
        <UserStatDisplayItem key={stat.label} {...stat} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingTop: 4 },
});
