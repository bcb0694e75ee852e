import { StyleSheet } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What keeps the heads of a table of holes above their columns. */
export const holeTable = StyleSheet.create({
  row: {
    ...StyleConstants.Row,
    justifyContent: 'space-between',
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: 6,
    borderBottomWidth: 1,
  },
  cell: { width: 56 },
});
