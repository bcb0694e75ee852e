import { StyleSheet } from 'react-native';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

export const CardInset = 16;
const CardHeaderHeight = 32;
export const RarityTabHeight = 15;

/** What the faces of cards, boosters and passes have in common. */
export const cardStyles = StyleSheet.create({
  size: { width: CardWidth, height: CardHeight, borderRadius: StyleConstants.LargeBorderRadius },
  header: { ...StyleConstants.Row, height: CardHeaderHeight, paddingTop: 4, gap: 4 },
  footer: { ...StyleConstants.Row, height: 28, paddingBottom: 8, gap: 3 },
  row: { ...StyleConstants.Row, gap: 3 },
  wide: { flex: 1 },
  yielding: { flexShrink: 1 },
  /** Takes the free width, and gives way to a long name only past half of the card. */
  info: { flexGrow: 1, maxWidth: '50%', marginRight: 'auto', paddingRight: 4 },
  ruled: { borderTopWidth: 1, borderTopColor: DefaultColors.TransparentWhiteBright },
});
