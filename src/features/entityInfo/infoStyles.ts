/*
 * Holds the spacing and row styles that the player drawer, team drawer and team strip share.
 */
import { StyleSheet } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export const infoStyles = StyleSheet.create({
  facts: { padding: StyleConstants.ScreenPadding, gap: 6 },
  header: { ...StyleConstants.Row, gap: 12, marginBottom: 6 },
  name: { flex: 1 },
  heading: { marginTop: 8 },
});
