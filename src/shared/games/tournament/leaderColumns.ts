import { StyleSheet } from 'react-native';

const column = (minWidth: number, marginLeft: number) =>
  ({ minWidth, marginLeft, alignItems: 'center' }) as const;

/** The figures at the right of a leader, and their heads. */
export const leaderColumns = StyleSheet.create({
  round: column(25, 8),
  thru: column(26, 8),
  /** In the place of the two before it. */
  teeTime: column(64, 4),
  total: column(32, 6),
  menu: { width: 28, paddingLeft: 8 },
});
