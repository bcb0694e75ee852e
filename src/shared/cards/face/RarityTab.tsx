/*
 * Draws a small label over the top middle of its parent, in a tint of the rarity's colour, or
 * nothing when there is no label text.
 */
import { StyleSheet, View } from 'react-native';
import { rarityTint } from '@/shared/cards/rarityTint';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { CardText } from './CardText';
import { RarityTabHeight } from './cardStyles';

interface RarityTabProps {
  rarityLabel?: string;
  rarityColor?: string;
}

/** Hangs from the top edge of its parent. */
export function RarityTab({ rarityLabel, rarityColor }: RarityTabProps) {
  if (!rarityLabel) return null;
  // Where rarityTint gives no colour, a translucent white takes its place, so the label still has
  // a background.
  const backgroundColor = rarityTint(rarityColor, 'tab') ?? DefaultColors.TransparentWhiteBright;
  return (
    <View style={[styles.tab, { backgroundColor }]}>
      <CardText bold uppercase style={styles.label}>
        {rarityLabel}
      </CardText>
    </View>
  );
}

/**
 * Absolute, so the tab takes no room in its parent's layout.
 */
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    justifyContent: 'center',
    height: RarityTabHeight,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
  },
  label: { fontSize: 9, letterSpacing: 0.8 },
});
